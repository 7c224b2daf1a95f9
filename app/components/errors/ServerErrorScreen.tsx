import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { setServerError } from '@/api/failures';
import { translate } from '@/i18n/translate';
import { Button } from '../Button';
import { images } from '../images';
import { resetCheckoutNavigator } from '../navigation/resets';
import { useHardwareBack } from '../navigation/useHardwareBack';
import { useSwipeBack } from '../navigation/useSwipeBack';
import { SubTitle, Title } from '../Title';
import { theme } from '../theme';

const Wrapper = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

const Picture = styled.Image.attrs({
  source: images.server_error,
  resizeMode: 'contain',
})`
  width: 100%;
  height: 50%;
`;

const Message = styled.View`
  padding: 0 20px;
`;

const ButtonCell = styled.View`
  width: 45%;
`;

interface ErrorMessageProps {
  title: string;
  subtitle: string;
  description: string;
  buttonText: string;
  onPress: () => void;
}

export const ErrorMessage = ({ title, subtitle, description, buttonText, onPress }: ErrorMessageProps) => (
  <Wrapper>
    <Picture />
    <Message>
      <Title text={title} />
      <SubTitle color={theme.colors.doveGray} text={subtitle} />
      <SubTitle color={theme.colors.doveGray} text={description} />
      <ButtonCell>
        <Button primary text={buttonText} onPress={onPress} />
      </ButtonCell>
    </Message>
  </Wrapper>
);

/**
 * After a purchase whose end nobody knows. The booking may be made and paid: the only way leads home, where
 * nothing can be paid a second time.
 */
function UnknownPurchase() {
  const navigation = useNavigation();
  const leave = () => resetCheckoutNavigator(navigation, 'Home');
  useHardwareBack(leave);
  useSwipeBack(false);
  return (
    <ErrorMessage
      title={translate('errors.server-purchase.title')}
      subtitle={translate('errors.server-purchase.subtitle')}
      description={translate('errors.server-purchase.description')}
      buttonText={translate('errors.server-purchase.primary-button')}
      onPress={leave}
    />
  );
}

function ServerError() {
  const navigation = useNavigation();
  const dispatch = useDispatch();

  const retry = () => {
    navigation.dispatch(StackActions.popToTop());
    dispatch(setServerError(false));
  };

  return (
    <ErrorMessage
      title={translate('errors.server.title')}
      subtitle={translate('errors.server.subtitle')}
      description={translate('errors.server.description')}
      buttonText={translate('errors.server.primary-button')}
      onPress={retry}
    />
  );
}

/** What a stack's own route "ServerError" takes. */
export type ServerErrorParams = { isPurchaseUnknown?: boolean } | undefined;

export function ServerErrorScreen() {
  const { params } = useRoute<RouteProp<{ ServerError: ServerErrorParams }>>();
  return params?.isPurchaseUnknown ? <UnknownPurchase /> : <ServerError />;
}
