import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { FareConditions } from '@/components/FareConditions';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { RichText } from '@/screens/info/content/RichText';
import { getBrandsNamesByCode } from '@/store/shopping/catalogs/brands';
import { getFareRulesDescription } from '@/store/shopping/flightSummary/selectors';
import type { FareConditionsParams } from '../routes';

const Content = styled.View`
  padding: 15px;
`;

const Heading = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's14', 'doveGray')}
  margin: 25px 0 10px;
`;

/** What a fare includes, with the rules of the chosen flights. */
export function FareConditionsScreen({ route }: { route: { params: FareConditionsParams } }) {
  const { brandId, fareConditions } = route.params;
  const title = useSelector(getBrandsNamesByCode)[brandId];
  const description = useSelector(getFareRulesDescription);

  useHeader(title);

  return (
    <Screen bottom color={theme.colors.white}>
      <ScrollView>
        <Content>
          <FareConditions fareConditions={fareConditions} />
          {typeof description === 'string' && description && (
            <>
              <Heading>{translate('shopping.fare-conditions')}</Heading>
              <RichText text={description} scrollEnabled={false} />
            </>
          )}
        </Content>
      </ScrollView>
    </Screen>
  );
}
