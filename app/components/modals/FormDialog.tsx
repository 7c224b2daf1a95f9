import type { ComponentProps, ReactNode } from 'react';
import { Modal } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { noop } from '@/helpers/noop';
import { ScreenLoader } from '../ScreenLoader';
import { theme } from '../theme';
import { Box, Clip } from './ModalFrame.styles';
import { ModalTitle } from './ModalTitle';

interface Props extends Pick<ComponentProps<typeof Modal>, 'visible' | 'animationType' | 'testID'> {
  title: string;
  icon?: string;
  /** Without it the dialog can't be closed by hand. */
  onClose?: () => void;
  width?: string;
  isLoading?: boolean;
  /** What has to stay above the keyboard, below the field being typed in. */
  roomBelowField?: number;
  children: ReactNode;
}

const backdrop = { backgroundColor: theme.shadows.mineShaft28 };
const content = { flexGrow: 1, alignItems: 'center', paddingTop: 96, paddingBottom: 24 } as const;

/** A dialog to type in: it makes room for the keyboard. */
export const FormDialog = ({
  visible,
  animationType,
  testID,
  title,
  icon,
  onClose,
  width = '340px',
  isLoading = false,
  roomBelowField,
  children,
}: Props) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    visible={visible}
    // As with the other dialogs: it leaves at once.
    animationType={visible ? animationType : 'none'}
    onRequestClose={onClose ?? noop}
    testID={testID}
  >
    <KeyboardAwareScrollView
      style={backdrop}
      contentContainerStyle={content}
      bottomOffset={roomBelowField}
      keyboardShouldPersistTaps="handled"
    >
      <Box $width={width} $background={theme.colors.white} accessibilityViewIsModal>
        <Clip>
          <ModalTitle
            title={title}
            titleTestID="title"
            icon={icon}
            onClose={onClose}
            closeSize={24}
            closeTestID="icon-close"
          />
          {children}
          {isLoading && <ScreenLoader />}
        </Clip>
      </Box>
    </KeyboardAwareScrollView>
  </Modal>
);
