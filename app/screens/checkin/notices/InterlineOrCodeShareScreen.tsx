import { images } from '@/components/images';
import { useHeader } from '@/components/navigation/useHeader';
import { translate } from '@/i18n/translate';
import { useCheckInMachineContext } from '../machine/service';
import { Notice } from './Notice';

/** The next flight is a partner's: its check-in is done there. */
export function InterlineOrCodeShareScreen() {
  const { send } = useCheckInMachineContext();
  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: null });

  return (
    <Notice
      picture={images.successful_checkin}
      title={translate('checkin.interline-or-codeshare.subtitle')}
      message={translate('checkin.interline-or-codeshare.message')}
      button={{
        text: translate('checkin.interline-or-codeshare.button'),
        onPress: () => send({ type: 'SET_FLIGHTS_INDEX' }, { type: 'NEXT' }),
        testID: 'continue-button',
      }}
    />
  );
}
