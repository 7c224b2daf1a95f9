import { PurchaseDetailsCollapsible } from './details/PurchaseDetailsCollapsible';

/** The price of a trip with all that is in it, and how it is going to be paid. */
export const PaymentDetailsCollapsible = () => <PurchaseDetailsCollapsible fares ancillaries paymentOption />;
