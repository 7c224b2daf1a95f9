import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Fragment, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate, translateCode } from '@/i18n/translate';
import { getFilters } from '@/store/shopping/searchFilters';
import * as searchResults from '@/store/shopping/searchResults';
import { getSortingOptions } from '@/store/shopping/searchResults';
import type { AppDispatch, RootState } from '@/store/types';
import type { SearchRoutes } from '../routes';
import { choose, getSortingSections, type Section, searchInOrder } from './sorting';

const { colors } = theme;

const Content = styled.ScrollView.attrs({ contentContainerStyle: { padding: 16 } })`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 8px 0 12px;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's18', 'blue')}
  margin-left: 8px;
`;

const Options = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  row-gap: 12px;
  margin-bottom: 24px;
`;

const Option = styled.View`
  width: 48%;
  min-height: 50px;
`;

const Footer = styled.View`
  align-items: center;
  padding: 10px;
  border-top-width: 1px;
  border-color: ${({ theme }) => theme.colors.mercury};
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

const FooterButton = styled.View`
  width: 50%;
`;

const SortingTitle = ({ section }: { section: Section }) => (
  <TitleRow>
    <Icon name={IconNames.FormatList} />
    <Title>{translate(`shopping.sorting.title.${section}`)}</Title>
  </TitleRow>
);

interface SectionProps {
  section: Section;
  /** The code that the section holds. */
  active?: string;
  onButtonPress: (section: Section, code: string) => void;
}

/** The airline's own ways to sort, as buttons. */
function SortingSection({ section, active, onButtonPress }: SectionProps) {
  const options = useSelector(getSortingOptions);
  return (
    <Options>
      {options.map(({ label, code }) => (
        <Option key={code}>
          <Button
            text={translateCode(label)}
            fontSize={theme.sizeNumber(13)}
            padding="14px 4px"
            primary={active === code}
            accessibilityState={{ selected: active === code }}
            onPress={() => onButtonPress(section, code)}
          />
        </Option>
      ))}
    </Options>
  );
}

const SortingFooter = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <Footer>
    <FooterButton>
      <Button primary text={translate('COMMON_apply')} onPress={onButtonPress} />
    </FooterButton>
  </Footer>
);

/** In which order the results come; of a round trip, each way has its own. */
export function SortingScreen({ navigation }: NativeStackScreenProps<SearchRoutes, 'Sorting'>) {
  const dispatch = useDispatch<AppDispatch>();
  const sections = getSortingSections(useSelector(searchResults.getSearchMetadataFlightType));
  const stored = useSelector((state: RootState) => getFilters(state).sorting);
  const [values, setValues] = useState(stored);
  const hasChanged = values !== stored;

  useHeader(translate('shopping.sorting.header'));

  const apply = () => {
    if (values) dispatch(searchInOrder(values));
    navigation.goBack();
  };

  return (
    <Screen bottom color={hasChanged ? colors.alabaster : colors.white}>
      <Content>
        {sections.map((section) => (
          <Fragment key={section}>
            <SortingTitle section={section} />
            <SortingSection
              section={section}
              active={values?.[section]}
              onButtonPress={(section, code) => setValues(choose(values, section, code))}
            />
          </Fragment>
        ))}
      </Content>
      {hasChanged && <SortingFooter onButtonPress={apply} />}
    </Screen>
  );
}
