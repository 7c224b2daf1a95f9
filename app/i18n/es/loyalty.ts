/*
 * Carries the Spanish wording for the miles account: signing in, the one-time code, password
 * recovery, locked or unverified accounts and the balance. Modals that depend on a registered
 * e-mail have separate texts for accounts without one, which send the user to WhatsApp instead.
 * Functions fill in values known at run time, such as a member number or waiting time, while the
 * support number and sender address come from settings at load time and stay fixed afterwards.
 */
import { settings } from '@/config/settings';

/**
 * Contact sentences are split so that the WhatsApp word can be shown as its own element, and the
 * spacing differs by group. In 'missing-email-modal' the space sits in front of " WhatsApp",
 * whereas 'security-modal' and 'verification-modal' have none between part 1 and that word, so the
 * joining code must supply it. The member number hint asks for 8 digits with a leading 0 for
 * shorter numbers, as in 1234567 entered as 01234567; the text only instructs, and no padding is
 * done here.
 */
export const loyaltyTexts = {
  'maintenance-modal-title': 'Lo sentimos, el sitio está en mantenimiento',
  loyvex: {
    login: 'Ingresar',
    description: 'Ingresá para ver y canjear tus millas.',
    'button-text': 'Iniciar sesión',
    'link-password': 'Olvidé mi clave',
    'link-user': 'Olvidé mi número de socio',
    'button-login-modal': 'Ingresar',
    'text-login-modal': 'Ingresá tus datos para canjear tus millas',
  },
  loyalty: {
    'copy-membership-code': 'Copiar el número de socio',
    'membership-code': (number: string | number) => `Nº de socio ${number}`,
    'download-digital-card': 'Descargar tu tarjeta digital',
    'exchange-miles': 'Canjear millas',
    'my-account': 'Mi cuenta Loyvex',
    miles: 'millas',
    'expiration-date': (date: string) => `Vencen el ${date}`,
    tier: {
      classic: 'CLASSIC',
      gold: 'GOLD',
      platinum: 'PLATINUM',
      diamond: 'DIAMOND',
    },
    logout: {
      button: 'Cerrar sesión',
      modal: {
        title: 'Cerrar sesión',
        message: '¿Querés cerrar tu sesión?',
        accept: 'Sí, cerrar',
        cancel: 'No',
      },
    },
    maintenance: {
      title: 'Lo sentimos,\nel sitio está en mantenimiento',
    },
  },
  'my-miles': {
    registration: '¿Todavía no sos socio?',
    'new-account': 'Creá tu cuenta',
  },
  'security-modal': {
    'password-reset': {
      title: 'Nueva clave',
      'title-comarch': 'Atención',
      message: 'Para cuidar tu cuenta, creá una clave nueva en nuestra web.',
      'message-commarch':
        'Para cuidar tu cuenta, te vamos a enviar un e-mail para que crees una clave nueva.',
      'button-text': 'Cambiar mi clave',
      'button-text-commarch': 'Entendido',
      'without-email': {
        title: 'Atención',
        'email-message': 'Necesitás una clave nueva y tu cuenta no tiene un e-mail registrado.',
        'contact-message-part-1': 'Escribinos por',
        'contact-message-part-2': ' y te ayudamos a crearla.',
        'whatsapp-text': 'WhatsApp',
      },
    },
    'account-locked': {
      title: 'Se ha bloqueado tu cuenta',
      // Meant to receive the output of one of the three functions below, which end with the full
      // stop that this sentence lacks. For example, hours(2) returns "2 horas." and passing that
      // in ends the message with "podrás volver a intentarlo en 2 horas."; a bare "2 horas" would
      // leave it unpunctuated.
      message: (time: string) =>
        `Alcanzaste el número máximo de intentos fallidos. Por cuestiones de seguridad, podrás volver a intentarlo en ${time}`,
      'button-text': 'Entendido',
      // For a wait expressed in whole hours. The value is inserted without rounding or conversion,
      // so the caller splits the remaining time first and chooses between this, minutes and
      // 'hours-minutes'.
      hours: (hours: string | number) => `${hours} horas.`,
      // For a wait with no hours part: 45 gives "45 minutos.". When both parts matter,
      // 'hours-minutes' with (2, 30) gives "2 horas y 30 minutos."
      minutes: (minutes: string | number) => `${minutes} minutos.`,
      'hours-minutes': (hours: string | number, minutes: string | number) =>
        `${hours} horas y ${minutes} minutos.`,
    },
  },
  'verification-modal': {
    title: 'Verificá tu cuenta Loyvex',
    'email-message': 'Te enviamos un enlace de verificación a este e-mail:',
    'contact-message-part-1': 'Si ya no usás ese e-mail, escribinos por',
    'contact-message-part-2': ' y te ayudamos a cambiarlo.',
    accept: 'Entendido',
    'resend-button': 'Reenviar email',
    'whatsapp-text': 'WhatsApp',
    'without-email': {
      title: 'Necesitamos verificar tu cuenta Loyvex',
      'email-message': 'Tu cuenta no tiene un e-mail registrado.',
      'contact-message-part-1': 'Escribinos por',
      'contact-message-part-2': ' y te ayudamos a verificarla.',
      'whatsapp-text': 'WhatsApp',
      accept: 'Entendido',
    },
  },
  'recover-password': {
    header: 'Olvidé mi clave',
    'temporary-key':
      'Para recibir una clave temporal en el e-mail donde te llega tu resumen de millas, ingresá tu número de socio. Si no tenés un e-mail registrado, usá la opción ',
    'entry-link': 'Primer ingreso',
    'email-not-valid': 'Ya no uso ese e-mail o lo olvidé',
    'number-information-text':
      'Ingresá sólo los últimos 8 dígitos. Si tu número tiene 7, agregá un 0 adelante.',
    'law-text': 'Ley de Protección de los Datos Personales ',
  },
  'send-email': {
    header: 'Olvidé mi clave',
    title: 'Recibimos tu pedido',
    'text-email-sent': (email: string) =>
      `Se ha enviado un e-mail a\n${email} con un código para que modifiques tu clave.`,
    email: settings.loyaltyEmail,
    'email-verification-text': (address: string) =>
      `Verificá que el e-mail ${address} se encuentre como seguro.\nNo escribas a este correo ya que no recibirás respuesta. `,
    'button-text': 'Volver al inicio',
  },
  'new-password': {
    header: 'Nueva clave',
    form: {
      code: 'Código',
      password: 'Nueva clave',
      confirm: 'Repetí tu nueva clave',
      accept: 'Aceptar',
      'code-required': 'No olvides indicar el código que te enviamos.',
      required: 'No olvides indicar tu nueva clave.',
      'confirm-required': 'No olvides repetir tu nueva clave.',
      'passwords-match': 'Verificá que las dos claves sean iguales.',
      'password-pattern': 'Usá sólo letras sin acentos y números.',
    },
  },
  'success-password': {
    header: 'Nueva clave',
    title: '¡Creaste tu nueva clave!',
    message: 'Ya podés ingresar a tu cuenta Loyvex con ella.',
    button: 'Volver al inicio',
  },
  'authentication-modal': {
    title: 'Verificá el ingreso de sesión',
    message: 'Para proteger tu cuenta, te enviamos un código de ingreso al siguiente correo: ',
    button: 'Continuar',
    'information-part-1': 'Si olvidaste tu e-mail, comunicate con nosotros por ',
    'information-part-2': ` (${settings.supportWhatsApp}) de lunes a viernes de 9 a 18 hs.`,
    'invalid-code-error': 'El código no es correcto. Ingresalo nuevamente.',
    // Labels one position of the sign-in code. The place is printed as received, so it counts from
    // 1: (1, 6) gives "Dígito 1 de 6", and a zero-based index needs 1 added first.
    digit: (place: number, length: number) => `Dígito ${place} de ${length}`,
  },
  'expiration-modal-otp': {
    title: 'El código venció',
    message: 'Generá uno nuevo para continuar.',
    button: 'Entendido',
  },
  'missing-email-modal': {
    title: 'Atención',
    'message-part-1':
      'Para proteger tu cuenta necesitamos enviarte un código, pero no tenés un e-mail registrado. Comunicate con nosotros por',
    'message-part-2': ` (${settings.supportWhatsApp}) para agregarlo.`,
    button: 'Entendido',
    'whatsapp-text': ' WhatsApp',
  },
  'blocked-account': {
    message:
      'Tu usuario se encuentra bloqueado. Deberás contactarte por Call Center para solucionar el inconveniente.',
  },
};
