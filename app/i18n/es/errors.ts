import { supportWhatsApp } from '../../config/contacts';

export const errorsTexts = {
  errors: {
    'network-error': '',
    retry: 'Reintentar',
    ups: '¡Ups!',
    subtitle: 'Parece que no tenés conexión',
    restart: '',
    'error-invalid-card': (card: string | number) => `Error en la tarjeta ${card}`,
    'error-card-debt': '',
    'wrong-total-amount': '',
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
      title: '',
      subtitle: `Por favor contáctate al número de Whatsapp ${supportWhatsApp} para obtener más información`,
      description: '',
      'description-query-failed': '',
    },
    'no-content': {
      title: '¡Ups!',
      subtitle: '¡Lo sentimos!',
      description: 'Parece que no pudimos encontrar lo que buscabas.',
      'primary-button': 'Ir al inicio',
    },
    'server-purchase': {
      title: '',
      subtitle: '',
      description: '',
      'primary-button': '',
    },
    'no-results': {
      title: '¡Lo sentimos!',
      subtitle: 'No tenemos resultados para vos.',
      description: '',
      'button-text': 'Realizar otra búsqueda',
    },
    'error-catched': {
      title: '',
      subtitle: '',
      description: '',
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
