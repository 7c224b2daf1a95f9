import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const Places = styled.ScrollView.attrs({
  // The first press takes a place, also while the keyboard is open.
  keyboardShouldPersistTaps: 'handled',
  // The keyboard covers the last ones.
  keyboardDismissMode: 'on-drag',
  contentContainerStyle: { paddingBottom: 20 },
})`
  flex: 1;
`;

export const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 18px 20px 8px;
`;

export const HeadingText = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'madison')}
`;

export const Place = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })`
  min-height: 56px;
  justify-content: center;
  margin: 0 20px;
  padding: 8px 0 8px 34px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mercury};
`;

export const PlaceText = styled.Text`
  ${text('regular', 's16', 'doveGray')}
`;

export const Note = styled(PlaceText)`
  margin: 8px 20px 0 54px;
`;
