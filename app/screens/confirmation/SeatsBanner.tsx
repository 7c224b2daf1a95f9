import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { images } from '@/components/images';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Banner = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  width: 100%;
`;

const Picture = styled.ImageBackground.attrs({
  source: images.select_seat_banner,
  resizeMode: 'cover',
  imageStyle: { width: '100%', height: '100%', borderRadius: 10 },
})`
  width: 100%;
  min-height: ${({ theme }) => theme.size(165)};
`;

/** Keeps white letters readable on any picture. */
const Veil = styled.View`
  flex-grow: 1;
  justify-content: center;
  padding: 10px 15px;
  border-radius: 10px;
  background-color: ${({ theme }) => `${theme.colors.black}20`};
`;

const Texts = styled.View`
  width: 45%;
  row-gap: 5px;
`;

const Title = styled.Text`
  ${text('bold', 's18', 'white')}
`;

const Description = styled.Text`
  ${text('regular', 's14', 'white')}
`;

const Label = styled(Description)`
  text-decoration: underline;
  text-decoration-color: ${({ theme }) => theme.colors.white};
`;

/** Seats are chosen in my trips, where the new booking stands by now. */
export function SeatsBanner() {
  const navigation = useNavigation();
  return (
    <Banner onPress={() => resetCheckoutNavigator(navigation, 'MyBookings')} testID="seats-banner">
      <Picture>
        <Veil>
          <Texts>
            <Title>{translate('seats-purchase.banner.title')}</Title>
            <Description>{translate('seats-purchase.banner.description')}</Description>
            <Label>{translate('seats-purchase.banner.button')}</Label>
          </Texts>
        </Veil>
      </Picture>
    </Banner>
  );
}
