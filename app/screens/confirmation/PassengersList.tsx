import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import styled from 'styled-components/native';
import type { PassengerAncillaries, PassengerSegment } from '@/api/types/booking';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { IconNames } from '@/config/icons';
import { capitalizeFullName } from '@/helpers/texts';
import { PassengerInformation } from './PassengerInformation';
import { passengerDetailsParams } from './passengerDetailsParams';
import type { PassengerRecord } from './routes';

const PassengerWrapper = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  width: 100%;
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 5px 0;
`;

interface Props {
  passengers?: readonly PassengerRecord[] | null;
  segments?: readonly PassengerSegment[] | null;
  ancillaries?: readonly PassengerAncillaries[] | null;
}

/** The passengers of a trip; each leads to their tickets, seats and extras. */
export function PassengersList({ passengers, segments, ancillaries }: Props) {
  const navigation = useNavigation();
  return passengers?.map((passenger, index) => (
    <Fragment key={passenger.passengerIndex}>
      {index > 0 && <DottedLine />}
      <PassengerWrapper
        onPress={() =>
          navigation.navigate('PassengerDetails', passengerDetailsParams(passenger, segments, ancillaries))
        }
      >
        <PassengerInformation
          type={passenger.passengerType}
          typeIndex={passenger.passengerIndex}
          name={capitalizeFullName(passenger.name)}
          document={passenger.document}
        />
        <Icon name={IconNames.ChevronRight} size={24} />
      </PassengerWrapper>
    </Fragment>
  ));
}
