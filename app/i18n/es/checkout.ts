/*
 * Holds the Spanish wording for paying for a booking, from passenger and card data through one
 * card, two cards or Mercado Pago to error messages and the purchase confirmation. Fixed wording
 * is stored as plain strings, while entries that depend on a run-time value are functions that
 * return the finished text, so a reader has to know which kind a key holds and call the second
 * kind. The support contacts are read from settings once, while the module loads, and become part
 * of the stored strings. The object is spread into spanishDictionary, where its outer keys sit
 * beside those of the other text modules.
 */
import { settings } from '@/config/settings';

/**
 * Several values are pieces of a sentence and keep a space at the joining edge. 'below-minimum'
 * ends with one and 'taxes-and-extras' starts with one, so with 500 between them they read "El
 * monto no puede ser menor a $ 500 para cubrir las tasas y los servicios adicionales."; trimming
 * either would glue the words to the amount. Keys such as 'disclaimer[0]' and 'message[1]' are
 * literal property names, not array positions. The # characters in the Mercado Pago texts are
 * ordinary characters at this point: 'warning-alert' called with 15 returns "${minutes}#" as
 * "15#", and nothing here removes them.
 */
export const checkoutTexts = {
  CHECKOUT_cash: 'Pago al contado',
  // Returns the bare word without a number, and leaves the choice of form to the caller: true
  // gives "Cuotas", false gives "Cuota". This differs from purchase-details.installments.number
  // further down, which receives the count and works out the ending itself. Both forms start with
  // a capital, so they suit the start of a label, whereas the 'fixed-fees' text is in lower case
  // for use inside a phrase. A caller holding a count has to turn it into a boolean first, for
  // example count > 1.
  CHECKOUT_installments: (plural: boolean) => (plural ? 'Cuotas' : 'Cuota'),
  CHECKOUT_interestFreeInstallments: 'sin interés',
  CHECKOUT_fixedInstallments: 'fijas',
  booking: {
    'passengers-data': 'Datos de pasajeros',
    'emergency-contact': 'Contacto de emergencia',
    'booking-data': 'Datos de reserva',
  },
  checkout: {
    'debit-payment-fee': 'Pago en una cuota',
    'fixed-fees': 'cuotas fijas',
    'fixed-fees-of': (amount: string | number) => `Cuotas fijas de ${amount}`,
    'without-interest': 'sin interés',
    'with-interest': 'con interés',
    'pays-with': 'Pago con',
    'by-credit-card': 'tarjeta de crédito',
    'by-debit-card': 'tarjeta de débito',
    'complete-payment-data': 'Completá con tus datos de pago',
    'see-more-options': (count: number, more: boolean) => `Ver ${count} opciones ${more ? 'más' : 'menos'}`,
    'change-payment-method': 'Cambiar medio de pago',
    'total-to-pay': (amount: string | number) => `Total a abonar ${amount}`,
    'final-total-price': 'Precio total final',
    'detail-of-your-flight': 'Detalle de tu vuelo',
    'your-payment': 'Tu pago',
    'choose-your-payment-method': 'Elegí cómo querés pagar',
    'pay-now': 'Pagar ahora',
    'maintain-rate-for': (time: string) => `Mantener tarifa por ${time}`,
    'payment-with-cash': 'Pago en efectivo',
    'pay-with-credit-card': 'Pagar con tarjeta de crédito',
    'pay-with-debit-card': 'Pagar con tarjeta de débito',
    'pay-with-cash': 'Pagar en efectivo',
    'select-your-card-and-complete-the-payment-information':
      'Seleccioná tu tarjeta y completá los datos de pago',
    'loader-1': 'Estamos procesando tu compra',
    'loader-2': 'Estamos confirmando tu pago',
    'loader-3': 'Estamos reservando tus lugares',
    'loader-4': 'Estamos preparando tus tickets',
    'loader-5': 'Ya casi terminamos',
    'loader-subtitle': 'Puede demorar unos minutos. No cierres la aplicación.',
    'certification-footer': 'Tus datos de pago viajan protegidos.',
    'payment-methods': {
      'see-less': (count: number) => `Ver ${count} menos`,
      'see-more': (count: number) => `Ver ${count} más`,
    },
    'credit-card': {
      number: {
        'wrong-bin': {
          message: 'La tarjeta ingresada no participa de las cuotas sin interés que elegiste.',
          link: 'Ver bancos y condiciones',
          button: 'Elegir otra opción de pago',
        },
        'better-finance': {
          // Tells the payer that the card just entered has interest-free financing available, and
          // so needs the number of instalments; its neighbour 'wrong-bin' covers the opposite
          // case, a card outside the chosen interest-free plan, and needs only fixed strings. A
          // count of 6 gives "La tarjeta ingresada posee financiación en 6 cuotas sin interés".
          // The noun is fixed in the plural, so the sentence is worded for two or more
          // instalments. The count may arrive as a number or as text and is inserted unchanged.
          message: (count: string | number) =>
            `La tarjeta ingresada posee financiación en ${count} cuotas sin interés`,
        },
      },
    },
    passenger: {
      'switch-label': 'Yo soy el pasajero',
      'first-name': {
        'not-empty': 'No olvides indicar el nombre del pasajero.',
      },
      'last-name': {
        'not-empty': 'No olvides indicar el apellido del pasajero.',
      },
      'birth-date': {
        'not-empty': 'No olvides indicar la fecha de nacimiento.',
      },
    },
    document: {
      'expiration-date': {
        range: 'El documento tiene que estar vigente durante todo el viaje.',
      },
    },
    'emergency-contact': {
      'phone-number': {
        pattern: 'Verificá que el teléfono contenga sólo números.',
      },
    },
    'mercado-pago': {
      'payment-method': {
        'one-card': {
          description: 'Pagá el total con una sola tarjeta',
        },
        'two-cards': {
          description: 'Dividí el total entre dos tarjetas',
        },
        'mercado-pago': {
          label: 'Mercado Pago',
          description: 'Pagá con tu cuenta de Mercado Pago',
        },
      },
      selected: {
        title: 'Pagá con Mercado Pago',
        description:
          'Luego de completar los datos de facturación, te# redireccionaremos# a# Mercado# Pago# donde podrás abonar tu compra.',
        'warning-alert': (minutes: string | number) =>
          `Recordá# que# tenés# ${minutes}# min# para# realizar# el# pago.# De lo contrario, tu solicitud de compra será cancelada.`,
      },
      'form-payment': {
        header: {
          title: 'Datos de facturación',
          description: 'Completá los datos de quien va a pagar.',
        },
      },
      'expired-reservation': {
        title: 'Tu reserva venció',
        description: 'Se terminó el tiempo para pagar y no te cobramos nada. Podés volver a buscar tu vuelo.',
        button: 'Buscar vuelos',
      },
      'instructions-screen': {
        title: '¡Tu reserva está lista para pagar!',
        description: 'Te mostramos cómo terminar tu compra en Mercado Pago.',
        subtitle: 'Seguí estos pasos para pagar',
        button: 'Ir a pagar',
        instructions: {
          first: 'Hacé click en Ir# a# pagar# para acceder a Mercado Pago.',
          second: 'Elegí tu medio de pago y confirmá la compra.',
          third: 'Volvé a la aplicación para ver la confirmación de tu reserva.',
        },
      },
      'error-screen': {
        title: 'No pudimos completar tu compra',
        'number-operation': (operation: string | number) => `Número de operación: ${operation}`,
        'numbers-operation': (operation: string | number, position: number) =>
          `Número de operación ${position}: ${operation}`,
        description: {
          'with-refund': 'En unos minutos vas a ver el dinero de vuelta en tu cuenta de Mercado Pago.',
          'without-refund':
            'Revisá tu cuenta de Mercado Pago. Si la compra no aparece ahí, llamá a nuestro call center.',
          default:
            'Por un error inesperado no pudimos confirmar si tu reserva fue emitida. Revisá tu e-mail para conocer su estado.',
        },
      },
    },
  },
  'multiple-payment': {
    'first-method': 'Primera tarjeta',
    'second-method': 'Segunda tarjeta',
    'select-and-complete': 'Seleccioná la segunda tarjeta y completá sus datos',
    'choose-amount': 'Seleccioná la tarjeta y cuánto querés pagar con ella',
    'same-payer-reminder': 'Recordá que las dos tarjetas tienen que ser del mismo titular',
    'minimum-amount-to-pay': 'El monto mínimo es de ',
    'total-payment': 'Total a pagar con la segunda tarjeta',
    'same-payer': 'Las dos tarjetas son del mismo titular',
    billing: 'Facturación',
    'complete-billing-data': 'Completá los datos para tu factura',
  },
  errorMessages: {
    'wrong-amount': 'El monto no coincide con el total de la compra. Revisalo e intentá nuevamente.',
    'incorrect-amount': 'El monto ingresado no es correcto. Revisalo e intentá nuevamente.',
    'invalid-installment-card':
      'La tarjeta no acepta las cuotas que elegiste. Elegí otras cuotas u otra tarjeta.',
    'invalid-card-number': 'El número de tarjeta no es válido. Revisalo e intentá nuevamente.',
    'invalid-installment-details': 'No pudimos aplicar las cuotas que elegiste. Elegí otra opción de pago.',
    'authorization-failure': `Tu banco no autorizó el pago. Probá con otra tarjeta o escribinos por WhatsApp al ${settings.supportWhatsApp}.`,
    'payment-error': 'No pudimos procesar el pago. Revisá los datos e intentá nuevamente.',
    'award-account': 'No pudimos usar las millas de tu cuenta Loyvex. Revisá tu saldo e intentá nuevamente.',
    'form-payment-validation': 'Hay datos de pago que no son válidos. Revisalos e intentá nuevamente.',
    'insufficient-funds': 'La tarjeta no tiene fondos suficientes. Probá con otro medio de pago.',
    'below-minimum': 'El monto no puede ser menor a $ ',
    'taxes-and-extras': ' para cubrir las tasas y los servicios adicionales.',
    'higher-maximum': 'El monto no puede ser mayor a $ ',
    'unauthorized-card': 'Tu banco no autorizó la tarjeta. Comunicate con tu banco o probá con otra.',
    'invalid-card': 'La tarjeta no es válida. Revisá los datos o probá con otra.',
    'preference-creation-error':
      'No pudimos iniciar el pago con Mercado Pago. Intentá nuevamente o elegí otro medio de pago.',
    'invalid-security-card-code': 'El código de seguridad no es correcto. Revisalo e intentá nuevamente.',
  },
  messageBox: {
    title: {
      'your-code-is': 'Tu código de reserva es ',
      'successful-purchase': 'Compra exitosa.',
    },
    message: {
      'successful-purchase': 'Tu compra fue realizada exitosamente.',
      'mailed-tickets': 'Te enviamos los tickets por e-mail.',
      'info-checkin': 'Revisá los datos y los asientos de cada pasajero. ',
    },
  },
  'passenger-details': {
    'no-seat-selected': 'Sin asiento seleccionado',
    'ticket-numbers': 'Números de ticket',
    'selected-seats': 'Asientos seleccionados',
    'frequent-flyer-number': 'Número de viajero frecuente',
    'special-services': 'Servicios especiales',
    'foot-note': {
      title: '¿Necesitás corregir algún dato?',
      'message[0]': 'Comunicate con nosotros por nuestros ',
      'message[1]': 'canales de atención.',
    },
  },
  'purchase-details': {
    title: 'Detalle de tu compra',
    'final-full-price': 'Precio total final',
    'paid-with': 'Pagaste con',
    installments: {
      // Builds the instalment summary from two independent choices. The plural "s" is added only
      // above 1, and the ending depends on whether rate is truthy: undefined, null and the number
      // 0 all select "sin interés". So (3, 15) gives "3 cuotas de 15%", (1) gives "1 cuota sin
      // interés" and (6, 0) gives "6 cuotas sin interés". The percent sign is added here, so rate
      // must come without one. Replacing the truthiness test with a check for null alone would
      // turn a zero rate into "de 0%" and lose the interest-free wording.
      number: (count: number, rate?: string | number | null) =>
        `${count} cuota${count > 1 ? 's' : ''} ${rate ? `de ${rate}%` : 'sin interés'}`,
      // Describes one instalment, not the whole purchase, so the amount passed in must already be
      // divided; no arithmetic happens here. The currency comes first and is separated from the
      // amount by a space: ('ARS', 1500) gives "Cada cuota de ARS 1500". A number is written in
      // its plain JavaScript form, without thousands separators or fixed decimals, so a caller who
      // wants those passes an already formatted string, which the parameter type allows.
      amount: (currency: string, amount: string | number) => `Cada cuota de ${currency} ${amount}`,
    },
  },
  'purchase-confirmation': {
    title: 'Confirmación de compra',
    travellers: '¿Quienes Viajan?',
    'add-booking': 'Administrar tu reserva',
    'disclaimer[0]':
      'Corvana Solvane S.A., te informa que tu ticket electrónico es el comprobante que vale como factura de los vuelos que compraste. Si necesitás computar el crédito fiscal, pedí tu ',
    'disclaimer[1]': 'constancia de crédito fiscal.',
    'baby-seat-selection': `Si viajás con un bebé, pedí que te asignen el asiento llamando al ${settings.supportPhone} o en el aeropuerto.`,
    'miles-spent': 'Millas canjeadas',
    'passengers-title': 'Pasajeros',
    'multiple-payment': 'Pago con 2 tarjetas',
    'single-payment': 'Pago con tarjeta de crédito',
    'we-will-send-you-news': 'Te vamos a enviar las novedades de tu vuelo.',
    number: 'Número',
    amount: 'Total de compra',
    'add-email-button': '+ Agregar otro email',
    'mercado-pago': {
      'title-card': 'Pago con Mercado Pago',
      'operation-number': 'Número de operación',
      amount: 'Total de compra',
    },
  },
  'associated-mail-box': {
    'box-title': 'Mail asociado a tu reserva',
    'sub-title': 'Te enviaremos las novedades de tu vuelo a:',
    'add-email-button': '+ Agregar otro email',
    'email-added': 'El correo electrónico que ingresaste fue agregado exitosamente.',
    'email-error': 'No hemos podido agregar este mail. Intentá más tarde.',
    checking: 'Comprobando...',
  },
  'meals-warning': {
    message:
      'No pudimos agregar las comidas especiales. Podés pedirlas desde la administración de tu reserva.',
  },
};
