import { campaignArticle } from '@/config/campaigns';

const campaign = { utm_source: 'App', utm_medium: 'App boton', utm_campaign: 'Nro de clave Loyvex' };

/** How the programme's web site counts who comes from which button. */
export const DOWNLOAD_CARD_PARAMS = { ...campaign, artid: campaignArticle(850) };
export const ACCESS_ACCOUNT_PARAMS = { ...campaign, artid: campaignArticle(851) };
