import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';

const Header = styled.Pressable`
  flex-direction: row;
  align-items: center;
  min-height: 56px;
  padding: 8px 14px;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.alto};
  background-color: ${({ theme }) => theme.colors.white};
`;

const Titles = styled.View`
  flex: 1;
  margin: 0 10px;
`;

const Title = styled.Text`
  ${text('semiBold', 's16', 'blue')}
`;

const Subline = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Detail = styled.Text`
  ${text('bold', 's16', 'tundora')}
  flex-shrink: 1;
  margin-right: 8px;
  text-align: right;
`;

export interface CollapsibleResultsProps {
  /** Names of glyphs: at the left, and at the right. */
  icon: string;
  action?: string;
  title: string;
  subline: string;
  /** What the chosen fare costs. */
  detail?: string;
  opened: boolean;
  onPress: () => void;
}

/** The heading of a direction, with what is chosen for it. What there is to choose from follows while it is open. */
export const CollapsibleResults = ({
  icon,
  action,
  title,
  subline,
  detail,
  opened,
  onPress,
}: CollapsibleResultsProps) => (
  <Header accessibilityRole="button" accessibilityState={{ expanded: opened }} onPress={onPress}>
    <Icon name={icon} size={26} />
    <Titles>
      <Title>{title.toUpperCase()}</Title>
      <Subline>{subline}</Subline>
    </Titles>
    {detail && <Detail>{detail}</Detail>}
    {action && <Icon name={action} size={20} />}
  </Header>
);
