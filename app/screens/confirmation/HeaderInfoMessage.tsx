import styled from 'styled-components/native';
import { Message, MessageBox, type MessageBoxType } from '@/components/MessageBox';

const Title = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
`;

const SemiBoldText = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
`;

const Content = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s14};
`;

interface Props {
  type: MessageBoxType;
  /** Ends with a blank: the code follows it. */
  titleText: string;
  reservationCode?: string;
  bodyText: string;
}

/** How the purchase ended, with the code that opens the booking. */
export const HeaderInfoMessage = ({ type, titleText, reservationCode, bodyText }: Props) => (
  <MessageBox type={type}>
    <Message icon>
      <Title>
        {titleText}
        <SemiBoldText selectable>{reservationCode}</SemiBoldText>
      </Title>
    </Message>
    <Message>
      <Content>{bodyText}</Content>
    </Message>
  </MessageBox>
);
