import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';

const Body = styled.View`
  padding: 20px;
  row-gap: 15px;
`;

const Paragraph = styled.Text`
  ${text('regular', 's16', 'doveGray')}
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
