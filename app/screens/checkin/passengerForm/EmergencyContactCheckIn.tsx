import { useSelector } from 'react-redux';
import { CheckBox } from '@/components/forms/CheckBox';
import { choiceField } from '@/components/forms/choiceField';
import { CheckBoxContainer, SwitchWrapper } from '@/components/forms/Form.styles';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { Switch } from '@/components/forms/Switch';
import { getPlatform } from '@/config/buildConfig';
import { capitalizeFullName, capitalizeRelationship } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { getCountriesAreaCodes } from '@/store/shopping/catalogs/countries';
import { defaultEmergencyContact } from './initialValues';
import { SwitchText, Title } from './MissingPassengerData.styles';
import { relationshipOptions } from './relationshipOptions';
import type { PassengerForm } from './useMissingPassengerData';

interface Props {
  form: PassengerForm;
  /** Also one that the traveller didn't want to name: then the reservation says so. */
  reservationHasEmergencyContact: boolean;
  numberOfPassengers: number;
  isSameContactAssigned: boolean;
  handleToggleSameContact: () => void;
}

/** A keyboard that suggests words would write them twice into a text that gets its capitals by itself. */
const plainKeyboard = getPlatform() === 'android' ? 'visible-password' : 'default';

export function EmergencyContactCheckIn({
  form,
  reservationHasEmergencyContact,
  numberOfPassengers,
  isSameContactAssigned,
  handleToggleSameContact,
}: Props) {
  const countriesAreaCodes = useSelector(getCountriesAreaCodes);
  const { provideContactEmergency: provides, isContactKnown, emergencyContact } = form.values;
  const disabled = !provides || isContactKnown;
  const wasFilledAtOpening = Boolean(form.initialValues.emergencyContact.contactName);
  const name = formField(form, 'emergencyContact.contactName');

  const relationship = capitalizeRelationship(emergencyContact.comment);
  const isListed = relationshipOptions.some(({ code }) => code === relationship);
  const shownRelationship = relationship && !isListed ? 'otros' : relationship;

  const toggle = () => {
    form.setValues({
      ...form.values,
      provideContactEmergency: !provides,
      isContactKnown: false,
      emergencyContact: provides ? defaultEmergencyContact : emergencyContact,
    });
    form.setTouched({ ...form.touched, emergencyContact: undefined }, false);
  };

  return (
    <>
      <Title testID="title-test">{translate('checkin.emergency-contact.title')}</Title>
      {numberOfPassengers > 1 && !wasFilledAtOpening && (
        <SwitchWrapper>
          <Switch
            label={
              <SwitchText testID="switch-text-test">
                {translate('checkin.emergency-contact-all-passengers')}
              </SwitchText>
            }
            value={isSameContactAssigned}
            onToggle={handleToggleSameContact}
            testID="switch-test"
          />
        </SwitchWrapper>
      )}
      <Input
        {...name}
        value={capitalizeFullName(name.value)}
        label={translate('checkin.emergency-contact-name')}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType={plainKeyboard}
        disabled={disabled}
        testID="emergency-contact-name"
      />
      <SelectableList
        {...choiceField(form, 'emergencyContact.comment')}
        value={shownRelationship ? [shownRelationship] : []}
        label={translate('checkin.emergency-contact-relationship')}
        options={relationshipOptions}
        disabled={disabled}
        testID="emergency-contact-relationship"
      />
      <SelectableList
        {...choiceField(form, 'emergencyContact.countryCode')}
        label={translate('checkin.emergency-contact-country')}
        options={countriesAreaCodes}
        disabled={disabled}
        testID="country-code"
      />
      <Input
        {...formField(form, 'emergencyContact.phoneNumber')}
        label={translate('checkin.emergency-contact-phone-number')}
        keyboardType="phone-pad"
        disabled={disabled}
        testID="emergency-contact-phone-number"
      />
      {!(reservationHasEmergencyContact && provides) && (
        <CheckBoxContainer>
          <CheckBox
            label={translate('form.provide-emergency-contact')}
            value={!provides}
            disabled={reservationHasEmergencyContact}
            onChecked={toggle}
            testID="provide-emergency-contact"
          />
        </CheckBoxContainer>
      )}
    </>
  );
}
