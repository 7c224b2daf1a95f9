import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { translate } from '@/i18n/translate';
import { theme } from '../theme';

interface Props {
  /** Seconds to wait before each press. */
  initialCount: number;
  onResend: () => void;
  /** Once it can be pressed. */
  readyColor?: string;
}

const Frame = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })<{ $color: string }>`
  width: 100%;
  min-height: 44px;
  justify-content: center;
  padding: 6px;
  margin: 10px 0 15px;
  border: 1px solid ${({ $color }) => $color};
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Label = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  text-align: center;
  color: ${({ $color }) => $color};
`;

export function CountdownButton({ initialCount, onResend, readyColor = theme.colors.blue }: Props) {
  const [count, setCount] = useState(initialCount);
  const canResend = count === 0;

  useEffect(() => {
    if (count === 0) return;
    const timer = setTimeout(() => setCount(count - 1), 1000);
    return () => clearTimeout(timer);
  }, [count]);

  const resend = () => {
    onResend();
    setCount(initialCount);
  };

  const color = canResend ? readyColor : theme.colors.gray;
  const wait = canResend ? '' : `00:${String(count).padStart(2, '0')} `;
  return (
    <Frame $color={color} disabled={!canResend} onPress={resend}>
      <Label $color={color}>
        {wait}
        {translate('verification-modal.resend-button')}
      </Label>
    </Frame>
  );
}
