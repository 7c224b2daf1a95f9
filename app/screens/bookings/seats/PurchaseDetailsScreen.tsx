import { useSelector } from 'react-redux';
import { PurchaseDetails } from '@/screens/confirmation/PurchaseDetailsScreen';
import { tripEnds } from '@/screens/confirmation/tripEnds';
import { getBookingFlightType } from '@/store/postbooking/booking/selectors';
import { getAirports } from '@/store/shopping/catalogs/airports';
import { getPurchaseLegs } from '@/store/shopping/purchaseGeneration/selectors';

/** The details of bought seats: the trip is that of the booking. */
export function PurchaseDetailsScreen() {
  const flightType = useSelector(getBookingFlightType);
  const ends = tripEnds(useSelector(getPurchaseLegs), useSelector(getAirports), flightType);
  return <PurchaseDetails ends={ends} flightType={flightType} />;
}
