import styled from 'styled-components/native';
import { images } from '@/components/images';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

export const Card = styled(ShadowBox)`
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const PictureFrame = styled.View`
  aspect-ratio: 1.5;
  justify-content: flex-end;
  overflow: hidden;
  border-top-left-radius: 7px;
  border-top-right-radius: 7px;
  background-color: ${({ theme }) => theme.colors.astral};
`;

const cover = `
  position: absolute;
  top: 0;
  left: 0;
  width: 100%;
  height: 100%;
`;

export const Picture = styled.Image.attrs({ resizeMode: 'cover' })`
  ${cover}
`;

export const Shade = styled.Image.attrs({ source: images.home_shade, resizeMode: 'stretch' })`
  ${cover}
`;

export const Places = styled.View`
  padding: 12px;
`;

const Place = styled.Text`
  color: ${({ theme }) => theme.colors.white};
`;

export const Origin = styled(Place)`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
`;

export const Destination = styled(Place)`
  ${({ theme }) => theme.fonts.bold()}
  font-size: ${({ theme }) => theme.sizes.s16};
`;

export const Details = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 12px;
`;

export const Fare = styled.Text`
  ${text('bold', 's14', 'blue')}
  flex-shrink: 0;
`;

export const Cabin = styled.Text`
  ${text('regular', 's10', 'blue')}
  flex-shrink: 1;
  margin-left: 8px;
  padding: 3px 10px;
  border-radius: 10px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.zumthor};
`;
