import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { PassengerInformation } from '@/screens/confirmation/PassengerInformation';
import { getPassengersValues, isSaved } from '@/store/shopping/passengersData';

const Rows = styled.View`
  flex: 1;
  padding: 5px 20px;
`;

const PassengerButton = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 15px 0;
`;

/** Who travels. Each row leads to the passenger's form. */
export function SelectablePassengersList({ disableLabel }: { disableLabel: boolean }) {
  const navigation = useNavigation();
  return (
    <Rows>
      {useSelector(getPassengersValues).map(({ type, typeIndex, passengerFormValues, hasError }, index) => {
        const { firstName, lastName, document } = passengerFormValues;
        const color = hasError ? theme.colors.monza : theme.colors.blue;
        return (
          <Fragment key={`${type}${typeIndex}`}>
            {index > 0 && <DottedLine withVerticalMargin />}
            <PassengerButton
              onPress={() =>
                navigation.navigate('PassengersForm', { index, type, typeIndex, passengerFormValues })
              }
              testID="passenger-button"
            >
              <PassengerInformation
                type={type}
                typeIndex={typeIndex}
                name={[firstName, lastName].filter(Boolean).join(' ') || undefined}
                document={document}
                color={color}
                disableLabel={disableLabel}
              />
              <Icon
                name={isSaved(passengerFormValues) ? IconNames.Pencil : IconNames.AddCircle}
                size={23}
                color={color}
              />
            </PassengerButton>
          </Fragment>
        );
      })}
    </Rows>
  );
}
