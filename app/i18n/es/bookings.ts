import { appConstants } from '@/config/appConstants';
import { settings } from '@/config/settings';
import { infantSeats, petSeats } from './aircraftSeats';

export const bookingsTexts = {
  PASSENGER: 'Pedidos especiales',
  REFUND: 'Solicitar devolución',
  CHECK_IN: 'Hacer web check-in',
  EXCHANGE: 'Cambio de vuelo',
  SEAT_SELECTION: 'Seleccionar asiento',
  'buy-seats': 'Comprar asientos',
  'selected-seats': 'Asientos seleccionados',
  'my-bookings': {
    'ask-to-share-opinions': '¿Qué te parece la aplicación? ',
    'leave-comments': 'Dejanos tu comentario',
    'add-booking': {
      alert: 'Enterate de todos los cambios de tu reserva y seguí informado hasta el día de tu viaje.',
      submit: 'Agregar reserva',
      'already-added': 'Esta reserva ya está en tu lista.',
    },
    'bookings-list': {
      'see-booking': 'Ver reserva',
      'remove-booking': 'Quitar de la lista',
      empty: {
        title: 'Todavía no tenés reservas',
        subtitle: 'Agregá una con el botón + para tenerla siempre a mano.',
      },
    },
    'error-screen': {
      title: 'Lo sentimos, ha ocurrido un error',
      subtitle: 'No pudimos mostrar esta información. Volvé a tu reserva e intentá nuevamente.',
      button: 'Volver',
    },
    booking: {
      'flight-not-confirmed': `Tu vuelo todavía no está confirmado. Para más información, escribinos por WhatsApp al\n${settings.supportWhatsApp}.`,
      'cancelled-segment-singular': (flights: string) =>
        `El vuelo ${flights} está cancelado. Por favor contáctate al número de WhatsApp ${settings.supportWhatsApp}`,
      'cancelled-segment-plural': (flights: string) =>
        `Los vuelos ${flights} están cancelados. Por favor contáctate al número de WhatsApp ${settings.supportWhatsApp}`,
      'not-issued': `Tu ticket todavía no fue emitido. Para completar tu reserva, escribinos por WhatsApp al ${settings.supportWhatsApp}`,
      unticketed: `Hubo un problema con el pago y no pudimos emitir tu ticket. Para resolverlo, escribinos por WhatsApp al ${settings.supportWhatsApp}`,
      'missing-info': 'Faltan datos de los pasajeros. Completalos antes de viajar.',
      'not-valued': `No pudimos calcular el precio de tu reserva. Para completarla, llamanos al ${settings.supportPhone}`,
      'ticket-emitted': 'Tu ticket fue emitido. ¡Gracias por elegir Corvana Solvane!',
      'pending-afop': (date: string, time: string, channel: string) =>
        `Tu reserva está pendiente de ser abonada por ${channel}. Tenés tiempo hasta el ${date} a las ${time} hs para pagar`,
      'booking-not-issued':
        'Tu reserva está hecha y estamos procesando el pago. Cuando el ticket esté emitido, te avisamos por e-mail.',
      'your-checkin': 'Tu check-in',
      'booking-summary-section': 'Resumen de tu reserva',
      'your-flight-section': 'Tu vuelo',
      'post-booking-options-section': 'Administrá tu reserva',
      'see-details': 'Ver detalle',
      travellers: '¿Quienes Viajan?',
      'payment-info': {
        total: 'Total',
        card: 'Tarjeta',
        'tax-credit-certificate': 'Constancia de crédito fiscal',
        'paid-with': (name: string) => `Pago con ${name}`,
        afops: {
          'transaction-id': 'Usá este código para completar el pago.',
        },
      },
    },
    'change-seat-success': {
      title: '¡Listo!',
      subtitle: 'Cambiaste tu asiento',
      message: 'Ya podés ver tu nueva tarjeta de embarque en tu reserva.',
      button: 'Ver mi reserva',
    },
  },
  'expiration-modal': {
    message:
      'Este viaje ya no está vigente y no podemos mostrar vuelos pasados. ¿Querés quitarlo de tu lista?',
    'cancel-button': 'Ahora no',
    'delete-button': 'Quitar',
  },
  exchange: {
    'flight-change': 'Cambio de vuelo',
    'bold-text': 'El cambio se aplica a todos los pasajeros de la reserva. ',
    'italic-text':
      'Si querés cambiar el vuelo de sólo algunos, comunicate con nuestro call center. El cambio puede tener recargos por diferencia de tarifa. ',
    'select-date-text': 'Seleccioná la nueva fecha',
    'disclaimer-text': `El cambio se aplica a toda la reserva. El nuevo ticket conserva la familia tarifaria del ticket que cambiás, con sus condiciones de cambio, devolución y equipaje, sea cual sea la tarifa que elijas. Si habías pedido servicios especiales, vas a tener que pedirlos de nuevo: llamá al ${settings.supportPhone} o usá los canales de atención de Corvana (${appConstants.ATTENTION_CHANNELS_URL}).\n\nDesde acá no podés cambiar tickets abiertos, de grupo o multidestino, tickets pagados con millas Loyvex, tickets con vuelos de otras aerolíneas ni vuelos con fecha pasada, y tampoco podés cambiar la ruta. Para esos cambios llamá al ${settings.supportPhone} o usá nuestros canales de atención (${appConstants.ATTENTION_CHANNELS_URL}).`,
    'no-flight-to-change':
      'Los vuelos de esta reserva no se pueden cambiar desde acá. Si necesitás un cambio, llamanos:',
    'search-flights': 'Buscar vuelos',
    'date-validation-message': 'La fecha de ida no puede ser posterior a la de vuelta. Elegí otra fecha.',
    attention: 'Atención',
    'cancelled-segment-singular': (flights: string) =>
      `El vuelo ${flights} está cancelado. Por favor elegí la opción de Cambio de vuelo para poder autogestionar tu nuevo viaje.`,
    'cancelled-segment-plural': (flights: string) =>
      `Los vuelos ${flights} están cancelados. Por favor elegí la opción de Cambio de vuelo para poder autogestionar tu nuevo viaje.`,
    'flight-results': {
      'reaccomm-alert-message':
        '¡INFO# IMPORTANTE!# \nSi el cambio es SIN#CARGO, el monto a pagar es #$ 0,00# y tu nuevo ticket conserva las condiciones del que cambiás.',
    },
    'flight-summary': {
      'your-original-flights': 'Tus vuelos actuales',
      'your-new-flights': 'Tus nuevos vuelos',
      'verify-selection': 'Verificá tu selección antes de confirmar el cambio.',
      'total-fare-box-title': 'Precio total final',
      'button-label': 'Confirmar cambio',
      'keep-reservation-link': 'Mantener mi reserva actual',
      'modal-message': 'Vas a salir sin cambiar tu vuelo y tu reserva queda como está. ¿Querés continuar?',
      total: 'Total',
      fares: {
        'exchange-fee': 'Diferencia de tarifa',
        'charge-penaltie': 'Cargo por cambio',
      },
    },
    confirm: {
      'alert-success': 'Tu cambio fue procesado exitosamente. Te enviaremos los tickets a tu email.',
      header: 'Confirmación de cambio',
    },
    loader: {
      'loader-1': 'Estamos procesando tu cambio',
      'loader-2': 'Estamos reservando tus nuevos lugares',
      'loader-3': 'Estamos actualizando tu reserva',
      'loader-4': 'Estamos preparando tus nuevos tickets',
      'loader-5': 'Ya casi terminamos',
    },
  },
  'seats-purchase': {
    'failed-asign-seats-description':
      'Tu compra se hizo, pero no pudimos asignarte ese asiento. Volvé a elegir uno apto para viajar con bebés, mascotas o silla de ruedas, según las referencias del mapa.',
    'payment-failed-description': `Lo sentimos, no pudimos completar tu compra. Para resolverlo, escribinos por WhatsApp al ${settings.supportWhatsApp}.`,
    'no-selectable':
      'Selección# de# asientos# no# disponible# para# este# vuelo.# \n¡No te preocupes! Podrás hacerlo más tarde.',
    banner: {
      title: '¡Elegí tu asiento! ',
      description: 'Viajá donde más te guste.',
      button: 'Elegir asientos',
    },
    'segment-selection': {
      select: 'Seleccionar',
      edit: 'Modificar',
      modal: {
        title: '¿Querés salir?',
        message: 'Si salís ahora, perdés los asientos que elegiste.',
      },
      'failed-asign-seats': {
        title: 'No pudimos asignar tus asientos',
        description: `Intentá nuevamente más tarde o llamanos al ${settings.supportPhone}`,
      },
    },
    'select-seats': {
      header: 'Seleccioná tus asientos',
      description: 'Elegí un asiento para cada pasajero en cada vuelo.',
      airplane: 'Avión',
    },
    'seat-map': {
      description: 'Tocá un asiento para elegirlo.',
      skip: 'Omitir selección',
      'no-available': 'El mapa de asientos de este vuelo no está disponible. Intentá nuevamente más tarde.',
      modal: {
        'go-back': 'Si volvés ahora, perdés los asientos que elegiste para este vuelo. ¿Querés continuar?',
        'special-services': 'Si pediste silla de ruedas, elegí asientos de pasillo.',
        'infant-message': {
          title: 'Si viajás con un bebé, elegí asientos con doble máscara de oxígeno.',
          description: infantSeats,
        },
        'pets-message': {
          title: 'Si viajás con una mascota, elegí tu asiento según el avión.',
          description: petSeats,
        },
      },
    },
    checkout: {
      'cancel-modal': 'Estás a punto de cancelar la compra de tus asientos. ¿Deseás hacerlo?',
    },
    confirm: {
      'alert-success': 'Tu selección fue procesada exitosamente. Te enviaremos los tickets a tu email.',
      header: 'Seleccioná tus asientos',
    },
    'error-screen': {
      title: 'No pudimos completar tu compra',
      description:
        'Tuvimos un problema al comprar tus asientos. Revisá tu reserva antes de intentar nuevamente.',
      button: 'Volver a mi reserva',
    },
  },
};
