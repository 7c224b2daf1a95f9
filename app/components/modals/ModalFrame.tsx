import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { translate } from '../../i18n/translate';
import { Icon } from '../Icon';
import { IconNames } from '../icons';
import { theme } from '../theme';
import { Backdrop, Box, Clip, CloseBox, IconBox, Title, TitleRow } from './ModalFrame.styles';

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
  iconSize = 18,
  closeSize = 14,
  closeTestID,
  width = '283px',
  background = theme.colors.white,
  framed = false,
  animationType = 'fade',
  testID,
  children,
}: Props) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    visible={visible}
    animationType={animationType}
    onRequestClose={onClose}
    testID={testID}
  >
    <Backdrop>
      <Box $width={width} $background={background} accessibilityViewIsModal>
        <Clip>
          <TitleRow $framed={framed}>
            {icon && (
              <IconBox>
                <Icon name={icon} size={iconSize} color={theme.colors.astral} />
              </IconBox>
            )}
            <Title $alone={!icon}>{title}</Title>
            <CloseBox>
              <Icon
                name={IconNames.Close}
                size={closeSize}
                color={theme.colors.astral}
                onPress={onClose}
                testID={closeTestID}
                accessibilityLabel={translate('label.close')}
              />
            </CloseBox>
          </TitleRow>
          {children}
        </Clip>
      </Box>
    </Backdrop>
  </Modal>
);
