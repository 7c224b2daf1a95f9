import { type ReactNode, type Ref, useImperativeHandle, useMemo } from 'react';
import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { isEmpty } from '@/helpers/isEmpty';
import { theme } from '../theme';
import { textOf } from './textOf';

interface Props {
  value?: boolean;
  /** Its owner turns `value` over. */
  onToggle: () => void;
  label?: ReactNode;
  /** The label stands at the left, the switch at the right end of the row. */
  labelFirst?: boolean;
  /** A press moves it only once its owner has changed `value`. */
  waits?: boolean;
  disabled?: boolean;
  /** Says why a disabled switch doesn't move. */
  showMaintenanceModal?: () => void;
  testID?: string;
  ref?: Ref<{ onSwitchToggle: () => void }>;
}

const off = 0;
const on = 150;

const SwitchWrapper = styled.View<{ $labelFirst: boolean }>`
  flex-direction: ${({ $labelFirst }) => ($labelFirst ? 'row-reverse' : 'row')};
  justify-content: ${({ $labelFirst }) => ($labelFirst ? 'space-between' : 'flex-start')};
  align-items: center;
  width: 100%;
`;

const SwitchTrack = styled(Animated.View)`
  width: 45px;
  height: 20px;
  border-radius: 10px;
`;

const SwitchCircle = styled(Animated.View)`
  position: absolute;
  top: 1px;
  width: 18px;
  height: 18px;
  border-radius: 9px;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Area = styled.Pressable<{ $beside: boolean }>`
  margin-right: ${({ $beside }) => ($beside ? 5 : 0)}px;
`;

export function Switch({
  value = false,
  onToggle,
  label,
  labelFirst = false,
  waits = false,
  disabled = false,
  showMaintenanceModal,
  testID,
  ref,
}: Props) {
  // A new one at each change: what still moved on the old one no longer shows.
  const position = useMemo(() => new Animated.Value(value ? on : off), [value]);

  const onSwitchToggle = () => {
    if (disabled) return showMaintenanceModal?.();
    const toValue = value ? off : on;
    if (!waits) Animated.timing(position, { toValue, duration: 300, useNativeDriver: false }).start();
    onToggle();
  };
  useImperativeHandle(ref, () => ({ onSwitchToggle }));

  const along = <Value extends string | number>(start: Value, end: Value) =>
    position.interpolate({ inputRange: [off, on], outputRange: [start, end] as string[] | number[] });

  return (
    <SwitchWrapper $labelFirst={labelFirst}>
      <Area
        $beside={!isEmpty(label)}
        accessibilityLabel={textOf(label)}
        accessibilityRole="switch"
        accessibilityState={{ checked: value, disabled }}
        aria-checked={value}
        hitSlop={12}
        onPress={onSwitchToggle}
        testID={testID}
      >
        <SwitchTrack style={{ backgroundColor: along(theme.colors.silverChalice, theme.colors.blue) }}>
          <SwitchCircle style={{ left: along(1, 26) }} />
        </SwitchTrack>
      </Area>
      {label}
    </SwitchWrapper>
  );
}
