import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, settle } from '@/components/renderInTest';
import { getMyBookings } from '@/helpers/myBookings';
import { translate } from '@/i18n/translate';
import { getCheckinPassengers } from '@/store/postbooking/checkin/setPassengers';
import { getDocumentTypesRulesData } from '@/store/shopping/rules/documentTypesRules';
import { requests } from '@/store/startInTest';
import { holdAnswers, setFaults } from '../../../../sandbox/faults';
import { openCheckInScreen } from '../machine/testCheckIn';
import { fill, findPassenger } from '../testForms';
import { CompletePassengerFormScreen } from './CompletePassengerFormScreen';

/** As if nothing but the name and the document's number were known: the sandbox remembers earlier tests. */
async function open(firstName: string, documentNumber = '29888888') {
  const { store, reservationData, passenger } = await findPassenger('FAMILI', 'Rossi', firstName);
  const missing = {
    dateOfBirth: '',
    gender: '',
    emergencyContact: [],
    frequentFlyer: { airline: '', number: '' },
  };
  const document = {
    documentNumberType: 'DNI',
    documentNumber,
    countryOfIssue: '',
    expirationDate: '',
    nationality: '',
  };
  const opened = await openCheckInScreen(CompletePassengerFormScreen, 'passengerForm', {
    store,
    context: { reservationData, passenger: { passenger: { ...passenger, ...missing, document } } },
    beside: ['SelectableList', 'ServerErrorScreen'],
  });
  return {
    ...opened,
    fillIn: async () => {
      const expirationDate = `1508${new Date().getFullYear() + 6}`;
      await fill(
        opened.navigation,
        {
          birthDate: '20011988',
          expirationDate,
          'emergency-contact-name': 'elena paz',
          'emergency-contact-phone-number': '1155550123',
        },
        {
          countryOfIssue: 'AR',
          nationality: 'AR',
          'emergency-contact-relationship': 'amigo',
          'country-code': 'AR',
        },
      );
      await press(screen.getByText('Masculino'));
    },
    isComplete: () =>
      getCheckinPassengers(store.getState())?.find(({ name }) => name === firstName)?.completed,
    state: () => opened.machineService.getSnapshot().value,
  };
}

const save = () => press(screen.getByTestId('save-passenger-data'));
const updates = () => requests.filter((request) => request.includes('update-info'));
/** Also below an error page. */
const typed = (field: string) => screen.getByTestId(field, { includeHiddenElements: true }).props.value;

afterEach(() => setFaults([]));

test('the accepted documents are asked for again when the hub did not get them', async () => {
  const { store } = await open('Diego');
  await settle();
  expect(requests).toContain('get /v1/rules/checkout/documents?route=AEP-BRC');
  expect(getDocumentTypesRulesData(store.getState())).toBeTruthy();
});

test('what is missing is filled in and sent once, however often it is pressed', async () => {
  const { fillIn, state, isComplete } = await open('Diego');
  expect(screen.getByTestId('name')).toBeDisabled();
  await save();
  expect(updates()).toEqual([]);
  // The choice that is easiest to overlook says it, too.
  screen.getByText(translate('form.gender-required'));
  await fillIn();
  expect(typed('birthDate')).toBe('20/01/1988');
  const button = screen.getByTestId('save-passenger-data');
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await settle();
  expect(updates()).toHaveLength(1);
  expect(state()).toBe('flightState');
  expect(isComplete()).toBe(true);
});

test.each([
  ['11111111', 'update-security-info-service.validation-field-failed', 'Alguno de los datos'],
  ['22222222', 'update-security-info-service.tim-not-ok-to-board', 'check-in en el aeropuerto'],
])(
  'document %s is refused: the form says so, and keeps what was typed',
  async (documentNumber, key, text) => {
    const { fillIn, state, machineService } = await open('Diego', documentNumber);
    await fillIn();
    await save();
    expect(state()).toBe('errorPassengerForm');
    expect([machineService.getSnapshot().context.error?.message].flat()).toEqual([`checkin.error.${key}`]);
    await act(async () => machineService.send({ type: 'BACK' }));
    expect(state()).toBe('passengerForm');
    expect(screen.getByTestId('alert-wrapper')).toHaveTextContent(new RegExp(text));
    expect(typed('birthDate')).toBe('20/01/1988');
  },
);

test.each([[{ status: 0 }], [{ status: 500 }], [{ body: '<html></html>' }]])(
  'nothing typed is lost with %j',
  async (fault) => {
    const { fillIn, state, isComplete } = await open('Diego');
    setFaults([{ path: '/v3/checkin/pnr/update-info', ...fault }]);
    await fillIn();
    await save();
    expect(state()).toBe('errorPassengerForm');
    expect(typed('birthDate')).toBe('20/01/1988');
    expect(isComplete()).toBeFalsy();
  },
);

test('who was checked in by somebody else meanwhile finds the trip', async () => {
  const { fillIn } = await open('Diego');
  const description = ['checkin.error.passenger-data.already-for-checkin'];
  setFaults([{ path: '/v3/checkin/pnr/update-info', status: 400, body: { description } }]);
  await fillIn();
  await save();
  expect(await getMyBookings()).toEqual([{ pnr: 'FAMILI', lastName: 'Rossi' }]);
});

test('an answer to a form that was left only brings the passengers up to date', async () => {
  const { fillIn, state, isComplete, machineService } = await open('Diego');
  const answer = holdAnswers({ path: '/v3/checkin/pnr/update-info' });
  await fillIn();
  await save();
  await act(async () => {
    machineService.send({ type: 'BACK' });
    machineService.send({ type: 'GO_TO_CONFIRM_SELECTION', previusState: {}, passengers: [] });
  });
  answer();
  await settle();
  expect(state()).toBe('confirmSelection');
  expect(isComplete()).toBe(true);
});

test('a declined contact is emptied and not asked for, and can be given after all', async () => {
  const { fillIn } = await open('Diego');
  await fillIn();
  await press(screen.getByTestId('provide-emergency-contact'));
  expect(typed('emergency-contact-name')).toBe('');
  expect(screen.getByTestId('emergency-contact-name')).toBeDisabled();
  await press(screen.getByTestId('provide-emergency-contact'));
  expect(screen.getByTestId('emergency-contact-name')).toBeEnabled();
  await save();
  expect(updates()).toEqual([]);
  expect(screen.getByTestId('emergency-contact-name-error')).toHaveTextContent(/No olvides/);
});
