import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { BreakdownList } from '@/components/BreakdownList';
import { DottedLine } from '@/components/DottedLine';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { currencyTitles, currencyTypes, isMiles } from '@/config/currencies';
import { inPesos } from '@/helpers/formattedAmount';
import { numberWithDot } from '@/helpers/numbers';
import { capitalize } from '@/helpers/texts';
import { translate } from '@/i18n/translate';
import { amountIn } from '@/store/shopping/flightSummary/amounts';
import { getProductBreakdown, getSummaryMetadataCurrency } from '@/store/shopping/flightSummary/selectors';
import type { RootState } from '@/store/types';
import { FareBreakdown } from './FareBreakdown';

const Content = styled.View`
  padding: 20px 15px;
`;

/** The whole price of a fare in miles, in two lines; nothing when a part of it isn't known. */
function getMilesTotal(state: RootState): string | null {
  const total = getProductBreakdown(state)?.total;
  const miles = amountIn(total, currencyTypes.FFCURRENCY);
  const pesos = amountIn(total, currencyTypes.ARS);
  if (!isMiles(getSummaryMetadataCurrency(state)) || miles === undefined || pesos === undefined) return null;
  return `${numberWithDot(miles)}  ${capitalize(currencyTitles.MILES)}\n+ ${inPesos(pesos)}`;
}

export function FareBreakdownScreen() {
  const _navigation = useNavigation();
  useHeader(translate('flight-summary.fare-breakdown'));
  const milesTotal = useSelector(getMilesTotal);

  return (
    <Screen bottom color={theme.colors.white}>
      <ScrollView>
        <Content>
          {milesTotal && (
            <>
              <BreakdownList
                details={[{ title: translate('checkout.final-total-price'), price: milesTotal, entries: [] }]}
              />
              <DottedLine withVerticalMargin />
            </>
          )}
          <FareBreakdown />
        </Content>
      </ScrollView>
    </Screen>
  );
}
