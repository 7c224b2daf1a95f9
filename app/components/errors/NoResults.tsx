import { type ParamListBase, type RouteProp, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { translate } from '@/i18n/translate';
import { Button } from '../Button';
import { navigationHeaderScreen } from '../navigation/headers';
import { useHardwareBack } from '../navigation/useHardwareBack';
import { theme } from '../theme';
import {
  ButtonBox,
  Content,
  Description,
  Heading,
  Headline,
  Picture,
  Texts,
  Wrapper,
} from './NoResults.styles';

export interface NoResultsParams {
  headerTitle?: string;
  title?: string;
  subtitle?: string;
  description?: string;
  /** The route that the button and every way back lead to. */
  fromScreen: string;
  hideButton?: boolean;
}

export function NoResults({ route }: { route: RouteProp<ParamListBase> }) {
  const { headerTitle, title, subtitle, description, fromScreen, hideButton } =
    route.params as NoResultsParams;
  const navigation = useNavigation();
  const goBack = () => navigation.navigate(fromScreen as never);

  useHardwareBack(goBack);
  useLayoutEffect(() => {
    navigation.setOptions({
      ...navigationHeaderScreen({
        title: headerTitle,
        font: theme.fonts.semiBold(),
        backgroundColor: theme.colors.blue,
        color: theme.colors.white,
        headerLeftOnPress: () => navigation.navigate(fromScreen as never),
      }),
      gestureEnabled: false,
    });
  }, [navigation, headerTitle, fromScreen]);

  return (
    <Wrapper>
      <Content>
        <Heading>
          <Texts>
            <Headline>{title}</Headline>
            <Headline>{subtitle}</Headline>
          </Texts>
          <Picture />
        </Heading>
        <Description>{description}</Description>
        {!hideButton && (
          <ButtonBox>
            <Button
              text={translate('errors.no-results.button-text')}
              fontSize={theme.sizeNumber(16)}
              onPress={goBack}
            />
          </ButtonBox>
        )}
      </Content>
    </Wrapper>
  );
}
