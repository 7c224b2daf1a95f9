import { type ParamListBase, type RouteProp, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { navigationHeaderScreen } from '@/components/headers';
import { theme } from '@/components/theme';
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

  useLayoutEffect(() => {
    navigation.setOptions(
      navigationHeaderScreen({
        title: translate('screenNames.terms-and-conditions'),
        font: theme.fonts.semiBold(),
        backgroundColor: theme.colors.blue,
        color: theme.colors.white,
        headerLeftOnPress: navigation.goBack,
      }),
    );
  }, [navigation]);

  return <CmsContentScreen content={content} rawDataParser={getTerms} onFetchError={navigation.goBack} />;
}
