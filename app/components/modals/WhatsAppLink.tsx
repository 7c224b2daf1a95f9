import styled from 'styled-components/native';
import { noop } from '@/helpers/noop';
import { openAddress } from '@/platform/browser';

const LinkText = styled.Text<{ $size: 's14' | 's16' }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme, $size }) => theme.sizes[$size]};
  color: ${({ theme }) => theme.colors.blue};
`;

interface Props {
  /** Digits only. */
  phone: string;
  text: string;
  size?: 's14' | 's16';
}

/** A word in a text that starts a chat. */
export const WhatsAppLink = ({ phone, text, size = 's14' }: Props) => (
  <LinkText
    $size={size}
    accessibilityRole="link"
    onPress={() => openAddress(`whatsapp://send?phone=${phone}`).catch(noop)}
  >
    {text}
  </LinkText>
);
