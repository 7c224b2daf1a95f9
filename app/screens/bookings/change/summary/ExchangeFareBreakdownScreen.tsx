import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { BreakdownList } from '@/components/BreakdownList';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getExchangesDetails } from '@/store/shopping/flightSummary/exchangeDetails';

const Content = styled.View`
  padding: 20px 15px;
`;

/** What a flight change costs, part by part. */
export function ExchangeFareBreakdownScreen() {
  useHeader(translate('flight-summary.fare-breakdown'));
  return (
    <Screen bottom color={theme.colors.white}>
      <ScrollView>
        <Content>
          <BreakdownList details={useSelector(getExchangesDetails)} />
        </Content>
      </ScrollView>
    </Screen>
  );
}
