import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { BookingPassenger } from '@/api/types/booking';
import type { PassengerTypeCode } from '@/api/types/catalogs';
import { Icon } from '@/components/Icon';
import { getIconNameByPassengerType, getLabelByPassengerType } from '@/components/passengerTypes';
import { text, theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import * as documentTypesRules from '@/store/shopping/rules/documentTypesRules';

const PassengerInformationWrapper = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

const IconWrapper = styled.View`
  width: 25px;
`;

const InformationWrapper = styled.View`
  flex: 1;
  margin-left: 20px;
`;

const PassengerLabel = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ $color }) => $color};
`;

const MissingInformation = styled.Text`
  ${text('regular', 's12', 'monza')}
`;

interface Props {
  type: PassengerTypeCode;
  /** Told of a passenger without a name: "Adulto 2". */
  typeIndex: number;
  name?: string;
  document?: BookingPassenger['document'];
  color?: string;
  /** Says in red that the passenger's data are missing. */
  disableLabel?: boolean;
}

/** Who travels: the name with the document, or, before there is one, which passenger of their age it is. */
export function PassengerInformation({
  type,
  typeIndex,
  name,
  document,
  color = theme.colors.gray,
  disableLabel = false,
}: Props) {
  const documentTypes = useSelector(documentTypesRules.getDocumentTypes);
  const [documentCode] = [document?.documentType].flat();
  const documentName = documentTypes.find(({ code }) => code === documentCode)?.name;

  return (
    <PassengerInformationWrapper>
      <IconWrapper>
        <Icon name={getIconNameByPassengerType(type)} size={18} color={color} />
      </IconWrapper>
      <InformationWrapper>
        <PassengerLabel $color={color}>
          {name || `${getLabelByPassengerType(type, false)} ${typeIndex}`}
        </PassengerLabel>
        {name && documentName && (
          <PassengerLabel $color={color}>{`${documentName} ${document?.documentNumber}`}</PassengerLabel>
        )}
        {!name && disableLabel && (
          <MissingInformation>{translate('modal.no-passenger-data.error-message')}</MissingInformation>
        )}
      </InformationWrapper>
    </PassengerInformationWrapper>
  );
}
