import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { setNetworkError } from '@/api/failures';
import { translate } from '@/i18n/translate';
import { restartApp } from '@/platform/restart';
import { Button } from '../Button';
import { images } from '../images';
import { SubTitle, Title } from '../Title';

interface Props {
  /** Shown in place of the whole app, when it could not even get its token. */
  inSplash?: boolean;
  /** Given when it is a screen of its own, over the one that lost the connection. */
  route?: unknown;
}

const Picture = styled.ImageBackground.attrs({
  source: images.network_error,
  resizeMode: 'cover',
  // A browser would keep the picture's own width.
  imageStyle: { width: '100%', height: '100%' },
})`
  flex: 1;
`;

const Message = styled.View`
  position: absolute;
  left: 30px;
  right: 30px;
  bottom: 80px;
`;

export function NetworkErrorScreen({ inSplash = false, route }: Props) {
  const navigation = useContext(NavigationContext);
  const dispatch = useDispatch();

  const retry = () => {
    if (inSplash) return restartApp();
    dispatch(setNetworkError(false));
    if (route) navigation?.goBack();
  };

  return (
    <Picture>
      <Message>
        <Title text={translate('errors.ups')} />
        <SubTitle text={translate('errors.subtitle')} />
        <Button primary text={translate('errors.retry')} onPress={retry} />
      </Message>
    </Picture>
  );
}
