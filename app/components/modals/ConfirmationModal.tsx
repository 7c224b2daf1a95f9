import { type Ref, useCallback, useEffect, useImperativeHandle, useState } from 'react';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { theme } from '../theme';
import { ModalFrame } from './ModalFrame';
import { ButtonArea, Buttons, ButtonText, MessageArea, MessageText } from './ModalFrame.styles';

/** What a dialog leaves in the route parameters of its screen, which opens it with that. */
export interface ModalRouteParams {
  showModal?: () => void;
  showModalType?: (name: string) => void;
}

/** Of a screen's navigation, what a dialog needs. */
export interface ModalNavigation {
  setParams: (params: ModalRouteParams) => void;
}

export interface ConfirmationModalHandle {
  showModal: () => void;
  hideModal: () => void;
}

interface Props {
  message?: string;
  onAccept: () => void;
  acceptText?: string | null;
  cancelText?: string | null;
  noCancelButton?: boolean;
  title?: string;
  icon?: string;
  noIcon?: boolean;
  bigCloseButton?: boolean;
  initialVisible?: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  /** Needed without a `ref`. */
  navigation?: ModalNavigation;
  ref?: Ref<ConfirmationModalHandle>;
}

/**
 * A question. The screen that draws it opens it by its `ref`; without one, through its route parameter `showModal`.
 * Prefer the `ref`: a new parameter draws the screen, and all that stands around it, a second time.
 */
export function ConfirmationModal({
  message,
  onAccept,
  acceptText,
  cancelText,
  noCancelButton = false,
  title = translate('modal.confirmation.title'),
  icon = IconNames.Alert,
  noIcon = false,
  bigCloseButton = false,
  initialVisible = false,
  animationType,
  navigation,
  ref,
}: Props) {
  const [visible, setVisible] = useState(initialVisible);
  const showModal = useCallback(() => setVisible(true), []);
  const hideModal = useCallback(() => setVisible(false), []);
  useImperativeHandle(ref, () => ({ showModal, hideModal }), [showModal, hideModal]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, or it would take the place of another dialog's
  useEffect(() => {
    if (!ref) navigation?.setParams({ showModal });
  }, []);

  const accept = () => {
    onAccept();
    hideModal();
  };

  return (
    <ModalFrame
      visible={visible}
      onClose={hideModal}
      title={title}
      icon={noIcon ? undefined : icon}
      closeSize={bigCloseButton ? 22 : 14}
      background={theme.colors.alabaster}
      animationType={animationType}
      testID="confirmation-modal"
    >
      <MessageArea>
        <MessageText $centered>{message}</MessageText>
      </MessageArea>
      <Buttons>
        {!noCancelButton && (
          <ButtonArea $quiet onPress={hideModal}>
            <ButtonText>{cancelText ?? translate('modal.confirmation.cancel')}</ButtonText>
          </ButtonArea>
        )}
        <ButtonArea onPress={accept}>
          <ButtonText>{acceptText ?? translate('modal.confirmation.accept')}</ButtonText>
        </ButtonArea>
      </Buttons>
    </ModalFrame>
  );
}
