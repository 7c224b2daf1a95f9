import { PurchaseDetailsCollapsible } from '@/screens/payment/details/PurchaseDetailsCollapsible';

interface Props {
  /** The flights are paid with them. */
  isCheckout?: boolean;
  isAwardAncillaries?: boolean;
}

/** What the extras cost that are being chosen. */
export const AncillariesBookingDetailsCollapsible = ({ isCheckout, isAwardAncillaries }: Props) => (
  <PurchaseDetailsCollapsible
    ancillaries
    temporal
    fares={isCheckout}
    isAwardAncillaries={isAwardAncillaries}
  />
);
