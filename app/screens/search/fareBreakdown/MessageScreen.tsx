import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Screen } from '../../../components/Screen';
import { theme } from '../../../components/theme';

const Body = styled.View`
  padding: 20px;
  row-gap: 15px;
`;

const Paragraph = styled.Text`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.doveGray};
`;

/** A page of text. */
export const MessageScreen = ({ messages }: { messages: readonly string[] }) => (
  <Screen bottom color={theme.colors.white}>
    <ScrollView>
      <Body>
        {messages.map((message) => (
          <Paragraph key={message}>{message}</Paragraph>
        ))}
      </Body>
    </ScrollView>
  </Screen>
);
