import { useFormik } from 'formik';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAirportByIataCode } from '@/helpers/airports';
import { destinationInitial } from '@/helpers/checkin/documents';
import { translate } from '@/i18n/translate';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { fetchCities, getCountryByIataCode } from '@/store/shopping/catalogs/cities';
import type { AppDispatch, RootState } from '@/store/types';
import { useFlightStateScreen } from '../hub/useFlightStateScreen';
import { AddressFields } from './AddressFields';
import { DocumentSheet } from './DocumentSheet';
import { type DestinationValues, withAddress } from './pieces';
import { DestinationAddressSchema } from './schemas';
import { documents, useDocument } from './useDocument';

/** The cities are asked for by the airport's code, and know only those that share theirs with a city. */
const getCountryOf = (destination: string) => (state: RootState) =>
  getCountryByIataCode(state, destination) ??
  getAirportByIataCode(getAirports(state), destination).city?.country?.code ??
  null;

export function DestinationAddress() {
  const dispatch = useDispatch<AppDispatch>();
  const send = useDocument(documents.destination);
  const { flightItinerary } = useFlightStateScreen();
  const destination = flightItinerary[0]?.at(-1)?.destination ?? '';
  const countryCode = useSelector(getCountryOf(destination));
  useEffect(() => {
    dispatch(fetchCities(destination));
  }, [dispatch, destination]);

  const form = useFormik<DestinationValues>({
    initialValues: destinationInitial,
    validationSchema: DestinationAddressSchema,
    onSubmit: (address) => send((request) => withAddress(request, address, countryCode)),
  });
  return (
    <DocumentSheet title={translate('checkin.destination-address')} onSave={() => form.submitForm()}>
      <AddressFields form={form} />
    </DocumentSheet>
  );
}
