import styled from 'styled-components/native';
import { MessageText } from '@/components/modals/ModalFrame.styles';
import { text } from '@/components/theme';

export const Content = styled.View`
  padding: 4px 20px 20px;
`;

export const Message = styled(MessageText)`
  margin-bottom: 20px;
`;

export const Address = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
`;

/** Its place is kept free: nothing moves when the error shows. */
export const ErrorRow = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 40px;
  padding: 4px 0;
`;

export const ErrorText = styled.Text`
  ${text('regular', 's14', 'monza')}
  flex: 1;
`;

export const AcceptButton = styled.TouchableOpacity.attrs({ accessibilityRole: 'button' })<{
  $isReady: boolean;
}>`
  min-height: 44px;
  align-items: center;
  justify-content: center;
  border-radius: 3px;
  background-color: ${({ theme, $isReady }) =>
    $isReady ? theme.colors.headerBlue : theme.colors.grayCenizo};
`;

export const Help = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;
