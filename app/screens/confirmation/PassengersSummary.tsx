import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { PassengerAncillaries, PassengerSegment } from '@/api/types/booking';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { capitalizeFullName } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import {
  getPurchasePassengerAncillaries,
  getPurchasePassengersDataList,
} from '@/store/shopping/purchaseGeneration/selectors';
import { PurchaseCard } from './PurchaseCard';
import { passengerDetailsParams } from './passengerDetailsParams';
import type { PassengerRecord } from './routes';
import { getTickets } from './tickets';

const PassengerItem = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
`;

const PassengerWrapper = styled.View`
  flex: 2;
`;

const PassengerNameText = styled.Text`
  ${text('semiBold', 's16', 'doveGray')}
`;

const DocumentWrapper = styled.View`
  flex: 1;
  align-items: flex-end;
`;

const PassengerDocumentText = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

interface Props {
  passengers?: readonly PassengerRecord[] | null;
  segments?: readonly PassengerSegment[] | null;
  ancillaries?: readonly PassengerAncillaries[] | null;
}

/** Names and documents; each row leads to the passenger's tickets, seats and extras. */
function PassengersCard({ passengers, segments, ancillaries }: Props) {
  const navigation = useNavigation();
  return (
    <PurchaseCard title={translate('purchase-confirmation.passengers-title')} headerIcon={IconNames.Male}>
      {passengers?.map((passenger, index) => (
        <Fragment key={passenger.passengerIndex}>
          {index > 0 && <DottedLine />}
          <PassengerItem
            onPress={() =>
              navigation.navigate(
                'PassengerDetails',
                passengerDetailsParams(passenger, segments, ancillaries),
              )
            }
          >
            <PassengerWrapper>
              <PassengerNameText>{capitalizeFullName(passenger.name)}</PassengerNameText>
            </PassengerWrapper>
            <DocumentWrapper>
              {passenger.document && (
                <PassengerDocumentText>{passenger.document.documentNumber}</PassengerDocumentText>
              )}
            </DocumentWrapper>
            <Icon name={IconNames.ChevronRight} size={20} />
          </PassengerItem>
        </Fragment>
      ))}
    </PurchaseCard>
  );
}

/** The passengers of the purchase. */
export const PassengersSummary = () => (
  <PassengersCard
    passengers={useSelector(getPurchasePassengersDataList)}
    segments={useSelector(getTickets)}
    ancillaries={useSelector(getPurchasePassengerAncillaries)}
  />
);
