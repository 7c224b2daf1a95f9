import { View } from 'react-native';
import styled from 'styled-components/native';
import { RadioButton } from '@/components/forms/RadioButton';
import { Link } from '@/components/Link';
import { openPage, openUrl } from '@/components/openUrl';
import { text, theme } from '@/components/theme';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';

const Card = styled.TouchableOpacity<{ $active: boolean }>`
  row-gap: 14px;
  margin-top: 16px;
  padding: 16px;
  border: 2px solid ${({ theme, $active }) => ($active ? theme.colors.astral : theme.colors.alto)};
  border-radius: 6px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
`;

const Title = styled.Text`
  ${text('semiBold', 's18', 'madison')}
  flex: 1;
`;

const Description = styled.Text`
  ${text('bold', 's14', 'astral')}
  padding: 10px;
  text-align: center;
  background-color: ${({ theme }) => theme.colors.lightBlueTerciaryBackground};
`;

const Links = styled.View`
  align-items: flex-start;
  row-gap: 14px;
`;

const PriceLabel = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Price = styled.Text`
  ${text('bold', 's24', 'madison')}
`;

interface Props {
  title: string;
  price: string;
  description: string;
  active: boolean;
  onSelect: () => void;
  detailUrl: string;
}

/** One plan of the partner. */
export const AssistanceCard = ({ title, price, description, active, onSelect, detailUrl }: Props) => (
  <Card $active={active} activeOpacity={0.8} onPress={onSelect} testID="assistance-card">
    <Row>
      <RadioButton size={20} selected={active} accessibilityLabel={title} onOptionSelected={onSelect} />
      <Title>{title}</Title>
    </Row>
    <Description>{description}</Description>
    <Links>
      <Link size={theme.sizes.s14} onPress={() => openPage(detailUrl).catch(noop)}>
        {translate('assist-card.detail-link')}
      </Link>
      <Link size={theme.sizes.s14} onPress={() => openUrl(webLinks.ASSIST_CARD_CONDITIONS).catch(noop)}>
        {translate('assist-card.policy-text')}
      </Link>
    </Links>
    <View>
      <PriceLabel>{translate('assist-card.final-price')}</PriceLabel>
      <Price>{price}</Price>
    </View>
  </Card>
);
