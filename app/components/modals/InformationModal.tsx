import styled from 'styled-components/native';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Alert, AlertTypes } from '../Alert';
import { theme } from '../theme';
import { ModalFrame } from './ModalFrame';
import { ButtonArea, Buttons, ButtonText, MessageArea, MessageText } from './ModalFrame.styles';

interface Props {
  modalVisible: boolean;
  hideModal: () => void;
  title?: string;
  message?: string;
  alignMessageCenter?: boolean;
  iconName?: string;
  noIcon?: boolean;
  bigCloseButton?: boolean;
  /** A banner above the message. */
  showInfoAlert?: boolean;
  alertText?: string;
  showButton?: boolean;
}

const Banner = styled.View`
  margin-bottom: 15px;
`;

/** Something to read, shown while its screen says so. */
export const InformationModal = ({
  modalVisible,
  hideModal,
  title = translate('modal.confirmation.title'),
  message,
  alignMessageCenter = false,
  iconName = IconNames.HelpOutline,
  noIcon = false,
  bigCloseButton = false,
  showInfoAlert = false,
  alertText = '',
  showButton = false,
}: Props) => (
  <ModalFrame
    visible={modalVisible}
    onClose={hideModal}
    title={title}
    icon={noIcon ? undefined : iconName}
    iconSize={22}
    closeSize={bigCloseButton ? 26 : 14}
    closeTestID="close-button-test"
    width={theme.size(300)}
    background={theme.colors.alabaster}
    testID="informationModal-test"
  >
    <MessageArea>
      {showInfoAlert && (
        <Banner>
          <Alert type={AlertTypes.Information} label={alertText} textColor={theme.colors.astral} />
        </Banner>
      )}
      <MessageText $centered={alignMessageCenter}>{message}</MessageText>
    </MessageArea>
    {showButton && (
      <Buttons>
        <ButtonArea onPress={hideModal}>
          <ButtonText>{translate('label.accept')}</ButtonText>
        </ButtonArea>
      </Buttons>
    )}
  </ModalFrame>
);
