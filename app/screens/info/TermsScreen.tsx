import { type ParamListBase, type RouteProp, useNavigation } from '@react-navigation/native';
import { useHeader } from '@/components/navigation/useHeader';
import type { ContentDescriptor } from '@/config/cmsContents';
import { translate } from '@/i18n/translate';
import { CmsContentScreen } from './content/CmsContentScreen';
import { getTerms } from './content/contentPage';

export interface TermsParams {
  /** One of the terms in `cmsContents`. */
  content: ContentDescriptor;
}

export function TermsScreen({ route }: { route: RouteProp<ParamListBase> }) {
  const { content } = route.params as TermsParams;
  const navigation = useNavigation();

  useHeader(translate('screenNames.terms-and-conditions'), { blue: true });

  return <CmsContentScreen content={content} rawDataParser={getTerms} onFetchError={navigation.goBack} />;
}
