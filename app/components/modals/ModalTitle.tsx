import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Icon } from '../Icon';
import { theme } from '../theme';
import { CloseBox, IconBox, Title, TitleRow } from './ModalFrame.styles';

interface Props {
  title?: string;
  titleTestID?: string;
  icon?: string;
  iconSize?: number;
  /** Without it the dialog can't be closed by hand. */
  onClose?: () => void;
  closeSize: number;
  closeTestID?: string;
  /** A border around the title. */
  framed?: boolean;
}

/** The first row of a dialog: what it is about, and the cross. */
export const ModalTitle = ({
  title,
  titleTestID,
  icon,
  iconSize = 18,
  onClose,
  closeSize,
  closeTestID,
  framed = false,
}: Props) => (
  <TitleRow $framed={framed}>
    {icon && (
      <IconBox>
        <Icon name={icon} size={iconSize} color={theme.colors.astral} />
      </IconBox>
    )}
    <Title $alone={!icon} testID={titleTestID}>
      {title}
    </Title>
    {onClose && (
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
    )}
  </TitleRow>
);
