import { settings } from './settings';

/** The article that a link's campaign is counted under (its `artid`). */
export const campaignArticle = (number: number): string => `${settings.campaignArticlePrefix}${number}`;
