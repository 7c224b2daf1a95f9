import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { getIconNameByPassengerType } from '@/components/passengerTypes';
import { text, theme } from '@/components/theme';
import { numberWithDot } from '@/helpers/numbers';

interface ExtrasPassenger {
  passengerIndex: number;
  passengerType: string;
  name: string;
  document?: { documentNumber?: string } | null;
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 20px;
`;

const Name = styled.Text`
  ${text('semiBold', 's16', 'astral')}
  flex-shrink: 1;
  margin-left: 10px;
`;

const Document = styled.Text`
  ${text('regular', 's16', 'astral')}
`;

/** Whose extras these are. */
export function PassengerRow({ data: { passengerType, name, document } }: { data: ExtrasPassenger }) {
  const number = document?.documentNumber;
  return (
    <Row>
      <Icon
        name={getIconNameByPassengerType(passengerType.toUpperCase())}
        size={20}
        color={theme.colors.astral}
      />
      <Name>
        {name}
        {number && <Document>{` (${numberWithDot(number)})`}</Document>}
      </Name>
    </Row>
  );
}
