import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/Button';
import { useFeatures } from '@/components/FeatureFlags';
import { Switch } from '@/components/forms/Switch';
import { InformationModal } from '@/components/modals/InformationModal';
import { theme } from '@/components/theme';
import { flightTypes } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { getFilters, selectAreFiltersValid } from '@/store/shopping/searchFilters';
import type { AppDispatch } from '@/store/types';
import { FlightType, flightTypeOptions } from './FlightType';
import { Input } from './Input';
import { LegContent } from './LegContent';
import { PassengersValue } from './PassengersValue';
import {
  ButtonWrapper,
  FlexDatesSwitchLabel,
  SearchBoxForm,
  SearchBoxRow,
  SearchBoxWrapper,
  SwitchRow,
} from './SearchBox.styles';
import { startFlightSearch } from './startSearch';
import { toggleAwardBooking, toggleFlexDates } from './switches';
import { useSearchBox } from './useSearchBox';

interface SwitchProps {
  label: string;
  value: boolean | null;
  onToggle: () => void;
  disabled?: boolean;
  showMaintenanceModal?: () => void;
  testID: string;
}

function SearchSwitch({ label, value, ...rest }: SwitchProps) {
  const control = useRef<{ onSwitchToggle: () => void }>(null);
  return (
    <SwitchRow onPress={() => control.current?.onSwitchToggle()}>
      <Switch
        ref={control}
        label={<FlexDatesSwitchLabel>{label}</FlexDatesSwitchLabel>}
        value={Boolean(value)}
        {...rest}
      />
    </SwitchRow>
  );
}

interface Props {
  goToPassengers: () => void;
  goToDates: (legIndex: number) => void;
}

export function SearchBox({ goToPassengers, goToDates }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const { legs, flightType, flexDates, awardBooking } = useSelector(getFilters);
  const areFiltersValid = useSelector(selectAreFiltersValid);
  const features = useFeatures();
  const maintenance = features.maintenance_loyvex_login;
  const canHaveBoth = features.miles_exchange_with_flex_dates;
  const [isModalVisible, setModalVisible] = useState(false);
  useSearchBox();

  const search = () => {
    // A second press finds the results in front.
    if (navigation.isFocused()) navigation.navigate(dispatch(startFlightSearch()));
  };

  return (
    <SearchBoxWrapper>
      <FlightType options={flightTypeOptions} />
      <SearchBoxForm>
        {legs.map((leg, index) => (
          <LegContent
            // biome-ignore lint/suspicious/noArrayIndexKey: a leg is what stands at its place
            key={index}
            leg={leg}
            index={index}
            goToDates={goToDates}
            isLastLeg={index === legs.length - 1}
          />
        ))}
        {flightType !== flightTypes.MULTIDESTINY && (
          <SearchSwitch
            label={translate('SEARCH_flexDates')}
            value={flexDates}
            onToggle={() => dispatch(toggleFlexDates(canHaveBoth))}
            testID="search-flex-dates-switch"
          />
        )}
        <SearchBoxRow marginTop={8}>
          <Input
            placeholder={translate('SEARCH_passengers')}
            valueComponent={<PassengersValue />}
            leftIcon={IconNames.SeatReclined}
            rightIcon={IconNames.ChevronDown}
            onPress={goToPassengers}
            testID="search-passengers-input"
          />
        </SearchBoxRow>
        {features.miles_exchange && flightType !== flightTypes.MULTIDESTINY && (
          <SearchSwitch
            label={translate('SEARCH_miles')}
            value={awardBooking}
            onToggle={() => dispatch(toggleAwardBooking(canHaveBoth))}
            disabled={maintenance.enabled}
            showMaintenanceModal={() => setModalVisible(true)}
            testID="search-by-miles-switch"
          />
        )}
      </SearchBoxForm>
      <ButtonWrapper>
        <Button
          primary
          text={translate('SEARCH_searchFlights')}
          disabled={!areFiltersValid}
          fontSize={theme.sizeNumber(16)}
          padding="14px 0"
          onPress={search}
          testID="search-flight-button"
        />
      </ButtonWrapper>
      <InformationModal
        modalVisible={isModalVisible}
        hideModal={() => setModalVisible(false)}
        title={translate('maintenance-modal-title')}
        message={maintenance.description}
        iconName={IconNames.Alert}
        bigCloseButton
        showButton
      />
    </SearchBoxWrapper>
  );
}
