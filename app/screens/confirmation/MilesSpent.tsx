import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { text } from '@/components/theme';
import { currencyTitles } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { tierOf } from '@/screens/loyalty/member/loyaltyTiers';
import { getLoyaltyMemberTierCode } from '@/store/postbooking/loyalty/member';
import { PurchaseCard } from './PurchaseCard';

const MainContainer = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 15px;
`;

const CardImage = styled.Image.attrs({ resizeMode: 'contain' })`
  width: 62px;
  height: 40px;
`;

const DetailsWrapper = styled.View`
  flex: 1;
`;

const Amount = styled.Text`
  ${text('semiBold', 's18', 'doveGray')}
`;

const CurrencyLabel = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

/** What the trip took from the member's account, beside the member's card. */
export const MilesSpent = ({ miles }: { miles?: number | null }) => (
  <PurchaseCard title={translate('purchase-confirmation.miles-spent')} headerIcon={IconNames.CreditCard}>
    <MainContainer>
      <CardImage source={tierOf(useSelector(getLoyaltyMemberTierCode)).image} testID="card-image-test" />
      <DetailsWrapper>
        <Amount testID="miles-test">{numberWithDot(miles)}</Amount>
        <CurrencyLabel>{currencyTitles.MILES}</CurrencyLabel>
      </DetailsWrapper>
    </MainContainer>
  </PurchaseCard>
);
