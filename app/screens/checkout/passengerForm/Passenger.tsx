import type { Ref } from 'react';
import { useSelector } from 'react-redux';
import { useFeatures } from '@/components/FeatureFlags';
import {
  Container,
  FormTitle,
  FormTitleWrapper,
  SwitchLabel,
  SwitchWrapper,
} from '@/components/forms/Form.styles';
import { isFormEnabledByRules } from '@/components/forms/fieldRules';
import { Switch } from '@/components/forms/Switch';
import type { FormHandle } from '@/components/forms/useCheckedForm';
import { Icon } from '@/components/Icon';
import { getIconNameByPassengerType, getLabelByPassengerType } from '@/components/passengerTypes';
import { translate } from '@/i18n/translate';
import { isFareInMiles } from '@/store/shopping/flightSummary/selectors';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';
import { advancedPassengerInformationCodes } from '../advancedPassengerInformation';
import type { PassengerFormParams } from '../routes';
import { Default } from './Default';
import { Doca } from './Doca';
import { Document } from './Document';
import { FrequentFlyerInformation } from './FrequentFlyerInformation';
import type { PassengerValues } from './passengerValues';
import { SpecialPreferences } from './SpecialPreferences';
import { TSA } from './TSA';
import { usePassengerForm } from './usePassengerForm';

interface Props {
  passenger: PassengerFormParams;
  validationDetails: ValidationErrors;
  /** Takes the traveller to the first section that is not right yet. */
  scrollTo: (top: number) => void;
  ref?: Ref<FormHandle<PassengerValues>>;
}

/** Everything that the airline wants to know of one passenger. */
export function Passenger({ passenger, validationDetails, scrollTo, ref }: Props) {
  const { index, type, typeIndex } = passenger;
  const { miles_exchange } = useFeatures();
  const isInMiles = useSelector(isFareInMiles);
  const { form, tops, rules, passengerTypeObject, ...boxes } = usePassengerForm(
    passenger,
    validationDetails,
    scrollTo,
    ref,
  );
  const section = { form, index, validationDetails, tops };
  const asksFor = (code: string) => Boolean(isFormEnabledByRules(rules, code));

  return (
    <Container>
      <FormTitleWrapper>
        <Icon name={getIconNameByPassengerType(type)} size={18} />
        <FormTitle>{`${getLabelByPassengerType(type, false)} ${typeIndex}`}</FormTitle>
      </FormTitleWrapper>
      {miles_exchange && isInMiles && type === 'ADT' && typeIndex === 1 && (
        <SwitchWrapper noJustify>
          <Switch
            value={boxes.isMemberPassenger}
            onToggle={boxes.toggleMemberPassenger}
            label={<SwitchLabel>{translate('checkout.passenger.switch-label')}</SwitchLabel>}
            testID="is-passenger-switch"
          />
        </SwitchWrapper>
      )}
      <Default {...section} />
      <Document {...section} />
      {/* A member whose number is missing has to see where it belongs. */}
      {(passengerTypeObject?.frequentFlyerAllowed || form.errors.frequentFlyerInformation) && (
        <FrequentFlyerInformation
          {...section}
          isChecked={boxes.isFrequentFlyerChecked}
          setChecked={boxes.setFrequentFlyer}
          isMember={boxes.isMemberPassenger}
        />
      )}
      {passengerTypeObject?.ssrAllowed && (
        <SpecialPreferences
          {...section}
          isChecked={boxes.isSpecialAssistanceChecked}
          setChecked={boxes.setSpecialAssistance}
        />
      )}
      {asksFor(advancedPassengerInformationCodes.DOCA) && type !== 'INF' && (
        <>
          <Doca {...section} name="residentialAddress" />
          <Doca {...section} name="destinationAddress" />
        </>
      )}
      {asksFor(advancedPassengerInformationCodes.TSA) && (
        <TSA {...section} isChecked={boxes.haveRedressNumber} setChecked={boxes.setHaveRedressNumber} />
      )}
    </Container>
  );
}
