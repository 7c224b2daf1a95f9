import { act, screen } from '@testing-library/react-native';
import { press, settle } from '@/components/renderInTest';
import { getCheckinPassengers } from '@/store/postbooking/checkin/setPassengers';
import { setFaults } from '../../../../sandbox/faults';
import type { CheckInMachineContext } from '../machine/context';
import { openCheckInScreen } from '../machine/testCheckIn';
import { getInitialValues } from '../passengerForm/initialValues';
import { getUpdateInfoRequest } from '../passengerForm/updateInfoRequest';
import { fill, findPassenger } from '../testForms';
import { AdditionalInformationFormScreen } from './AdditionalInformationFormScreen';

const year = new Date().getFullYear();

const passport = { passportDocs: { passportDocs: { description: 'Passport or Identification Document' } } };

async function open(
  traveller: Parameters<typeof findPassenger> = ['MUNDOS', 'Torres', 'Andres'],
  asked: Partial<CheckInMachineContext> = passport,
) {
  const { store, reservationData, passenger } = await findPassenger(...traveller);
  const values = { ...getInitialValues(passenger), provideContactEmergency: false };
  const identity = {
    ...values,
    birthDate: '20/01/1988',
    gender: { label: 'Masculino', value: 'M' },
  } as const;
  const requestDocs = getUpdateInfoRequest(identity, passenger, reservationData.data);
  const opened = await openCheckInScreen(AdditionalInformationFormScreen, 'additionalInformationForm', {
    store,
    context: {
      reservationData,
      requestDocs: { requestDocs },
      ...asked,
    },
    beside: ['SelectableList'],
  });
  return { ...opened, requestDocs };
}

const save = () => press(screen.getByTestId('save-passenger-data'));

test('four documents, one after another, and the passenger is complete', async () => {
  const { navigation, store, machineService, requestDocs } = await open();
  const expirationDate = `0106${year + 4}`;
  const shows = (title: string) => expect(screen.getByText(title)).toBeOnTheScreen();

  shows('Datos del pasaporte');
  await save();
  expect(screen.getByTestId('expirationDate-error')).toHaveTextContent('Debes indicar una fecha válida');
  await fill(
    navigation,
    { documentNumber: 'AAA123', expirationDate },
    { countryOfIssue: 'AR', nationality: 'AR' },
  );
  await save();

  shows('Domicilio de residencia');
  await fill(
    navigation,
    { state: 'Buenos Aires', city: 'São Paulo', zipCode: 'c1000 aaa', streetAddress: 'Av Siempreviva 742' },
    { countryCode: 'AR' },
  );
  await save();
  expect(screen.getByTestId('city-error')).toHaveTextContent(/sin acentos/);
  await fill(navigation, { city: 'La Plata' }, {});
  await save();

  shows('Domicilio en el destino');
  const address = { state: 'Florida', city: 'Miami', zipCode: '33101', streetAddress: '1 Ocean Drive' };
  await fill(navigation, address, {});
  await save();

  shows('Datos de la visa para Estados Unidos');
  await fill(
    navigation,
    { documentNumber: 'V123', issueDate: `0101${year - 1}`, expirationDate },
    { issueCity: 'AR' },
  );
  await save();
  await settle();
  expect(machineService.getSnapshot().value).toBe('flightState');
  expect(getCheckinPassengers(store.getState())).toMatchObject([
    {
      completed: true,
      document: {
        documentNumberType: 'P',
        documentNumber: 'AAA123',
        expirationDate: `${year + 4}-06-01`,
        countryOfIssue: 'AR',
        nationality: 'AR',
      },
      addressList: [
        {
          addressType: 'RESIDENT',
          streetAddress: 'AV SIEMPREVIVA 742',
          city: 'LA PLATA',
          state: 'BUENOS AIRES',
          countryCode: 'AR',
          zipCode: 'c1000 aaa',
        },
        { addressType: 'DESTINATION', city: 'MIAMI', countryCode: 'US' },
      ],
      visa: { nationality: 'US', applicableCountry: 'US', issueCity: 'AR', issueDate: `${year - 1}-01-01` },
    },
  ]);
  expect(requestDocs.passengerInfo.document.documentNumberType).toBe('DNI');
});

test('a visa for another country starts the form afresh', async () => {
  const { machineService } = await open();
  const ask = (country: string) =>
    act(async () =>
      machineService.send({
        type: 'SET_RESPONSE_VISA_DOCS',
        visaDocs: { description: 'Visa Information', country },
      }),
    );
  await ask('US');
  expect(screen.getByTestId('nationality').props.value).toBe('Estados Unidos');
  await ask('ES');
  expect(screen.getByTestId('nationality').props.value).toBe('España');
});

test('an address in Orlando has its country, also when no city has the code of the airport', async () => {
  setFaults([{ path: '/v1/catalog/cities', body: { resources: [] } }]);
  const destinationAddress = { destinationAddress: { description: 'Destination Address' } };
  const { navigation, store } = await open(['ALIADO', 'Vega', 'Paula'], { destinationAddress });
  await fill(
    navigation,
    { state: 'Florida', city: 'Orlando', zipCode: '32801', streetAddress: '1 Main St' },
    {},
  );
  await save();
  await settle();
  expect(getCheckinPassengers(store.getState())?.[0]?.addressList).toMatchObject([
    { city: 'ORLANDO', countryCode: 'US' },
  ]);
});
