export const checkoutTexts = {
  CHECKOUT_cash: '',
  CHECKOUT_installments: (plural: boolean) => (plural ? 'Cuotas' : 'Cuota'),
  CHECKOUT_interestFreeInstallments: '',
  CHECKOUT_fixedInstallments: '',
  booking: {
    'passengers-data': 'Datos de pasajeros',
    'emergency-contact': 'Contacto de emergencia',
    'booking-data': 'Datos de reserva',
  },
  checkout: {
    'debit-payment-fee': '',
    'fixed-fees': '',
    'fixed-fees-of': (amount: string | number) => `Cuotas fijas de ${amount}`,
    'without-interest': '',
    'see-more-options': (count: number, more: boolean) => `Ver ${count} opciones ${more ? 'más' : 'menos'}`,
    'change-payment-method': '',
    'total-to-pay': (amount: string | number) => `Total a abonar ${amount}`,
    'final-total-price': '',
    'detail-of-your-flight': '',
    'your-payment': '',
    'choose-your-payment-method': '',
    'pay-now': '',
    'maintain-rate-for': (time: string) => `Mantener tarifa por ${time}`,
    'payment-with-cash': '',
    'pay-with-credit-card': '',
    'pay-with-debit-card': '',
    'pay-with-cash': '',
    'select-your-card-and-complete-the-payment-information': '',
    'loader-1': '',
    'loader-2': '',
    'loader-3': '',
    'loader-4': '',
    'loader-5': '',
    'loader-subtitle': '',
    'certification-footer': '',
    'payment-methods': {
      'see-less': (count: number) => `Ver ${count} menos`,
      'see-more': (count: number) => `Ver ${count} más`,
    },
    'credit-card': {
      number: {
        'wrong-bin': {
          message: '',
          link: '',
          button: '',
        },
        'better-finance': {
          message: (count: string | number) =>
            `La tarjeta ingresada posee financiación en ${count} cuotas sin interés`,
        },
      },
    },
    passenger: {
      'switch-label': 'Yo soy el pasajero',
      'first-name': {
        'not-empty': '',
      },
      'last-name': {
        'not-empty': '',
      },
      'birth-date': {
        'not-empty': '',
      },
    },
    document: {
      'expiration-date': {
        range: '',
      },
    },
    'emergency-contact': {
      'phone-number': {
        pattern: '',
      },
    },
    'mercado-pago': {
      'payment-method': {
        'one-card': {
          description: '',
        },
        'two-cards': {
          description: '',
        },
        'mercado-pago': {
          label: '',
          description: '',
        },
      },
      selected: {
        title: '',
        description:
          'Luego de completar los datos de facturación, te# redireccionaremos# a# Mercado# Pago# donde podrás abonar tu compra.',
        'warning-alert': (minutes: string | number) =>
          `Recordá# que# tenés# ${minutes}# min# para# realizar# el# pago.# De lo contrario, tu solicitud de compra será cancelada.`,
      },
      'form-payment': {
        header: {
          title: '',
          description: '',
        },
      },
      'expired-reservation': {
        title: '',
        description: '',
        button: '',
      },
      'instructions-screen': {
        title: '',
        description: '',
        subtitle: '',
        button: '',
        instructions: {
          first: 'Hacé click en Ir# a# pagar# para acceder a Mercado Pago.',
          second: '',
          third: '',
        },
      },
      'error-screen': {
        title: '',
        'number-operation': (operation: string | number) => `Número de operación: ${operation}`,
        'numbers-operation': (operation: string | number, position: number) =>
          `Número de operación ${position}: ${operation}`,
        description: {
          'with-refund': '',
          'without-refund': '',
          default: '',
        },
      },
    },
  },
  'multiple-payment': {
    'first-method': '',
    'second-method': '',
    'select-and-complete': '',
    'choose-amount': '',
    'same-payer-reminder': '',
    'minimum-amount-to-pay': '',
    'total-payment': '',
    'same-payer': '',
    billing: '',
    'complete-billing-data': '',
  },
  errorMessages: {
    'wrong-amount': '',
    'incorrect-amount': '',
    'invalid-installment-card': '',
    'invalid-card-number': '',
    'invalid-installment-details': '',
    'authorization-failure': '',
    'payment-error': '',
    'award-account': '',
    'form-payment-validation': '',
    'insufficient-funds': '',
    'below-minimum': '',
    'taxes-and-extras': '',
    'higher-maximum': '',
    'unauthorized-card': '',
    'invalid-card': '',
    'preference-creation-error': '',
    'invalid-security-card-code': '',
  },
  messageBox: {
    title: {
      'your-code-is': '',
      'successful-purchase': 'Compra exitosa.',
    },
    message: {
      'successful-purchase': 'Tu compra fue realizada exitosamente.',
      'mailed-tickets': '',
      'info-checkin': '',
    },
  },
  'passenger-details': {
    'no-seat-selected': '',
    'ticket-numbers': '',
    'selected-seats': '',
    'frequent-flyer-number': '',
    'special-services': '',
    'foot-note': {
      title: '',
      'message[0]': '',
      'message[1]': '',
    },
  },
  'purchase-details': {
    title: '',
    'final-full-price': '',
    'paid-with': '',
    installments: {
      number: (count: number, rate?: string | number | null) =>
        `${count} cuota${count > 1 ? 's' : ''} ${rate ? `de ${rate}%` : 'sin interés'}`,
      amount: (currency: string, amount: string | number) => `Cada cuota de ${currency} ${amount}`,
    },
  },
  'purchase-confirmation': {
    travellers: '¿Quienes Viajan?',
    'add-booking': 'Administrar tu reserva',
    'disclaimer[0]': '',
    'disclaimer[1]': '',
    'baby-seat-selection': '',
    'miles-spent': '',
    'passengers-title': 'Pasajeros',
    'multiple-payment': 'Pago con 2 tarjetas',
    'single-payment': 'Pago con tarjeta de crédito',
    'we-will-send-you-news': '',
    number: 'Número',
    amount: 'Total de compra',
    'add-email-button': '+ Agregar otro email',
    'mercado-pago': {
      'title-card': '',
      'operation-number': '',
      amount: '',
    },
  },
  'associated-mail-box': {
    'box-title': 'Mail asociado a tu reserva',
    'sub-title': 'Te enviaremos las novedades de tu vuelo a:',
    'add-email-button': '',
    'email-added': 'El correo electrónico que ingresaste fue agregado exitosamente.',
    'email-error': 'No hemos podido agregar este mail. Intentá más tarde.',
    checking: 'Comprobando...',
  },
  'meals-warning': {
    message: '',
  },
};
