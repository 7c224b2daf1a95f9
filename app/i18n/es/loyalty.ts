import { loyaltySenderEmail } from '../../config/contacts';

export const loyaltyTexts = {
  'maintenance-modal-title': '',
  loyvex: {
    login: '',
    description: '',
    'button-text': '',
    'link-password': '',
    'link-user': '',
    'button-login-modal': '',
    'text-login-modal': '',
  },
  loyalty: {
    'membership-code': (number: string | number) => `Nº de socio ${number}`,
    'download-digital-card': '',
    'exchange-miles': '',
    'my-account': '',
    miles: '',
    'expiration-date': (date: string) => `Vencen el ${date}`,
    tier: {
      classic: '',
      gold: '',
      platinum: '',
      diamond: '',
    },
    logout: {
      button: '',
      modal: {
        title: '',
        message: '',
        accept: '',
        cancel: '',
      },
    },
    maintenance: {
      title: '',
    },
  },
  'my-miles': {
    registration: '',
    'new-account': '',
  },
  'security-modal': {
    'password-reset': {
      title: '',
      'title-comarch': '',
      message: '',
      'message-commarch': '',
      'button-text': '',
      'button-text-commarch': '',
      'without-email': {
        title: '',
        'email-message': '',
        'contact-message-part-1': '',
        'contact-message-part-2': '',
        'whatsapp-text': '',
      },
    },
    'account-locked': {
      title: 'Se ha bloqueado tu cuenta',
      message: (time: string) =>
        `Alcanzaste el número máximo de intentos fallidos. Por cuestiones de seguridad, podrás volver a intentarlo en ${time}`,
      'button-text': 'Entendido',
      hours: (hours: string | number) => `${hours} horas.`,
      minutes: (minutes: string | number) => `${minutes} minutos.`,
      'hours-minutes': (hours: string | number, minutes: string | number) =>
        `${hours} horas y ${minutes} minutos.`,
    },
  },
  'verification-modal': {
    title: 'Verificá tu cuenta Loyvex',
    'email-message': '',
    'contact-message-part-1': '',
    'contact-message-part-2': '',
    accept: 'Entendido',
    'resend-button': 'Reenviar email',
    'whatsapp-text': '',
    'without-email': {
      title: 'Necesitamos verificar tu cuenta Loyvex',
      'email-message': '',
      'contact-message-part-1': '',
      'contact-message-part-2': '',
      'whatsapp-text': '',
      accept: '',
    },
  },
  'recover-password': {
    header: '',
    'temporary-key': '',
    'entry-link': '',
    'email-not-valid': '',
    'number-information-text': '',
    'law-text': '',
  },
  'send-email': {
    header: '',
    title: '',
    'text-email-sent': (email: string) =>
      `Se ha enviado un e-mail a\n${email} con un código para que modifiques tu clave.`,
    email: `${loyaltySenderEmail}`,
    'email-verification-text': (address: string) =>
      `Verificá que el e-mail ${address} se encuentre como seguro.\nNo escribas a este correo ya que no recibirás respuesta. `,
    'button-text': '',
  },
  'new-password': {
    header: '',
    form: {
      code: '',
      password: '',
      confirm: '',
      accept: '',
      'code-required': '',
      required: '',
      'confirm-required': '',
      'passwords-match': '',
      'password-pattern': '',
    },
  },
  'success-password': {
    header: '',
    title: '',
    message: '',
    button: '',
  },
  'authentication-modal': {
    title: 'Verificá el ingreso de sesión',
    message: 'Para proteger tu cuenta, te enviamos un código de ingreso al siguiente correo: ',
    button: '',
    'information-part-1': '',
    'information-part-2': '',
    'invalid-code-error': '',
  },
  'expiration-modal-otp': {
    title: '',
    message: '',
    button: '',
  },
  'missing-email-modal': {
    title: 'Atención',
    'message-part-1': '',
    'message-part-2': '',
    button: 'Entendido',
    'whatsapp-text': ' WhatsApp',
  },
  'blocked-account': {
    message:
      'Tu usuario se encuentra bloqueado. Deberás contactarte por Call Center para solucionar el inconveniente.',
  },
};
