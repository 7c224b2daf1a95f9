import { supportWhatsApp } from '../../config/contacts';

export const bookingsTexts = {
  PASSENGER: 'Pedidos especiales',
  REFUND: 'Solicitar devolución',
  CHECK_IN: 'Hacer web check-in',
  EXCHANGE: 'Cambio de vuelo',
  SEAT_SELECTION: 'Seleccionar asiento',
  'buy-seats': '',
  'selected-seats': '',
  'my-bookings': {
    'ask-to-share-opinions': '',
    'leave-comments': '',
    'add-booking': {
      alert: '',
      submit: '',
      'already-added': '',
    },
    'bookings-list': {
      'see-booking': '',
      'remove-booking': '',
      empty: {
        title: '',
        subtitle: '',
      },
    },
    'error-screen': {
      title: '',
      subtitle: '',
      button: '',
    },
    booking: {
      'flight-not-confirmed': '',
      'cancelled-segment-singular': (flights: string) =>
        `El vuelo ${flights} está cancelado. Por favor contáctate al número de WhatsApp ${supportWhatsApp}`,
      'cancelled-segment-plural': (flights: string) =>
        `Los vuelos ${flights} están cancelados. Por favor contáctate al número de WhatsApp ${supportWhatsApp}`,
      'not-issued': '',
      unticketed: '',
      'missing-info': '',
      'not-valued': '',
      'ticket-emitted': '',
      'pending-afop': (date: string, time: string, channel: string) =>
        `Tu reserva está pendiente de ser abonada por ${channel}. Tenés tiempo hasta el ${date} a las ${time} hs para pagar`,
      'booking-not-issued': '',
      'your-checkin': '',
      'booking-summary-section': '',
      'your-flight-section': '',
      'post-booking-options-section': '',
      'see-details': '',
      travellers: '¿Quienes Viajan?',
      'payment-info': {
        total: '',
        card: '',
        'tax-credit-certificate': '',
        'paid-with': (name: string) => `Pago con ${name}`,
        afops: {
          'transaction-id': '',
        },
      },
    },
    'change-seat-success': {
      title: '',
      subtitle: '',
      message: '',
      button: '',
    },
  },
  'expiration-modal': {
    message: '',
    'cancel-button': '',
    'delete-button': '',
  },
  exchange: {
    'flight-change': '',
    'bold-text': '',
    'italic-text': '',
    'select-date-text': '',
    'disclaimer-text': '',
    'search-flights': '',
    'date-validation-message': '',
    attention: '',
    'cancelled-segment-singular': (flights: string) =>
      `El vuelo ${flights} está cancelado. Por favor elegí la opción de Cambio de vuelo para poder autogestionar tu nuevo viaje.`,
    'cancelled-segment-plural': (flights: string) =>
      `Los vuelos ${flights} están cancelados. Por favor elegí la opción de Cambio de vuelo para poder autogestionar tu nuevo viaje.`,
    'flight-results': {
      'reaccomm-alert-message':
        '¡INFO# IMPORTANTE!#\nPodés cambiar tu vuelo SIN#CARGO. La diferencia de tarifa es de #$ 0,00#',
    },
    'flight-summary': {
      'your-original-flights': '',
      'your-new-flights': '',
      'verify-selection': '',
      'total-fare-box-title': '',
      'button-label': '',
      'keep-reservation-link': '',
      'modal-message': '',
      total: '',
      fares: {
        'exchange-fee': '',
        'charge-penaltie': '',
      },
    },
    confirm: {
      'alert-success': 'Tu cambio fue procesado exitosamente. Te enviaremos los tickets a tu email.',
      header: 'Confirmación de cambio',
    },
    loader: {
      'loader-1': '',
      'loader-2': '',
      'loader-3': '',
      'loader-4': '',
      'loader-5': '',
    },
  },
  'seats-purchase': {
    'failed-asign-seats-description': '',
    'payment-failed-description': '',
    'no-selectable':
      'Selección# de# asientos# no# disponible# para# este# vuelo.# \n¡No te preocupes! Podrás hacerlo más tarde.',
    banner: {
      title: '',
      description: '',
      button: '',
    },
    'segment-selection': {
      select: '',
      edit: '',
      modal: {
        title: '',
        message: '',
      },
      'failed-asign-seats': {
        title: '',
        description: '',
      },
    },
    'select-seats': {
      header: '',
      description: '',
      airplane: 'Avión',
    },
    'seat-map': {
      description: '',
      skip: '',
      'no-available': '',
      modal: {
        'go-back': '',
        'special-services': '',
        'infant-message': {
          title: '',
          description: '',
        },
        'pets-message': {
          title: '',
          description: '',
        },
      },
    },
    checkout: {
      'cancel-modal': '',
    },
    confirm: {
      'alert-success': 'Tu selección fue procesada exitosamente. Te enviaremos los tickets a tu email.',
      header: 'Seleccioná tus asientos',
    },
    'error-screen': {
      title: '',
      description: '',
      button: '',
    },
  },
};
