/*
 * Covers the Spanish wording from the flight search form through results, fare calendar and
 * baggage notices to the itinerary summary and paying with miles. Older-style flat keys with a
 * SEARCH_ prefix sit beside nested groups, and both are reached from the same outer level once the
 * object is spread into spanishDictionary. Sentences that need a count, day or balance are
 * functions. The baggage notices and the support messages are instead completed while the module
 * loads, from the two constants below and from settings, so they are ordinary strings by the time
 * anything reads them.
 */
import { settings } from '@/config/settings';

/**
 * Closing sentence for fares that include no checked baggage. "Sumarlo" points back to "equipaje
 * en bodega", so this has to follow a sentence that mentions it, as in "Tu tarifa no incluye
 * equipaje en bodega. Podés sumarlo antes de finalizar tu compra…". It must be declared above
 * searchTexts, because the templates there are evaluated as the object is built and reading a
 * const before its declaration throws a ReferenceError.
 */
const addBaggage = 'Podés sumarlo antes de finalizar tu compra o después, en Servicios adicionales.';
/**
 * Counterpart for the promo fares, which already include a hand bag of up to 3 kilos; it therefore
 * speaks of adding more baggage and names it in full instead of referring back. The space between
 * the sentences belongs to the templates that use it, not to this string. The local-market promo
 * 'one-way' text writes out its own closing sentence, so an edit here does not change that one.
 */
const addMoreBaggage =
  'Podés sumar más equipaje antes de finalizar tu compra o después, en Servicios adicionales.';

/**
 * The "#" and "\n" in the milesMessage texts are part of the returned strings.
 * 'text-miles-message' takes the balance first and the shortfall second and does no subtraction:
 * for a price of 15000 and a balance of 12000, the caller passes (12000, 3000). 'available-seats'
 * uses the plural only above 1, so 3 gives "Quedan 3 lugares" and every other value gives "Queda 1
 * lugar"; call it only when at least one seat is left. The tax disclaimer content is an array even
 * with a single paragraph, so readers must index or iterate over it.
 */
export const searchTexts = {
  SEARCH_headerTitle: 'Buscá tu vuelo',
  SEARCH_from: 'Origen',
  SEARCH_to: 'Destino',
  SEARCH_swap: 'Intercambiar origen y destino',
  SEARCH_departure: 'Partida',
  SEARCH_arrival: 'Regreso',
  SEARCH_flexDates: 'Tengo fechas flexibles',
  SEARCH_miles: 'Búsqueda en millas',
  SEARCH_passengers: 'Pasajeros',
  SEARCH_promotionCode: 'Código de promoción',
  SEARCH_removeLeg: 'X Eliminar tramo',
  SEARCH_addLeg: '+ Agregar tramo',
  SEARCH_searchFlights: 'Buscar vuelos',
  SEARCH_searchOtherFlight: 'Buscar otro vuelo',
  SEARCH_search: 'Buscar',
  SEARCH_passengersTitle: 'Indicá pasajeros y clase',
  SEARCH_recentSearches: 'Búsquedas recientes',
  SEARCH_places: 'Lugares',
  SEARCH_typePlace: 'Escribí las primeras tres letras de la ciudad o del aeropuerto.',
  SEARCH_placesFailed: 'No pudimos buscar ciudades. Intentá nuevamente.',
  SEARCH_noPlaces: 'No encontramos lugares con ese nombre. Revisá cómo está escrito o probá con otra ciudad.',
  SEARCH_flightNumber: 'Número de vuelo',
  SEARCH_flightDate: 'Fecha del vuelo',
  SEARCH_route: 'Ruta',
  SEARCH_no_results_header_title: 'Buscá tu vuelo',
  SEARCH_no_results_title: '¡Lo sentimos!',
  SEARCH_no_results_subtitle: 'No encontramos vuelos para vos.',
  SEARCH_no_results_description:
    'Ningún vuelo coincide con los datos ingresados. Intentá nuevamente con otros.',
  FLIGHTOFFERCARD_seeDetails: 'Ver detalle',
  'flight-offer-card': {
    'available-seats': (seats: number) => (seats > 1 ? `Quedan ${seats} lugares` : 'Queda 1 lugar'),
  },
  itineraries: {
    'fare-per-passenger': 'Tarifa por pasajero',
    'details-of-your-reservation': 'Detalle de tu reserva',
    'summary-of-your-flight': 'Resumen de tu vuelo',
    'stop-over': 'Escala en',
    'stand-by': 'de espera',
    'change-of-plane': 'cambio de avión',
    'sticky-footer': {
      'rates-charges-and-taxes': 'Tasas, cargos e impuestos',
      'base-fare': 'Tarifa base',
    },
  },
  shopping: {
    'fare-conditions': 'Condiciones de la tarifa',
    'calendar-offers': {
      disclaimer:
        'Los montos están expresados en ARS. Las tarifas dependen de la disponibilidad y no están garantizadas hasta que finalices tu compra.',
      'disclaimer-miles':
        'Los montos están expresados en millas. Las tarifas dependen de la disponibilidad y no están garantizadas hasta que finalices tu compra.\n\n* En los vuelos operados por otras aerolíneas no se pueden elegir asientos.',
      'fare-per-passenger': 'Tarifa por pasajero',
      plus: '+',
      'plus-taxes': '+ tasas',
      'see-offers': 'Ver vuelos',
      'since-offer': 'Desde',
      'sold-out': 'Agotado',
      'empty-message': {
        title: {
          // Shown for an outbound day without flights. The sentence already supplies the article
          // "el", so day must come without it: "lunes 5" gives "No hay disponibilidad de vuelos el
          // lunes 5 para tu ida.", followed by the invitation to choose another day from the
          // calendar. The parameter is text, which means any date formatting and localisation has
          // to happen before the call; a Date object does not fit the type.
          outbound: (day: string) =>
            `No hay disponibilidad de vuelos el ${day} para tu ida. Podés seleccionar cualquier día del calendario.`,
          // Same rule for day as the outbound text, with "para tu vuelta" as the closing words.
          // The two directions are kept as full sentences instead of one template with an inserted
          // noun, so the caller picks the function by the leg being chosen, and a change to the
          // shared wording has to be made in both.
          inbound: (day: string) =>
            `No hay disponibilidad de vuelos el ${day} para tu vuelta. Podés seleccionar cualquier día del calendario.`,
        },
      },
      references: {
        title: 'Referencias',
        discounted: 'Tarifa con descuento',
        'best-offer': 'Mejor precio del mes',
      },
    },
    'search-results': {
      loading: 'Estamos buscando los mejores vuelos para vos',
      // Announces how many further results can be loaded, so count is the number still hidden, not
      // the total found. Exactly 1 selects a separate sentence because the noun changes as well as
      // the number: 1 gives "Tenemos 1 resultado más para vos" and 4 gives "Tenemos 4 resultados
      // más para vos". Zero takes the plural branch and still yields a sentence, so hiding the
      // message when nothing remains is up to the caller.
      paginator: (count: number) =>
        count === 1 ? 'Tenemos 1 resultado más para vos' : `Tenemos ${count} resultados más para vos`,
      'summary-error':
        'No pudimos calcular el precio de tu viaje. Si vuelve a pasar, hacé una nueva búsqueda.',
    },
    sorting: {
      header: 'Ordenar',
      title: {
        departingOrderBy: 'Ordenar ida por',
        returningOrderBy: 'Ordenar vuelta por',
        orderBy: 'Ordenar por',
      },
    },
    'alternative-offers': {
      disclaimer: 'Te ofrecemos otros vuelos en días cercanos a los que querés viajar.',
      switch: 'Ver precios en días cercanos',
      failed: 'No pudimos mostrar los precios de los días cercanos.',
      'no-availability':
        'No tenemos vuelos disponibles para vos este día. Te ofrecemos otros vuelos en fechas cercanas.',
    },
    'baggage-info': {
      'local-market': {
        promo: {
          'one-way':
            'La tarifa que elegiste para uno de tus vuelos no incluye equipaje en bodega. Podés comprarlo antes de finalizar tu compra o después, desde tu reserva o en Servicios adicionales.',
          both: `Tu tarifa incluye sólo un bolso de mano de hasta 3 kilos. ${addMoreBaggage}`,
          combination: `Una de las tarifas que elegiste incluye sólo un bolso de mano de hasta 3 kilos. ${addMoreBaggage}`,
        },
        base: {
          'one-way': `Tu tarifa no incluye equipaje en bodega. ${addBaggage}`,
          both: `Una de las tarifas que elegiste no incluye equipaje en bodega. ${addBaggage}`,
        },
      },
      'round-trip': {
        both: `Las tarifas de tu ida y tu vuelta no incluyen equipaje en bodega. ${addBaggage}`,
        promo: {
          outbound: `La tarifa de tu ida incluye sólo un bolso de mano de hasta 3 kilos. ${addMoreBaggage}`,
          inbound: `La tarifa de tu vuelta incluye sólo un bolso de mano de hasta 3 kilos. ${addMoreBaggage}`,
        },
        base: {
          outbound: `La tarifa de tu ida no incluye equipaje en bodega. ${addBaggage}`,
          inbound: `La tarifa de tu vuelta no incluye equipaje en bodega. ${addBaggage}`,
        },
      },
      'one-way': {
        promo: `Tu tarifa incluye sólo un bolso de mano de hasta 3 kilos. ${addMoreBaggage}`,
        base: `Tu tarifa no incluye equipaje en bodega. ${addBaggage}`,
      },
    },
  },
  gds: {
    flights: {
      sorting: {
        lessScales: 'Menos escalas',
        lowestPrice: 'Precio más bajo',
        lessDuration: 'Menor duración',
        firstDeparture: 'Primera salida',
        firstArrival: 'Primera llegada',
      },
    },
    booking: {
      warn: {
        unticketedWarning: `Tu reserva está hecha, pero todavía no pudimos emitir el ticket. Para completarla, escribinos por WhatsApp al ${settings.supportWhatsApp}`,
        authorizationFailure: `Tu banco no autorizó el pago y no pudimos emitir el ticket. Para completar la compra, escribinos por WhatsApp al ${settings.supportWhatsApp}.`,
        errorReservingAncillaries: `No pudimos reservar los servicios adicionales. Para resolverlo, escribinos por WhatsApp al ${settings.supportWhatsApp}`,
      },
    },
  },
  fareConditions: {
    'with-seat-selection': 'Incluye selección de asiento',
    'without-seat-selection': 'No incluye selección de asiento',
    'with-checked-baggage': 'Incluye equipaje en bodega',
    'without-checked-baggage': 'No incluye equipaje en bodega',
    'with-carry-on-baggage': 'Incluye equipaje de mano',
    'without-carry-on-baggage': 'No incluye equipaje de mano',
    'with-exchanges': 'Permite cambios',
    'without-exchanges': 'No permite cambios',
    'with-miles': 'Sumás millas Loyvex',
    'without-miles': 'No sumás millas Loyvex',
    'with-return-ticket': 'Permite devolución',
    'without-return-ticket': 'No permite devolución',
    'not-available': 'No se encuentran disponibles las condiciones de tu vuelo.',
  },
  skyPriority: {
    'enjoy-the-benefits-of': 'Disfrutá de los beneficios de ',
    'bold-label': 'Sky Priority',
  },
  'fare-breakdown': {
    'base-fare': 'Tarifa',
    taxes: 'Tasas e impuestos',
    surcharges: 'Cargo Administrativo',
    discount: 'Descuento',
    total: 'Total',
    'financial-cost': 'Costo financiero',
    'miles-and-currency': {
      ars: 'Tarifa base en pesos',
      miles: 'Tarifa base en millas',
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
    'not-available': 'No pudimos mostrar tu selección. Volvé atrás y elegí tus vuelos nuevamente.',
    'your-itinerary-details': 'Detalles de tu itinerario',
    'itinerary-details': 'Detalle del itinerario',
    'fare-breakdown': 'Desglose de tarifa',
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
    'select-outbound': 'Seleccioná tu ida',
    'select-inbound': 'Seleccioná tu vuelta',
  },
  milesAndCurrency: {
    combinable: {
      header: 'Canje de millas',
      description:
        'Seleccioná la cantidad de millas que querés canjear para tu vuelo y aboná la diferencia en pesos.',
      title: 'Canjeá millas',
      'tax-text': '* El precio incluye tasas, impuestos y cargos.',
      'no-options': 'No pudimos mostrar cuántas millas podés usar en este vuelo.',
      'not-applied': 'No pudimos aplicar tu elección. Intentá nuevamente.',
    },
    'search-results': {
      'miles-offers': {
        title: 'Viajá con millas',
        description: 'El precio corresponde a las tasas, impuestos y cargos, y se paga en pesos.',
        'taxes-currency-label': '+ ARS ',
      },
      'miles-and-currency-offers': {
        'new-label': 'Nuevo',
        title: 'Viajá con millas + pesos',
        description: 'Comprá con las millas que elijas y pagá la diferencia en pesos.',
        'taxes-currency-label': '+ $ ARS',
        'minimum-miles-label': 'Desde',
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
    'your-exchange': 'Tu canje',
    'your-pay': 'Tu pago',
    'your-miles': 'Tus millas',
    'total-miles': 'Total de millas',
    expiration: 'Vencimiento',
    'redeem-miles': 'Canje de millas',
    redeem: 'Vas a canjear',
    miles: 'millas',
    'redeem-miles-detail': 'Millas que usás en esta compra',
  },
  'tax-disclaimer': {
    warning: 'Si no residís en el país, podés evitar el IMPUESTO PAIS.',
    'more-information': 'Más información',
    content: [
      `Si no residís en Argentina y pagás con una tarjeta emitida en el exterior, no te corresponde el IMPUESTO PAIS sobre los pasajes internacionales. Si estás exento por ley, comprá por nuestro canal de WhatsApp (${settings.supportWhatsApp}) o llamando a nuestro call center.`,
    ],
  },
};
