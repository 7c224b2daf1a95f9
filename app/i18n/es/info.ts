/**
 * Gives the Spanish wording for flight status, its number validation, the travel information
 * topics and the contact centre; these are labels only, and choosing the status that applies is
 * left to the caller.
 */
export const infoTexts = {
  status: {
    'header-title': 'Estado de vuelos',
    message: 'Buscá tu vuelo por número o por ruta.',
    cancelled: 'Cancelado',
    arrived: 'Aterrizó',
    'on-time': 'En horario',
    delay: 'Demorado',
    departed: 'Despegó',
    rescheduled: 'Reprogramado',
    // Expects a duration already formatted as text, since it only adds the label: "2h 15m" becomes
    // "Duración: 2h 15m". A raw number of minutes is rejected by the parameter type.
    duration: (duration: string) => `Duración: ${duration}`,
    'show-detail': 'Ver detalle',
    'see-status': 'Consultá el estado de tu vuelo',
  },
  validation: {
    'flight-number-numeric': 'El número de vuelo debe contener sólo números.',
  },
  usefulInformation: {
    promotions: 'La mejor financiación',
    luggage: 'Equipaje',
    minors: 'Menores',
    pets: 'Mascotas',
    pregnant: 'Embarazadas',
    'travelers-tips': 'Consejos de viajeros',
    migration: 'Migraciones',
  },
  contactCenter: {
    header: 'Comunicate con nosotros',
    contacts: {
      call: 'Llamar',
      whatsapp: 'Escribir por Whatsapp',
      facebook: 'Contactate a través de Facebook',
      airports: 'Sucursales y aeropuertos',
      'attention-channels': 'Ir a la web para más información',
    },
    subscribe: {
      title: 'Suscribite para recibir nuestras promociones',
      button: 'Suscribirme',
    },
  },
};
