import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Keyboard, type LayoutRectangle, View } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formattedAmount } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';

interface Props {
  currency: string;
  amount: number | string;
  children?: ReactNode;
}

const Header = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', activeOpacity: 0.8 })`
  flex-direction: row;
  align-items: center;
  column-gap: 10px;
  min-height: 50px;
  padding: 8px 15px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

const Title = styled.Text`
  ${text('regular', 's18', 'blue')}
  flex: 1;
`;

const Amount = styled.Text`
  ${text('bold', 's18', 'blue')}
  flex-shrink: 0;
  text-align: right;
`;

const Panel = styled(Animated.View)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Content = styled.ScrollView.attrs({
  contentContainerStyle: { paddingTop: 15, paddingHorizontal: 15, paddingBottom: 40 },
})``;

function FadingIn({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 600, useNativeDriver: true });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  return <Panel style={{ opacity }}>{children}</Panel>;
}

/**
 * The price in view, and a press away what it is made of. Open, it covers what follows it in the screen, which has
 * to be a column as high as the screen.
 */
export function DetailsCollapsible({ currency, amount, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [place, setPlace] = useState<LayoutRectangle>();

  const toggle = () => {
    Keyboard.dismiss();
    setOpen(!isOpen);
  };

  return (
    <>
      {/* The header leaves the column while it is open: what follows stays where it was. */}
      {isOpen && <View style={{ height: place?.height }} />}
      <View
        style={
          isOpen && { position: 'absolute', top: place?.y ?? 0, left: 0, right: 0, bottom: 0, zIndex: 1 }
        }
        accessibilityViewIsModal={isOpen}
        onLayout={isOpen ? undefined : ({ nativeEvent }) => setPlace(nativeEvent.layout)}
      >
        <Header
          onPress={toggle}
          accessibilityState={{ expanded: isOpen }}
          testID="details-collapsible-header"
        >
          <Title>{translate('purchase-details.title')}</Title>
          <Amount>{formattedAmount(amount, currency)}</Amount>
          <Icon name={isOpen ? IconNames.ChevronUp : IconNames.ChevronDown} size={20} />
        </Header>
        {isOpen && (
          <FadingIn>
            <Content>{children}</Content>
          </FadingIn>
        )}
      </View>
    </>
  );
}
