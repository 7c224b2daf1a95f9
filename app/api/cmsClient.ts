import axios from 'axios';
import { buildConfig } from '@/config/buildConfig';
import { timeLimit } from './timeLimit';

/** The content service: no token, no channel, and a failure there is no failure of the airline's API. */
export const cmsApi = axios.create({ baseURL: buildConfig.CMS_API_BASE_URL, timeout: timeLimit });
cmsApi.defaults.headers.get = { 'Cache-Control': 'no-cache' };

export const cmsEndpoints = {
  PROMOTIONS: '/api/home_page_container',
  PROHIBITED_ITEMS: '/api/prohibited_articles',
} as const;
