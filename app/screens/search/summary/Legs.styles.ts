import styled from 'styled-components/native';

export const PlainWrapper = styled.View.attrs({ testID: 'wrapper-leg-id' })``;

export const TouchableWrapper = styled.TouchableOpacity.attrs({
  testID: 'wrapper-leg-id',
  accessibilityRole: 'button',
})``;

export const LegInformationWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
`;

export const Stops = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.gray};
`;

export const Cities = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  margin-bottom: 4px;
  font-size: ${({ theme }) => theme.sizes.s14};
  color: ${({ theme }) => theme.colors.doveGray};
`;
