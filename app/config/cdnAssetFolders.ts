/** Where the content network keeps its pictures: `<base address>/<folder>/<file>`. */
export const cdnAssetFolders = {
  /** By the logo's name. */
  PAYMENT_METHODS_ASSETS: 'media/paymentmethods',
  /** By the carrier's code, as "QY.png". */
  AIRLINES_ASSETS: 'media/airlines',
} as const;
