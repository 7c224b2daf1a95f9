import { type RouteProp, useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import type { GenericErrorParams } from '../routes';

const Picture = styled.Image.attrs({ source: images.user_review_form_error, resizeMode: 'contain' })`
  flex: 1;
  align-self: center;
  width: 80%;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  margin: 0 20px;
  text-align: center;
`;

const Description = styled.Text`
  ${text('regular', 's14', 'doveGray')}
  margin: 10px 20px 0;
  text-align: center;
`;

/** Keeps its place without a button. */
const BottomArea = styled.View`
  min-height: 124px;
  padding: 40px 20px;
`;

/** An error in the words of whoever opens it; both ways out lead back there. */
export function GenericErrorScreen({
  route: { params },
}: {
  route: RouteProp<{ AssistCardErrorScreen: GenericErrorParams }, 'AssistCardErrorScreen'>;
}) {
  const { headerTitle, errorTitle, errorDescription, buttonText, showButton = true } = params;
  const navigation = useNavigation();
  useHeader(headerTitle, { blue: true });

  return (
    <Screen bottom color={theme.colors.white}>
      <Picture />
      <Title>{errorTitle}</Title>
      <Description>{errorDescription}</Description>
      <BottomArea>
        {showButton && <Button primary text={buttonText} onPress={() => navigation.goBack()} />}
      </BottomArea>
    </Screen>
  );
}
