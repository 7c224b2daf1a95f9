/** The dialogs around the boarding passes. */
export const ModalTypes = {
  SendEmail: 'sendEmail',
  Download: 'download',
  ConfirmEmailSent: 'confirmEmailSent',
  ConfirmDownloaded: 'confirmDownloaded',
} as const;

export type ModalType = (typeof ModalTypes)[keyof typeof ModalTypes];
