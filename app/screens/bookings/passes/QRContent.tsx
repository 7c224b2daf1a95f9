import { translate } from '@/i18n/translate';
import type { BoardingPassCardData } from './boardingPassCards';
import { Code, CodeArea } from './Card.styles';
import { CheckinQrCode } from './CheckinQrCode';

type Props = Pick<BoardingPassCardData, 'qrValue' | 'reservationCode' | 'vcrNumber'>;

/** The part of a pass that is held under the scanner. */
export const QRContent = ({ qrValue, reservationCode, vcrNumber }: Props) => (
  <CodeArea>
    <CheckinQrCode qrValue={qrValue} />
    <Code testID="pnr">
      {translate('checkin.reservation-code')}
      {reservationCode}
    </Code>
    <Code>
      {translate('checkin.electronic-ticket-number')}
      {vcrNumber}
    </Code>
  </CodeArea>
);
