import styled from 'styled-components/native';
import { images } from '@/components/images';
import { text } from '@/components/theme';
import { gap } from './promotions/cardSize';

const cover = `
  position: absolute;
  top: 0;
  left: 0;
  width: 100%;
  height: 100%;
`;

export const Content = styled.ScrollView.attrs({ contentContainerStyle: { flexGrow: 1 } })`
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

/** The last prices can be scrolled past the button that floats over them. */
export const PromotionsFrame = styled.View`
  padding-bottom: 60px;
`;

export const Heading = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('bold', 's20', 'blue')}
  margin: 18px ${gap}px 5px;
`;

/** Closes the page where there are no promotions to fill it. */
export const Horizon = styled.Image.attrs({ source: images.home_horizon, resizeMode: 'cover' })`
  width: 100%;
  aspect-ratio: ${390 / 220};
  margin-top: auto;
`;

export const HeaderFrame = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', activeOpacity: 0.8 })`
  width: 100%;
  aspect-ratio: 2;
  justify-content: flex-end;
`;

export const HeaderPicture = styled.Image.attrs({ source: images.home_header, resizeMode: 'cover' })`
  ${cover}
`;

/** The words stand out, and the sky above them stays bright. */
export const HeaderShade = styled.Image.attrs({ source: images.home_shade, resizeMode: 'stretch' })`
  ${cover}
`;

export const HeaderTexts = styled.View`
  padding: 15px;
`;

export const HeaderSubtitle = styled.Text`
  ${text('regular', 's14', 'white')}
`;

export const HeaderTitle = styled.Text`
  ${text('bold', 's24', 'white')}
`;

export const TripsFrame = styled.View`
  align-items: center;
  margin: 12px ${gap}px 0;
`;

export const TripsLabel = styled.Text`
  ${text('regular', 's12', 'blue')}
  margin-bottom: 5px;
`;

export const ChatButton = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', activeOpacity: 0.8 })`
  position: absolute;
  right: 15px;
  bottom: 15px;
  width: 60px;
  height: 60px;
  align-items: center;
  justify-content: center;
  border-radius: 30px;
  box-shadow: 0 2px 6px ${({ theme }) => theme.shadows.black25};
  background-color: #63c16c;
`;
