import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { useFeatures } from '@/components/FeatureFlags';
import { images } from '@/components/images';
import { text } from '@/components/theme';
import { formatDate } from '@/helpers/dates';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { tierOf } from '@/screens/loyalty/member/loyaltyTiers';
import { getAvailableMiles } from '@/store/postbooking/loyalty/login';
import {
  getLoyaltyMemberMilesExpirationDate,
  getLoyaltyMemberTierCode,
} from '@/store/postbooking/loyalty/member';
import { getAncillariesSummaryTotalMiles } from '@/store/shopping/ancillaries/generationSelectors';
import { getFlightSummaryTotalMiles } from '@/store/shopping/flightSummary/selectors';

/** How a fare in miles is paid, as the events of a purchase tell it. */
export const MILES_PAYMENT_OPTIONS = { MILES: 'MILES', MILES_AND_CURRENCY: 'MILES_AND_CURRENCY' } as const;

const Frame = styled.View`
  width: 100%;
  row-gap: 12px;
  padding: 15px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 10px;
`;

const Heading = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
`;

const Panel = styled.View`
  row-gap: 6px;
  padding: 12px 15px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

const Line = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 10px;
`;

const Words = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Amount = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
`;

const TierCard = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 28px;
  height: 18px;
`;

const Sign = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 28px;
  height: 28px;
`;

const Redeemed = styled(Panel)`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
`;

const Texts = styled.View`
  flex-shrink: 1;
`;

const Miles = styled.Text`
  ${text('bold', 's18', 'blue')}
`;

/** The miles that a purchase takes. */
export const RedeemMilesCard = ({ redeemMiles }: { redeemMiles?: number | null }) => (
  <Redeemed testID="redeem-miles-card">
    <Sign source={images.arrows_miles} />
    <Texts testID="detail-wrapper">
      <Words testID="reedem-text">{translate('exchange-detail.redeem')}</Words>
      <Miles testID="redeem-miles">
        {redeemMiles ? `${numberWithDot(redeemMiles)} ` : ''}
        <Words testID="reedem-miles">{translate('exchange-detail.miles')}</Words>
      </Miles>
    </Texts>
  </Redeemed>
);

/** What the member has, and what of it this purchase takes. */
export function ExchangeDetail() {
  const { login_comarch: isComarch } = useFeatures();
  const tier = tierOf(useSelector(getLoyaltyMemberTierCode));
  const miles = useSelector(getAvailableMiles(isComarch));
  const expiration = useSelector(getLoyaltyMemberMilesExpirationDate);
  const ofFlight = useSelector(getFlightSummaryTotalMiles);
  const withExtras = useSelector(getAncillariesSummaryTotalMiles);
  return (
    <Frame>
      <Row>
        <TierCard source={tier.image} accessibilityLabel={tier.name} testID="card-image-test" />
        <Heading testID="your-miles-test">{translate('exchange-detail.your-miles')}</Heading>
      </Row>
      <Panel>
        <Line>
          <Words>{translate('exchange-detail.total-miles')}</Words>
          <Amount testID="miles-test">{miles && numberWithDot(miles)}</Amount>
        </Line>
        {!isComarch && (
          <Line>
            <Words>{translate('exchange-detail.expiration')}</Words>
            <Amount testID="expiration-test">{formatDate(expiration, 'DD/MM/YYYY')}</Amount>
          </Line>
        )}
      </Panel>
      <Row>
        <TierCard source={images.redeem_miles} />
        <Heading testID="redeem-miles-test">{translate('exchange-detail.redeem-miles')}</Heading>
      </Row>
      <RedeemMilesCard redeemMiles={withExtras || ofFlight} />
    </Frame>
  );
}
