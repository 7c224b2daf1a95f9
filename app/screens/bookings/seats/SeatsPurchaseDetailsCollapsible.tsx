import { useSelector } from 'react-redux';
import { BreakdownList } from '@/components/BreakdownList';
import { DottedLine } from '@/components/DottedLine';
import { currencyTitles } from '@/config/currencies';
import { Total } from '@/screens/payment/details/DetailBreakdown';
import { DetailsCollapsible } from '@/screens/payment/details/DetailsCollapsible';
import { getSeatsPurchaseDetails } from '@/store/postbooking/seatsPurchase/details';
import { getValidatedTotalAmountSeatsSelection } from '@/store/postbooking/seatsPurchase/selectors';

/**
 * What the chosen seats cost. In the checkout that is what the airline wants for the change, which need not be the
 * sum of the seats: there they have no prices.
 */
export function SeatsPurchaseDetailsCollapsible({ isCheckout = false }: { isCheckout?: boolean }) {
  const { totalSeatsPurchaseAmount, details = [] } = useSelector(getSeatsPurchaseDetails);
  const validated = useSelector(getValidatedTotalAmountSeatsSelection);
  const total = {
    amount: isCheckout ? validated : totalSeatsPurchaseAmount,
    currency: currencyTitles.ARS,
  };
  const withoutPrices = () =>
    details.map(({ title, entries }) => ({
      title,
      entries: entries.map((entry) => ({ title: entry.title })),
    }));

  return (
    <DetailsCollapsible {...total}>
      <Total {...total} />
      <BreakdownList details={isCheckout ? withoutPrices() : details} />
      <DottedLine withVerticalMargin />
    </DetailsCollapsible>
  );
}
