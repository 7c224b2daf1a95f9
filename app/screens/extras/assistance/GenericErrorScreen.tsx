import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { text, theme } from '@/components/theme';
import type { GenericErrorParams } from '../routes';

type TitleColor = 'blue' | 'astral';

const Picture = styled.Image.attrs({ resizeMode: 'contain' })`
  flex: 1;
  align-self: center;
  width: 80%;
`;

const Title = styled.Text.attrs({ accessibilityRole: 'header' })<{ $color: TitleColor }>`
  ${({ $color }) => text('semiBold', 's16', $color)}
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

interface PageProps {
  picture: ImageSourcePropType;
  title: string;
  titleColor?: TitleColor;
  description: string;
  /** The way out, at the bottom. */
  children?: ReactNode;
}

/** A picture over the whole page, what has happened, and the way out. */
export const ErrorPage = ({ picture, title, titleColor = 'blue', description, children }: PageProps) => (
  <Screen bottom color={theme.colors.white}>
    <Picture source={picture} />
    <Title $color={titleColor}>{title}</Title>
    <Description>{description}</Description>
    <BottomArea>{children}</BottomArea>
  </Screen>
);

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
    <ErrorPage picture={images.user_review_form_error} title={errorTitle} description={errorDescription}>
      {showButton && <Button primary text={buttonText} onPress={() => navigation.goBack()} />}
    </ErrorPage>
  );
}
