import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { Icon } from '@/components/Icon';
import { useHeader } from '@/components/navigation/useHeader';
import { openUrl } from '@/components/openUrl';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import type { UsefulInfoRoutes } from '../routes';
import { usefulInfo } from './usefulInfo';

const { colors } = theme;

const List = styled.View`
  padding: 12px 16px;
`;

const Row = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  flex-direction: row;
  align-items: center;
  min-height: 64px;
`;

const Label = styled.Text`
  ${text('regular', 's16', 'gray')}
  flex: 1;
  margin: 0 16px;
`;

export function UsefulInfoListScreen({
  navigation,
}: NativeStackScreenProps<UsefulInfoRoutes, 'UsefulInfoList'>) {
  const rootNavigation = useNavigation();
  useHeader(translate('screenNames.useful-info'), {
    blue: true,
    onBack: () => rootNavigation.navigate('Home'),
  });

  const onItemPress = ({ content, url, title }: (typeof usefulInfo)[number]) => {
    if (content) navigation.navigate('LandingContainer', { content, title });
    else if (url) openUrl(url).catch(noop);
  };

  return (
    <Screen bottom color={colors.white}>
      <ScrollView>
        <List>
          {usefulInfo.map((entry, index) => (
            <Fragment key={entry.title}>
              {index > 0 && <DottedLine color={colors.alto} />}
              <Row onPress={() => onItemPress(entry)}>
                <Icon name={entry.iconName} size={24} color={colors.astral} />
                <Label>{entry.title}</Label>
                <Icon name={IconNames.ChevronRight} size={24} color={colors.astral} />
              </Row>
            </Fragment>
          ))}
        </List>
      </ScrollView>
    </Screen>
  );
}
