import { settings } from './settings';

/** The first word of an address that leads into the app. */
export const HOST = { MP_SUCCESS: 'success', APPLINK: 'applink' } as const;

/** What an app link leads to. */
export const ROUTE = { EXCHANGES: 'autogestion-de-cambios', CHECK_IN: 'checkin' } as const;

export const DEEP_LINK_SCHEME = 'quellino://';
export const WEB_SCHEME = `${settings.webSite.replace(/^https?:\/\//, '')}/`;

/** Where MercadoPago sends the traveller back to. */
export const ReturnMercadoPagoURL = { SUCCESS: 'quellino://success', FAILURE: '' } as const;

/** What stands between "://" and the query. */
export const getHost = (url: string): string | undefined => url.split('://')[1]?.split('?')[0];
