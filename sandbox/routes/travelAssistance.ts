import type { ServerError } from '../../app/api/types/errors';
import type {
  TravelAssistancePaymentLink,
  TravelAssistancePaymentRequest,
} from '../../app/api/types/travelAssistance';
import { ok, type Routes, type SandboxAnswer, type SandboxRequest } from '../http';
import { paymentPage } from '../page';
import { insure, isInsured, quote } from '../world/assistance';
import { findBookingByCode } from '../world/bookings';

const refused = (description: ServerError['description']): SandboxAnswer => ({
  status: 400,
  body: { statusCode: 400, errorMessage: 'BAD_REQUEST', description } satisfies ServerError,
});

const hostOf = ({ headers }: SandboxRequest) => headers.host ?? 'localhost:4010';
const page = (title: string, content: string) => paymentPage('Asistencia al viajero', title, content);

/** The partner's plans for a booking, and the page on which one is paid. */
export const travelAssistance: Routes = {
  // Of the two refusals, one names its reason in a text and the other in a list.
  'GET /v1/travel-assistance/travel-quotes': (request) => {
    const booking = findBookingByCode(request.query.get('reservationCode') ?? '');
    const quotes = booking && quote(booking, hostOf(request));
    return quotes ? ok(quotes) : refused('travel-assistance.reservation-response.missing-data');
  },
  'POST /v1/travel-assistance/travel-quotes': (request) => {
    const { reservationCode, productCode, rateCode, beginDate, endDate, total } =
      request.body as TravelAssistancePaymentRequest;
    const booking = findBookingByCode(reservationCode);
    if (booking && isInsured(booking))
      return refused(['travel-assistance.payment-link.voucher-issued-error']);
    const quotes = booking && quote(booking, hostOf(request));
    const isQuoted =
      quotes?.beginDate === beginDate &&
      quotes.endDate === endDate &&
      quotes.quotedProducts.some(
        (plan) => plan.productCode === productCode && plan.rateCode === rateCode && plan.total === total,
      );
    if (!isQuoted) return refused(['travel-assistance.payment-link.quote-not-found']);
    const redirectUri = `http://${hostOf(request)}/travel-assistance/${reservationCode}/${productCode}`;
    return ok({ redirectUri } satisfies TravelAssistancePaymentLink);
  },

  'GET /travel-assistance/:code/:product': (request) => {
    const { code = '', product } = request.params;
    const booking = findBookingByCode(code);
    const plan =
      booking &&
      quote(booking, hostOf(request))?.quotedProducts.find(({ productCode }) => productCode === product);
    if (!plan) return page('Este plan ya no está disponible', '');
    const price = `${plan.currency} ${plan.total.toLocaleString('es-AR')}`;
    return page(
      price,
      `<p>Plan ${plan.name}</p><a href="/travel-assistance/${code}/${product}/paid">Pagar</a>`,
    );
  },
  'GET /travel-assistance/:code/:product/paid': ({ params }) => {
    insure(params.code ?? '');
    return page('Listo', '<p>Tu viaje tiene asistencia. Ya podés cerrar esta página.</p>');
  },
};
