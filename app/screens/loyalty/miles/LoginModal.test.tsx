import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { getTokenValue } from '@/api/token';
import { useFeatures } from '@/components/FeatureFlags';
import { useRequestEnd } from '@/components/navigation/useRequestEnd';
import { press, settle } from '@/components/renderInTest';
import type { Features } from '@/config/featureFlags';
import { isFetchingLoyaltyLoginMiles } from '@/store/postbooking/loyalty/login';
import type { RootState } from '@/store/types';
import { setFaults } from '../../../../sandbox/faults';
import { SecurityDialogs } from '../security/SecurityDialogs';
import { getRefusal } from '../security/securityRules';
import { useSecurityDialogs } from '../security/useSecurityDialogs';
import { openCorner, signIns, typeCode, typeCredentials } from '../testCorner';
import { LoginModal } from './LoginModal';

const loginData = jest.fn();

function Fare({ name }: { name: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>{name}</Text>
      <LoginModal
        key={String(isOpen)}
        visible={isOpen}
        hideModalShow={() => setOpen(false)}
        loginData={loginData}
      />
    </>
  );
}

/** Like a list of fares: each one can ask for a sign-in, and the screen answers what it was refused for. */
function Fares() {
  const { login_comarch: isComarch } = useFeatures();
  const { explain, ...security } = useSecurityDialogs();
  const refusal = useSelector((state: RootState) => getRefusal(state.loyaltyLoginMiles, isComarch));
  useRequestEnd(useSelector(isFetchingLoyaltyLoginMiles), () => {
    explain(refusal);
  });
  return (
    <>
      <Fare name="first" />
      <Fare name="second" />
      <SecurityDialogs {...security} />
    </>
  );
}

// An answer takes its time: the screen sees that it waits, and that the waiting ends.
const slowly = { path: '/v3/gds-loyalty', delay: 10 };

async function signIn(number: string, password?: string) {
  await typeCredentials(number, password);
  await settle();
}

async function open(flags: Partial<Features> = {}) {
  setFaults([slowly]);
  const store = await openCorner(() => <Fares />, flags);
  await press(screen.getByText('second'));
  return store;
}

const title = 'Iniciar sesión';
const failure = 'Alguno de los datos ingresados es incorrecto. Intentá nuevamente.';

afterEach(() => {
  setFaults([]);
  loginData.mockClear();
});

test.each([false, true])(
  'after an identity check one dialog comes back, filled in (%s)',
  async (isComarch) => {
    const store = await open({ login_comarch: isComarch });
    await signIn('20000001');
    expect(await screen.findByText('tom***@example.com')).toBeTruthy();
    expect(screen.queryByText(title)).toBeNull();
    await typeCode('246810');

    expect(await screen.findAllByText(title)).toHaveLength(1);
    expect(screen.queryByText('tom***@example.com')).toBeNull();
    expect(screen.queryByTestId('icon-close')).toBeNull();
    expect(screen.getByTestId('loyalty-password').props.value).toBe('volando1');
    await press(screen.getByTestId('loyalty-login-submit'));
    await settle();
    expect(screen.queryByText(title)).toBeNull();
    expect(loginData).toHaveBeenCalledTimes(1);
    expect(loginData.mock.calls[0][0]).toMatchObject({ passengersData: [{ firstName: 'Tomás' }] });
    expect(getTokenValue(store.getState())).toMatch(/^member-20000001/);
    expect(store.getState().loyaltyMember.data?.firstName).toBe('Tomás');
  },
);

test.each([
  ['20000003', /Tu usuario se encuentra bloqueado/],
  ['20000006', /Alcanzaste el número máximo/],
])('the refusal of %s makes room for the dialog of the screen', async (number, text) => {
  await open();
  await signIn(number);
  expect(await screen.findByText(text)).toBeTruthy();
  expect(screen.queryByText(title)).toBeNull();
});

test.each([
  ['something typed wrong', undefined],
  ['no answer', 0],
])('%s can be tried again', async (_, status) => {
  await open();
  setFaults([{ ...slowly, status }]);
  await signIn('10000001', 'equivocada');
  expect(await screen.findByText(failure)).toBeTruthy();
  expect(screen.queryByLabelText('Cargando')).toBeNull();
  setFaults([slowly]);
  fireEvent.changeText(screen.getByTestId('loyalty-password'), 'volando1');
  await press(screen.getByTestId('loyalty-login-submit'));
  await settle();
  expect(screen.queryByText(title)).toBeNull();
  expect(signIns()).toBe(2);
  expect(loginData).toHaveBeenCalledTimes(1);
});
