import type { ContentDescriptor } from '@/config/cmsContents';

export type UsefulInfoRoutes = {
  UsefulInfoList: undefined;
  LandingContainer: { content: ContentDescriptor; title: string };
  ServerError: undefined;
};
