import { supportWhatsApp } from '../../config/contacts';

export const searchTexts = {
  SEARCH_headerTitle: '',
  SEARCH_from: '',
  SEARCH_to: '',
  SEARCH_departure: '',
  SEARCH_arrival: '',
  SEARCH_flexDates: '',
  SEARCH_miles: '',
  SEARCH_passengers: '',
  SEARCH_promotionCode: '',
  SEARCH_removeLeg: '',
  SEARCH_addLeg: '',
  SEARCH_searchFlights: '',
  SEARCH_searchOtherFlight: '',
  SEARCH_search: '',
  SEARCH_passengersTitle: '',
  SEARCH_recentSearches: '',
  SEARCH_places: '',
  SEARCH_flightNumber: '',
  SEARCH_flightDate: '',
  SEARCH_route: '',
  SEARCH_no_results_header_title: '',
  SEARCH_no_results_title: '',
  SEARCH_no_results_subtitle: '',
  SEARCH_no_results_description: '',
  FLIGHTOFFERCARD_seeDetails: '',
  'flight-offer-card': {
    'available-seats': (seats: number) => (seats > 1 ? `Quedan ${seats} lugares` : 'Queda 1 lugar'),
  },
  itineraries: {
    'fare-per-passenger': '',
    'details-of-your-reservation': '',
    'summary-of-your-flight': '',
    'stop-over': '',
    'stand-by': '',
    'change-of-plane': '',
    'sticky-footer': {
      'rates-charges-and-taxes': '',
      'base-fare': '',
    },
  },
  shopping: {
    'fare-conditions': '',
    'calendar-offers': {
      disclaimer: '',
      'disclaimer-miles': '',
      'fare-per-passenger': '',
      plus: '',
      'plus-taxes': '',
      'see-offers': '',
      'since-offer': '',
      'empty-message': {
        title: {
          outbound: (day: string) =>
            `No hay disponibilidad de vuelos el ${day} para tu ida. Podés seleccionar cualquier día del calendario.`,
          inbound: (day: string) =>
            `No hay disponibilidad de vuelos el ${day} para tu vuelta. Podés seleccionar cualquier día del calendario.`,
        },
      },
      references: {
        title: '',
        discounted: '',
        'best-offer': '',
      },
    },
    'search-results': {
      loading: '',
      paginator: (count: number) => `Tenemos ${count} resultados más para vos`,
    },
    sorting: {
      header: 'Ordenar',
      title: {
        departingOrderBy: '',
        returningOrderBy: '',
        orderBy: '',
      },
    },
    'alternative-offers': {
      disclaimer: 'Te ofrecemos otros vuelos en días cercanos a los que querés viajar.',
      switch: 'Ver precios en días cercanos',
      'no-availability':
        'No tenemos vuelos disponibles para vos este día. Te ofrecemos otros vuelos en fechas cercanas.',
    },
    'baggage-info': {
      'local-market': {
        promo: {
          'one-way': '',
          both: '',
          combination: '',
        },
        base: {
          'one-way': '',
          both: '',
        },
      },
      'round-trip': {
        both: '',
        promo: {
          outbound: '',
          inbound: '',
        },
        base: {
          outbound: '',
          inbound: '',
        },
      },
      'one-way': {
        promo: '',
        base: '',
      },
    },
  },
  gds: {
    flights: {
      sorting: {
        lessScales: '',
        lowestPrice: '',
        lessDuration: '',
        firstDeparture: '',
        firstArrival: '',
      },
    },
    booking: {
      warn: {
        unticketedWarning: '',
        authorizationFailure: '',
        errorReservingAncillaries: '',
      },
    },
  },
  fareConditions: {
    'with-seat-selection': '',
    'without-seat-selection': '',
    'with-checked-baggage': '',
    'without-checked-baggage': '',
    'with-carry-on-baggage': '',
    'without-carry-on-baggage': '',
    'with-exchanges': '',
    'without-exchanges': '',
    'with-miles': 'Sumás millas Loyvex',
    'without-miles': 'No sumás millas Loyvex',
    'with-return-ticket': '',
    'without-return-ticket': '',
    'not-available': 'No se encuentran disponibles las condiciones de tu vuelo.',
  },
  skyPriority: {
    'enjoy-the-benefits-of': 'Disfrutá de los beneficios de ',
    'bold-label': 'Sky Priority',
  },
  'fare-breakdown': {
    'base-fare': '',
    taxes: '',
    surcharges: '',
    discount: '',
    total: '',
    'financial-cost': '',
    'miles-and-currency': {
      ars: '',
      miles: '',
    },
  },
  'flight-summary': {
    'button-label': 'Comprar',
    'your-flights-box-title': 'Tus vuelos',
    'final-total-fare-box-title': 'Precio total final',
    total: 'Total',
    'base-fare': 'Tarifa',
    taxes: 'Tasas e impuestos',
    surcharges: 'Cargo Administrativo',
    'flight-summary-fare-breakdown-link': 'Ver desglose de Tarifa',
    'flight-class': (brand: string, cabin: string, bookingClass: string) =>
      `Tarifa ${brand}. Cabina ${cabin}. Clase ${bookingClass}`,
    'booking-flight-class': (brand: string, cabin: string) => `Tarifa ${brand}. Cabina ${cabin}.`,
    'booking-conditions': 'Condiciones',
    title: 'Te sugerimos que chequees tu selección.',
    'your-itinerary-details': 'Detalles de tu itinerario',
    'itinerary-details': '',
    'fare-breakdown': '',
    'itinerary-card': {
      title: 'Itinerario',
      'detail-link': 'Detalle de tu itinerario',
    },
    'miles-and-currency': {
      'base-fare-miles': 'Tarifa base en millas',
      'base-fare-ars': 'Tarifa base en pesos',
    },
  },
  'calendar-flight-bar': {
    outbound: 'IDA  ',
    inbound: 'VUELTA  ',
    'select-outbound': '',
    'select-inbound': '',
  },
  milesAndCurrency: {
    combinable: {
      header: 'Canje de millas',
      description: '',
      title: 'Canjeá millas',
      'tax-text': '',
    },
    'search-results': {
      'miles-offers': {
        title: '',
        description: '',
        'taxes-currency-label': '+ ARS ',
      },
      'miles-and-currency-offers': {
        'new-label': '',
        title: '',
        description: '',
        'taxes-currency-label': '',
        'minimum-miles-label': '',
      },
    },
    'error-combination-offers': {
      title: 'Lo sentimos',
      message: 'Las ofertas que seleccionaste son incompatibles.\nPor favor, intentálo nuevamente',
    },
  },
  milesMessage: {
    'title-miles': '¡Te faltan millas para realizar esta compra!',
    'text-miles-message': (balance: string | number, missing: string | number) =>
      `Tu #saldo #en #millas es de ${balance}, para realizar la \ncompra #necesitas #${missing} #millas #más.`,
    'more-information-miles':
      'Podés comprar más millas, canjearlas y abonar la diferencia o comprar el vuelo en pesos.',
    'buy-miles-button': 'Comprar Millas',
    'buy-flight-button': 'Comprar vuelo en ARS',
    'miles-available': (miles: string | number, date: string) =>
      `Tenés #${miles} #millas disponibles. Las mismas vencen el ${date}.`,
    'back-button': 'Volver',
    'miles-available-comarch': (miles: string | number) => `Tenés #${miles} #millas disponibles.`,
  },
  'exchange-detail': {
    'your-exchange': '',
    'your-pay': '',
    'your-miles': '',
    'total-miles': '',
    expiration: '',
    'redeem-miles': '',
    redeem: '',
    miles: 'millas',
    'redeem-miles-detail': '',
  },
  'tax-disclaimer': {
    warning: '',
    'more-information': '',
    content: [
      `Si no residís en Argentina y pagás con una tarjeta emitida en el exterior, no te corresponde el IMPUESTO PAIS sobre los pasajes internacionales. Si estás exento por ley, comprá por nuestro canal de WhatsApp (${supportWhatsApp}) o llamando a nuestro call center.`,
    ] as readonly string[],
  },
};
