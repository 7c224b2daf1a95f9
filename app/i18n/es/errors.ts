/*
 * Supplies the Spanish wording for failures, mostly as one group per situation with a title,
 * subtitle, description and button label. The support contacts in the flight-status group are
 * filled in once, when the module loads, so a later change to settings does not reach these
 * strings. Only the invalid-card entry is a function, because the card it names is known at run
 * time.
 */
import { settings } from '@/config/settings';

/**
 * The groups do not share one shape, so code that shows them generically must cope with absent
 * fields: 'no-results' names its button 'button-text' where others use 'primary-button',
 * 'error-catched' has no button label, and 'error-passenger' has only a description. After a
 * failed purchase the text asks the user to check their e-mail before trying again, and the button
 * goes to the start instead of offering a retry. 'error-invalid-card' inserts its argument as
 * given: 2 yields "Error en la tarjeta 2".
 */
export const errorsTexts = {
  errors: {
    'network-error': 'No pudimos conectarnos. Revisá tu conexión e intentá nuevamente.',
    retry: 'Reintentar',
    ups: '¡Ups!',
    subtitle: 'Parece que no tenés conexión',
    restart: 'Reiniciar',
    'error-invalid-card': (card: string | number) => `Error en la tarjeta ${card}`,
    'error-card-debt':
      'No pudimos emitir tu ticket por un problema con la tarjeta. Llamá a nuestro call center para completar la emisión.',
    'wrong-total-amount': 'El total de la compra cambió. Revisalo e intentá nuevamente.',
    server: {
      title: '¡Ups!',
      subtitle: '¡Lo sentimos!',
      description: 'No pudimos procesar tu pedido.',
      'primary-button': 'Reintentar',
    },
    'session-expired': {
      title: '¡Ups!',
      subtitle: 'Tu sesión ha expirado.',
      description: 'Por favor realice una nueva búsqueda.',
      'primary-button': 'Reintentar',
    },
    'flight-status': {
      title: '¡Lo sentimos!',
      subtitle: `Por favor contáctate al número de Whatsapp ${settings.supportWhatsApp} para obtener más información`,
      description: 'No pudimos consultar el estado de este vuelo. Intentá nuevamente más tarde.',
      'description-query-failed': `La información de este vuelo no está disponible en este momento. Intentá más tarde o llamanos al ${settings.supportPhone}.\n\n`,
    },
    'no-content': {
      title: '¡Ups!',
      subtitle: '¡Lo sentimos!',
      description: 'Parece que no pudimos encontrar lo que buscabas.',
      'primary-button': 'Ir al inicio',
    },
    'server-purchase': {
      title: '¡Ups!',
      subtitle: '¡Lo sentimos!',
      description: 'No pudimos confirmar tu compra. Revisá tu e-mail antes de intentar nuevamente.',
      'primary-button': 'Ir al inicio',
    },
    'no-results': {
      title: '¡Lo sentimos!',
      subtitle: 'No tenemos resultados para vos.',
      description: 'No encontramos vuelos con los datos ingresados. Intentá nuevamente con otros.',
      'button-text': 'Realizar otra búsqueda',
    },
    'error-catched': {
      title: '¡Ups!',
      subtitle: '¡Lo sentimos!',
      description: 'Ocurrió un error inesperado. Reiniciá la aplicación para continuar.',
    },
    'error-passenger': {
      description: 'Hay campos inválidos en los datos de pasajeros.',
    },
    'error-passenger-meals': {
      description:
        'No es posible seleccionar servicios especiales en este momento porque faltan menos de 48hs para alguno de los vuelos.',
    },
    'error-update-app': {
      title: '¡Ups!',
      subtitle: '¡Lo sentimos!',
      description: 'Tu aplicación no está actualizada.',
      'primary-button': 'Actualizar',
    },
    'error-tax-payer-number': {
      description: 'El número de situación fiscal es inválido.',
    },
  },
};
