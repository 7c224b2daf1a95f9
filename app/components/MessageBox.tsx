import { Children, cloneElement, type ReactElement, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { IconNames } from '@/config/icons';
import { Icon } from './Icon';
import { theme } from './theme';

const { colors } = theme;

const looks = {
  info: { background: colors.anakiwa, color: colors.denim },
  success: { background: colors.kidnapper, color: colors.greenLeaf },
  error: { background: colors.pippin, color: colors.monza },
  warning: { background: colors.visVis, color: colors.tundora },
};

export type MessageBoxType = keyof typeof looks;

interface MessageProps {
  /** Before the text: a check mark, or the glyph of that name. */
  icon?: boolean | string;
  children?: ReactNode;
  /** The box gives these to its lines. */
  type?: MessageBoxType;
  textColor?: string;
  isLast?: boolean;
}

const Frame = styled.View<{ $background: string }>`
  align-items: flex-start;
  padding: 17px 12px;
  border-radius: 3px;
  background-color: ${({ $background }) => $background};
`;

const Line = styled.View<{ $isLast: boolean }>`
  flex-direction: row;
  align-items: flex-start;
  margin-bottom: ${({ $isLast }) => ($isLast ? 0 : 8)}px;
`;

const Words = styled.Text<{ $color?: string }>`
  ${({ theme }) => theme.fonts.regular()}
  flex-shrink: 1;
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ $color }) => $color};
`;

/** A line of a `MessageBox`. */
export const Message = ({ icon = false, children, textColor, isLast = false }: MessageProps) => (
  <Line $isLast={isLast} testID="message-wrapper">
    {icon && (
      <Icon
        name={icon === true ? IconNames.Checkbox : icon}
        size={18}
        color={textColor}
        right={11}
        testID="icon-wrapper"
      />
    )}
    <Words $color={textColor} testID="text-wrapper">
      {children}
    </Words>
  </Line>
);

interface Props {
  type?: MessageBoxType;
  children: ReactElement<MessageProps> | ReactElement<MessageProps>[];
}

/** The headline of a confirmation: a few lines in a coloured box. */
export const MessageBox = ({ type = 'info', children }: Props) => (
  <Frame $background={looks[type].background}>
    {Children.map(children, (message, index) =>
      cloneElement(message, {
        type,
        textColor: looks[type].color,
        isLast: index === Children.count(children) - 1,
      }),
    )}
  </Frame>
);
