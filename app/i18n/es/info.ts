export const infoTexts = {
  status: {
    'header-title': '',
    message: '',
    cancelled: 'Cancelado',
    arrived: 'Aterrizó',
    'on-time': 'En horario',
    delay: 'Demorado',
    departed: 'Despegó',
    rescheduled: 'Reprogramado',
    duration: (duration: string) => `Duración: ${duration}`,
    'show-detail': '',
  },
  validation: {
    'flight-number-numeric': '',
  },
  usefulInformation: {
    promotions: 'La mejor financiación',
    luggage: 'Equipaje',
    minors: 'Menores',
    pets: 'Mascotas',
    pregnant: '',
    'travelers-tips': 'Consejos de viajeros',
    migration: '',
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
