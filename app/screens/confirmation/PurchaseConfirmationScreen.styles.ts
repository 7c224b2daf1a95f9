import styled from 'styled-components/native';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { ShadowBox } from '@/components/ShadowBox';
import { text } from '@/components/theme';

export const Body = styled(KeyboardAvoidingViewHOC).attrs({ contentContainerStyle: { flexGrow: 1 } })``;

export const ItineraryContainer = styled(ShadowBox)`
  min-height: 80px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 15px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const ItineraryWrapper = styled.View`
  width: 220px;
  align-items: flex-start;
`;

export const ButtonWrapper = styled.View`
  width: 65px;
  align-items: flex-end;
  justify-content: center;
`;

export const ActionableWrapper = styled.View`
  width: 100%;
  padding: 12px 15px;
  background-color: ${({ theme }) => theme.colors.alabaster};
`;

export const Spacing = styled.View`
  height: 15px;
`;

export const PassengersListWrapper = styled.View`
  padding: 15px;
`;

export const ListTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
`;

export const PassengersFlatListContainer = styled.View`
  margin-top: 10px;
`;

/** The cards stand one under the other, with the same room around them. */
export const CardWrapper = styled.View`
  padding: 0 15px 15px;
`;

export const AssistCardBannerWrapper = styled(CardWrapper)`
  padding-top: 15px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

/** The fiscal notice ends the page, also a short one. */
export const Rest = styled.View`
  flex: 1;
`;
