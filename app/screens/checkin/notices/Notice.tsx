import type { ImageSourcePropType } from 'react-native';
import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { ButtonArea, Content, Picture, Subtitle, Title, Words } from './Notice.styles';

interface Props {
  picture: ImageSourcePropType;
  title: string;
  subtitle?: string;
  message: string;
  button: { text: string; onPress: () => void; testID: string };
}

/** Something to know, and one way on. */
export const Notice = ({ picture, title, subtitle, message, button }: Props) => (
  <Screen bottom color={theme.colors.white}>
    <Content>
      <Picture source={picture} testID="image" />
      <Title testID="title">{title}</Title>
      {subtitle && <Subtitle testID="subtitle">{subtitle}</Subtitle>}
      <Words testID="message">{message}</Words>
    </Content>
    <ButtonArea>
      <Button primary {...button} />
    </ButtonArea>
  </Screen>
);
