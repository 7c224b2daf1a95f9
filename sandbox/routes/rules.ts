import type {
  AncillariesRules,
  AncillariesRulesRequest,
  DocumentTypesRules,
  PassengerDataRules,
  SearchBoxRules,
  SearchNotice,
  SearchNoticesRequest,
  SpecialPreferencesRules,
} from '../../app/api/types/rules';
import { ok, type Routes } from '../http';
import { documentTypes, meals, specialServiceRequests } from '../world/catalogs';
import { airportsOf, marketOf, today } from '../world/places';
import { daysAfter } from '../world/timetable';

/** The places of routes such as "BUE-MDZ". */
const placesOf = (query: URLSearchParams) => query.getAll('route').flatMap((route) => route.split('-'));

const countriesOf = (places: string[]) =>
  places.flatMap((place) => airportsOf(place).map(({ country }) => country));

/** Anybody's identity card inside the country and at the neighbours'; a passport everywhere. */
function documentsFor(places: string[]): DocumentTypesRules {
  const accepted = {
    CABOTAGE: ['DNI', 'P', 'CI'],
    REGIONAL: ['DNI', 'P', 'CI'],
    INTERNATIONAL: ['P'],
  }[marketOf(places)];
  return {
    documentTypes: documentTypes
      .filter(({ code }) => accepted.includes(code))
      .map(({ code, name }) => ({ code, name })),
  };
}

function formsFor(places: string[]): PassengerDataRules {
  const toUnitedStates = countriesOf(places).includes('US');
  const abroad = marketOf(places) !== 'CABOTAGE';
  return {
    advancedPassengerInformation: [
      ...(toUnitedStates ? ([{ code: 'DOCA' }, { code: 'RTSA' }] as const) : []),
      ...(abroad ? ([{ code: 'PCTC' }] as const) : []),
    ],
  };
}

/** Bags everywhere, the lounge and travel assistance where there is a border to cross. */
function extrasFor(origin: string, destination: string) {
  const abroad = marketOf([origin, destination]) !== 'CABOTAGE';
  const codes = (list: string[]) => list.map((code) => ({ code }));
  return {
    ancillaries: codes(abroad ? ['0CC', 'AC0'] : ['0CC']),
    ancillariesGroups: codes(abroad ? ['BG', 'SP', 'EM', 'LG', 'TS'] : ['BG', 'SP', 'EM']),
  };
}

const notice = (category: SearchNotice['category'], spanish: string, english: string): SearchNotice => ({
  category,
  message: [
    { locale: 'es-AR', value: `<p>${spanish}</p>` },
    { locale: 'en-US', value: `<p>${english}</p>` },
  ],
});

function noticesFor({ routes, category }: SearchNoticesRequest): SearchNotice[] {
  const places = routes.flatMap(({ origin, destination }) => [origin, destination]);
  const notices = [
    ...(places.includes('USH')
      ? [
          notice(
            'FLIGHT_OFFERS',
            'En Ushuaia el viento puede cambiar los horarios. <strong>Mirá el estado de tu vuelo</strong> antes de salir.',
            'Winds in Ushuaia may change the schedule.',
          ),
        ]
      : []),
    ...(marketOf(places) === 'INTERNATIONAL'
      ? [
          notice(
            'FLIGHT_OFFERS',
            'Revisá que tu pasaporte tenga <strong>seis meses de vigencia</strong> al llegar.',
            'Your passport has to be valid for six months on arrival.',
          ),
        ]
      : []),
    ...(places.includes('BRC')
      ? [
          notice(
            'CALENDAR_OFFERS',
            'En temporada de nieve los vuelos a Bariloche se completan rápido.',
            'In the snow season the flights to Bariloche fill up fast.',
          ),
        ]
      : []),
  ];
  return notices.filter((found) => found.category === category);
}

/** What may be searched, asked and bought on a route. */
export const rules: Routes = {
  'GET /v1/rules/shopping/searchbox': ({ query }) => {
    const places = placesOf(query);
    const abroad = places.length === 0 || marketOf(places) === 'INTERNATIONAL';
    return ok({
      searchBoxRule: {
        dateLimits: { earliest: today(), latest: daysAfter(today(), 330) },
        availableCabins: ['Economy', ...(abroad ? ['PremiumEconomy'] : []), 'Business'],
        passengerLimits: {
          minAdt: 1,
          minChd: 0,
          minInf: 0,
          maxAdt: 9,
          maxChd: 8,
          maxInf: 4,
          maxPassengers: 9,
          maxInfPerAdt: 1,
        },
      },
    } satisfies SearchBoxRules);
  },

  'GET /v1/rules/checkout/documents': ({ query }) => ok(documentsFor(placesOf(query))),
  'GET /v1/rules/checkout/passengerData': ({ query }) => ok(formsFor(placesOf(query))),
  'GET /v1/rules/checkout/specialServiceRequest': ({ query }) =>
    ok({
      ssrTypes: [
        { type: 'SPECIAL_REQUEST', availableSSRs: specialServiceRequests },
        // Nothing is cooked on the flights inside the country.
        ...(marketOf(placesOf(query)) === 'CABOTAGE'
          ? []
          : [{ type: 'MEAL' as const, availableSSRs: meals }]),
      ],
    } satisfies SpecialPreferencesRules),

  'POST /v1/rules/checkout/ancillaries/evaluation': ({ body }) => {
    // Without routes, what is sold on any.
    const { routes = [{ origin: 'BUE', destination: 'COR' }] } = body as AncillariesRulesRequest;
    return ok({
      ancillaryRules: Object.fromEntries(
        routes.map(({ origin, destination }) => [`${origin}-${destination}`, extrasFor(origin, destination)]),
      ),
    } satisfies AncillariesRules);
  },

  'POST /v1/rules/notifications/evaluation': ({ body }) => ok(noticesFor(body as SearchNoticesRequest)),
};
