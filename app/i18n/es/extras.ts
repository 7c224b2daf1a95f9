/*
 * Provides the Spanish wording for what can be added to a flight: extra baggage, lounge access,
 * paying with miles and travel assistance. Almost everything is a fixed string; the miles line in
 * the purchase details is a function because it carries an amount. The assistance phone and e-mail
 * are not wording at all but values copied from settings as the module loads, placed here so that
 * they can be looked up like the texts around them.
 */
import { settings } from '@/config/settings';

/**
 * Lookups are case-sensitive, so ANCILLARIES, a label, and ancillaries, a group, are two separate
 * keys. The three exchange disclaimer parts carry no spaces at their edges, so whoever joins them
 * around the phone and e-mail must add the gaps: part 1, phone, part 2, e-mail, part 3.
 * 'special-luggage[0]' does end with a space and runs straight into 'special-luggage[1]'; both are
 * literal key names. 'purchase-details-miles' puts the label first, so 5000 gives "Millas 5000",
 * with no digit grouping.
 */
export const extrasTexts = {
  ANCILLARIES: 'Equipaje adicional',
  'SPECIAL-LUGGAGE': 'Equipaje especial',
  'VELLUN-LOUNGE': 'Salón Vellun (Ezeiza)',
  'HAND-LUGGAGE': 'Equipaje de mano',
  ancillaries: {
    banner: {
      title: '¡Mejorá la experiencia de tu vuelo!',
      'purchase-description': 'Sumá equipaje y servicios a tu compra.',
      'info-description': 'Podés elegir valijas adicionales, equipaje especial y acceso al salón VIP.',
    },
    'banner-new': {
      title: 'EQUIPAJE Y SERVICIOS ADICIONALES',
      description: 'Podés elegir valijas adicionales, equipaje especial y acceso al salón VIP.',
      'button-text': '+ Agregar',
    },
    'banner-assist-card': {
      title: 'Asistencia al viajero',
      description: 'Viajá tranquilo, con cobertura médica y de equipaje.',
      'button-text': 'Ver planes',
    },
    description: {
      additional: 'Valija(s) extra(s) hasta 23 kg.',
      'special-luggage[0]': 'Equipaje permitido: ',
      'special-luggage[1]':
        'instrumentos musicales, artículos deportivos y media (televisores, entre otros).',
      'vellun-lounge':
        'Nuestro Salón VIP te ofrece un servicio diferencial para hacer más placentera tu experiencia de viaje.',
      'hand-luggage': 'Equipaje de mano',
    },
    name: {
      'first-additional-luggage': 'Primer valija adicional',
      'second-additional-luggage': 'Segunda valija adicional',
      'third-additional-luggage': 'Tercer valija adicional',
      'sport-luggage': 'Equipamiento deportivo',
      'musical-luggage': 'Instrumento musical',
      'media-luggage': 'Media',
      'other-luggage': 'Otros',
      'vip-lounge': 'Acceso pasajero',
    },
    error: {
      'not-available': 'Lo sentimos, actualmente este servicio no está disponible.',
    },
  },
  'ancillaries-and-miles': {
    switch: 'Pagar en Millas',
    'not-enough': '¡Lo#sentimos!# Millas insuficientes para realizar la compra',
    'purchase-details-miles': (amount: string | number) => `Millas ${amount}`,
  },
  'assist-card': {
    'policy-text': 'Ver políticas',
    'final-price': 'Precio total final',
    'detail-link': 'Ver detalle de cobertura',
    'title-text': 'Viajá con Assist Card',
    'subtitle-text': 'Seleccioná el plan perfecto para tu viaje',
    passengers: 'Pasajeros',
    passenger: 'Pasajero',
    'coverage-details': 'Detalle de la cobertura',
    'error-message': 'No pudimos mostrar los planes de asistencia. Intentá nuevamente más tarde.',
    'phone-number': settings.assistancePhone,
    email: settings.assistanceEmail,
    'header-title': 'Asistencia al viajero',
    'error-screen': {
      title: 'Lo sentimos, ha ocurrido un error',
      description: 'Por favor, volvé a intentar.',
      button: 'Volver a intentar',
      'already-purchased-description': 'Esta reserva ya posee asistencia de viajes contratada.',
      'already-purchased-title': 'Tu servicio ya está contratado',
    },
    exchanges: {
      'assist-card-disclaimer-part-1': 'Si contrataste asistencia al viajero, informá tus nuevas fechas al',
      'assist-card-disclaimer-part-2': 'o por e-mail a',
      'assist-card-disclaimer-part-3': 'para conservar tu cobertura.',
      'seat-selection': {
        'disclaimer-part-1':
          'Si ya compraste un asiento, después del cambio pedí que te lo asignen de nuevo en nuestro call center.',
      },
    },
  },
};
