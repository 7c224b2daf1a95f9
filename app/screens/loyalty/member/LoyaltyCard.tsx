import { useFeatures } from '@/components/FeatureFlags';
import { Icon } from '@/components/Icon';
import { IconNames } from '@/config/icons';
import { formatDate } from '@/helpers/dates';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import {
  Body,
  Category,
  Expiration,
  Header,
  IconWrapper,
  Miles,
  MilesLabel,
  Name,
  Wrapper,
} from './LoyaltyCard.styles';
import { tierOf } from './loyaltyTiers';

interface Props {
  tierCode?: string | null;
  userName: string;
  /** A number, or a text of digits. */
  miles?: number | string | null;
  expirationDate?: string | null;
}

export function LoyaltyCard({ tierCode, userName, miles, expirationDate }: Props) {
  const { login_comarch: isComarch } = useFeatures();
  const { name, color } = tierOf(tierCode);
  const amount = numberWithDot(miles);
  const expires = !isComarch && Number(miles) > 0 && expirationDate;
  return (
    <Wrapper $color={color} testID="loyalty-card-wrapper">
      <Header testID="header-card">
        <IconWrapper testID="icon-wrapper">
          <Icon name={IconNames.Star} size={24} color={color} />
        </IconWrapper>
      </Header>
      <Body testID="body-card">
        <Category $color={color} testID="category">
          {isComarch ? '' : name}
        </Category>
        <Name>{userName}</Name>
        <Miles $length={amount.length} testID="user-miles">
          {amount}
        </Miles>
        <MilesLabel>{translate('loyalty.miles')}</MilesLabel>
        <Expiration testID="expiration">
          {expires ? translate('loyalty.expiration-date')(formatDate(expirationDate, 'DD/MM/YYYY')) : ''}
        </Expiration>
      </Body>
    </Wrapper>
  );
}
