import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/Button';
import { images } from '@/components/images';
import { translate } from '@/i18n/translate';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import type { AppDispatch } from '@/store/types';
import type { BookingParams } from '../routes';
import { Message, MessageButton, MessagePicture, MessageText, MessageTitle } from './Card.styles';

/** In the place of a pass that can't be shown. */
export function MissingPass({ pnr, lastName }: BookingParams) {
  const dispatch = useDispatch<AppDispatch>();
  const { name: screen } = useRoute();

  return (
    <>
      <Message>
        <MessagePicture source={images.error_boarding_pass} testID="image" />
        <MessageTitle>{translate('checkin.error-boarding-pass')}</MessageTitle>
        <MessageText>{translate('checkin.try-again')}</MessageText>
      </Message>
      <MessageButton>
        <Button
          primary
          text={translate('checkin.retry-button')}
          onPress={() => dispatch(getBoardingPass({ pnr, lastName, screen }))}
          testID="retry-button"
        />
      </MessageButton>
    </>
  );
}
