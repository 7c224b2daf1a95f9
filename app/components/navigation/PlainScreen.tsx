import { type ParamListBase, type RouteProp, useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { type TextKey, translate } from '@/i18n/translate';
import { Button } from '../Button';
import { Screen } from '../Screen';
import { text, theme } from '../theme';

const Content = styled.View`
  flex: 1;
  justify-content: center;
  padding: 0 30px;
`;

const Heading = styled.Text`
  ${text('semiBold', 's24', 'blue')}
  text-align: center;
  margin-bottom: 30px;
`;

/** Holds the place of a feature that is not in the app yet, with a way back home. */
export function PlainScreen({ title }: { title: string }) {
  const navigation = useNavigation();
  return (
    <Screen color={theme.colors.white} top bottom>
      <Content>
        <Heading accessibilityRole="header">{title}</Heading>
        <Button
          text={translate('bottom-tabs-navigation.home')}
          onPress={() =>
            navigation.navigate('HomeTab', { screen: 'DrawerNavigator', params: { screen: 'Home' } })
          }
        />
      </Content>
    </Screen>
  );
}

const titles: Record<string, TextKey> = {
  Passengers: 'screenNames.passenger',
  Ancillaries: 'screenNames.ancillaries',
  Payments: 'label.buy',
  Purchase: 'screenNames.purchase-details',
};

/** The same for a route of a stack. */
export const PlainRoute = ({ route }: { route: RouteProp<ParamListBase> }) => (
  <PlainScreen title={translate(titles[route.name] ?? 'label.search-your-flight')} />
);
