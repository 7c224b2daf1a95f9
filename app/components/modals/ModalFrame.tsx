import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { theme } from '../theme';
import { Backdrop, Box, Clip } from './ModalFrame.styles';
import { ModalTitle } from './ModalTitle';

interface Props {
  visible: boolean;
  /** The cross, and the phone's back button. */
  onClose: () => void;
  title?: string;
  icon?: string;
  iconSize?: number;
  closeSize?: number;
  closeTestID?: string;
  width?: string;
  background?: string;
  /** A border around the title. */
  framed?: boolean;
  animationType?: 'none' | 'slide' | 'fade';
  testID?: string;
  children: ReactNode;
}

/** What the dialogs share: a titled box over the screen. Its content is only there while it shows. */
export const ModalFrame = ({
  visible,
  onClose,
  title,
  icon,
  iconSize,
  closeSize = 14,
  closeTestID,
  width = '283px',
  background = theme.colors.white,
  framed,
  animationType = 'fade',
  testID,
  children,
}: Props) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    visible={visible}
    // It leaves at once: an iPhone opens no dialog while another one is still fading.
    animationType={visible ? animationType : 'none'}
    onRequestClose={onClose}
    testID={testID}
  >
    <Backdrop>
      <Box $width={width} $background={background} accessibilityViewIsModal>
        <Clip>
          <ModalTitle
            title={title}
            icon={icon}
            iconSize={iconSize}
            onClose={onClose}
            closeSize={closeSize}
            closeTestID={closeTestID}
            framed={framed}
          />
          {children}
        </Clip>
      </Box>
    </Backdrop>
  </Modal>
);
