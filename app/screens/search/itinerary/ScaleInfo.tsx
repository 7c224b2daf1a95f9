import { Icon } from '@/components/Icon';
import { IconNames } from '@/config/icons';
import { formatMinutesToHours } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import { SmallText, Strong, WaitingBlock, WaitingRow } from './Itinerary.styles';

interface Props {
  /** Minutes. */
  waitingTime: number;
  airportName: string;
  airportCityName: string;
}

/** The wait between two flights. */
export const ScaleInfo = ({ waitingTime, airportName, airportCityName }: Props) => (
  <WaitingRow>
    <Icon name={IconNames.Clock} size={18} />
    <WaitingBlock>
      <SmallText>{`${translate('itineraries.stop-over')} ${airportCityName || '-'}`}</SmallText>
      <SmallText>
        <Strong>{formatMinutesToHours(waitingTime)}</Strong>
        {` ${translate('itineraries.stand-by')} (${translate('itineraries.change-of-plane')})`}
      </SmallText>
      <SmallText>{airportName}</SmallText>
    </WaitingBlock>
  </WaitingRow>
);
