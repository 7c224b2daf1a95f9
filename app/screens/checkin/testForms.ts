import { act, fireEvent, screen } from '@testing-library/react-native';
import type { openScreens } from '@/components/openScreens';
import { getReservationItinerary } from '@/store/postbooking/checkin/reservationItinerary';
import { fetchAirports } from '@/store/shopping/catalogs/airports';
import { fetchCountries } from '@/store/shopping/catalogs/countries';
import { startedStore } from '@/store/startInTest';
import type { FoundReservation } from './machine/events';

/** A reservation of the sandbox as the search hands it on, and the passenger with this first name. */
export async function findPassenger(pnr: string, lastName: string, firstName: string) {
  const store = await startedStore();
  await store.dispatch(fetchCountries());
  await store.dispatch(fetchAirports());
  const found = await store.dispatch(getReservationItinerary({ pnr, lastName, screen: 'SearchReservation' }));
  const reservationData = found as FoundReservation;
  const passengers = reservationData.data.object[0]?.passengerDataItineraries[0]?.passengersDetails ?? [];
  const passenger = passengers.find(({ name }) => name === firstName);
  if (!passenger) throw new Error(`${pnr} has no ${firstName}`);
  return { store, reservationData, passenger };
}

type Navigation = Awaited<ReturnType<typeof openScreens>>['navigation'];

/** Types texts into fields, and chooses codes from lists. Both go by their test id. */
export async function fill(
  navigation: Navigation,
  texts: Record<string, string>,
  choices: Record<string, string>,
) {
  for (const [field, text] of Object.entries(texts)) {
    await act(async () => fireEvent.changeText(screen.getByTestId(field), text));
  }
  for (const [field, code] of Object.entries(choices)) {
    await act(async () => fireEvent.press(screen.getByTestId(field)));
    const params = navigation.getCurrentRoute()?.params as { onOptionSelected: (codes: string[]) => void };
    await act(async () => {
      params.onOptionSelected([code]);
      navigation.goBack();
    });
  }
}
