import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import {
  MutableConfirmationModal,
  type MutableConfirmationModalHandle,
} from '@/components/modals/MutableConfirmationModal';
import { resetCheckoutNavigator } from '@/components/navigation/resets';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';

/** Everything that this step asks, or says before it goes on. */
export function StepDialogs({ ref }: { ref: Ref<MutableConfirmationModalHandle> }) {
  const navigation = useNavigation();
  const goHome = () => resetCheckoutNavigator(navigation, 'Home');
  const notice = (
    name: 'repeated-documents' | 'no-passenger-data' | 'interline-minors',
    onAccept = noop,
  ) => ({
    message: translate(`modal.${name}.message`),
    acceptText: translate(`modal.${name}.accept`),
    noCancelButton: true,
    onAccept,
  });

  return (
    <MutableConfirmationModal
      ref={ref}
      modals={{
        confirmation: { message: translate('modal.confirmation.reserve-message'), onAccept: goHome },
        disclaimer: notice('interline-minors', goHome),
        'repeated-documents': notice('repeated-documents'),
        'no-passenger-data': notice('no-passenger-data'),
        'go-back': {
          message: translate('modal.go-back.message'),
          acceptText: translate('modal.go-back.accept'),
          cancelText: translate('modal.go-back.cancel'),
          // From the form or the extras, when they lie above this screen.
          onAccept: navigation.goBack,
        },
      }}
    />
  );
}
