import { useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { choiceField } from '@/components/forms/choiceField';
import { dayField } from '@/components/forms/dayField';
import { formField } from '@/components/forms/formField';
import { Input } from '@/components/forms/Input';
import { RadioGroup } from '@/components/forms/RadioGroup';
import { SelectableList } from '@/components/forms/SelectableList';
import { Icon } from '@/components/Icon';
import { LostLists } from '@/components/LostLists';
import { getIconNameByPassengerType } from '@/components/passengerTypes';
import { IconNames } from '@/config/icons';
import { genderOptions } from '@/helpers/checkin/documents';
import type { CheckinPassenger } from '@/helpers/checkin/passengers';
import type { ReservationItinerary } from '@/helpers/checkin/reservation';
import { capitalize } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { getCountriesFirstArg } from '@/store/shopping/catalogs/countries';
import * as documentTypes from '@/store/shopping/catalogs/documentTypes';
import { getDocumentTypesForPassengerData } from '@/store/shopping/rules/documentTypesRules';
import { EmergencyContactCheckIn } from './EmergencyContactCheckIn';
import { FrequentFlyerCheckIn } from './FrequentFlyerCheckIn';
import { getAlertMessage } from './getAlertMessage';
import { hasFrequentFlyer, type Identity, isInfant } from './initialValues';
import {
  Gender,
  Information,
  Note,
  PassengerName,
  PassengerRow,
  Save,
  Sheet,
} from './MissingPassengerData.styles';
import { loadLists, useMissingPassengerData } from './useMissingPassengerData';

interface Props {
  passenger: CheckinPassenger;
  reservation: ReservationItinerary;
  scrollToTop: () => void;
}

const neededLists = ['countries', 'documentTypes', 'documentTypesRules'] as const;

/** What the reservation holds of a passenger is shown, and the rest asked for. */
export function MissingPassengerData({ passenger, reservation, scrollToTop }: Props) {
  const { form, save, submitPassengerFormError, isAbleToNextForm, ...contact } = useMissingPassengerData(
    passenger,
    reservation,
    scrollToTop,
  );
  const catalog = useSelector(documentTypes.getDocumentTypes);
  const accepted = useSelector(getDocumentTypesForPassengerData);
  const countries = useSelector(getCountriesFirstArg);
  const isKnown = (field: keyof Identity) => Boolean(form.initialValues[field]);

  const text = (field: 'name' | 'lastName' | 'documentNumber') => ({
    ...formField(form, field),
    disabled: isKnown(field),
    autoCorrect: false,
    testID: field,
  });
  const day = (field: 'birthDate' | 'expirationDate') => ({
    ...dayField(form, field),
    disabled: isKnown(field),
    testID: field,
  });
  const choice = (field: 'documentType' | 'countryOfIssue' | 'nationality') => ({
    ...choiceField(form, field),
    disabled: isKnown(field),
    testID: field,
  });

  return (
    <Sheet>
      {submitPassengerFormError?.length ? (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={getAlertMessage(submitPassengerFormError)}
        />
      ) : null}
      <LostLists lists={neededLists} load={() => loadLists(reservation)} />
      <Information>{translate('checkin.information-text')}</Information>
      <PassengerRow>
        {passenger.passengerType ? (
          <Icon name={getIconNameByPassengerType(passenger.passengerType.toUpperCase())} size={20} />
        ) : null}
        <PassengerName>{`${capitalize(form.values.name)} ${capitalize(form.values.lastName)}`}</PassengerName>
      </PassengerRow>

      <Input {...text('name')} label={translate('checkin.name')} autoCapitalize="words" />
      <Input {...text('lastName')} label={translate('checkin.lastName')} autoCapitalize="words" />
      <Input {...day('birthDate')} label={translate('checkin.birthdate')} />
      <Gender>
        <RadioGroup
          options={genderOptions}
          selected={form.values.gender || null}
          onOptionSelected={(gender) => {
            form.setFieldValue('gender', gender);
          }}
          disabled={isKnown('gender')}
          error={formField(form, 'gender').error}
        />
      </Gender>
      <SelectableList
        {...choice('documentType')}
        alignTitleLeft
        label={translate('checkin.document-type')}
        // A document that the trip doesn't accept still has its name.
        options={isKnown('documentType') ? catalog : accepted}
      />
      <Note>{translate('checkin.document-type-information')}</Note>
      <Input
        {...text('documentNumber')}
        label={translate('checkin.document-number')}
        autoCapitalize="characters"
      />
      <Input {...day('expirationDate')} label={translate('checkin.expiration-date')} />
      <SelectableList
        {...choice('countryOfIssue')}
        label={translate('checkin.country-of-issue')}
        options={countries}
      />
      <SelectableList
        {...choice('nationality')}
        label={translate('checkin.nationality')}
        options={countries}
      />

      <FrequentFlyerCheckIn form={form} isKnown={hasFrequentFlyer(passenger)} />
      {!isInfant(passenger) && (
        <EmergencyContactCheckIn
          {...contact}
          form={form}
          reservationHasEmergencyContact={passenger.emergencyContact.length > 0}
        />
      )}
      <Save>
        <Button
          primary
          text={translate(isAbleToNextForm ? 'label.next' : 'label.save')}
          onPress={save}
          testID="save-passenger-data"
        />
      </Save>
    </Sheet>
  );
}
