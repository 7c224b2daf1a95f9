import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { IconNames } from '@/config/icons';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { updateAlert } from '@/store/postbooking/alerts';
import { ActionText, ButtonArea, Content, LinkArea, Strip, Texts } from './Alert.styles';
import { AlertRichText } from './AlertRichText';
import { Icon } from './Icon';
import { TextBold } from './TextBold';
import { theme } from './theme';

const { colors } = theme;

export const AlertTypes = {
  Primary: 'primary',
  Success: 'success',
  Error: 'error',
  Warning: 'warning',
  Information: 'information',
} as const;

export type AlertType = (typeof AlertTypes)[keyof typeof AlertTypes];

const looks: Record<AlertType, { background: string; color: string }> = {
  primary: { background: colors.zumthor, color: colors.astral },
  success: { background: colors.kidnapper, color: colors.greenLeaf },
  error: { background: colors.pippin, color: colors.monza },
  warning: { background: colors.visVis, color: colors.tundora },
  information: { background: colors.zumthor, color: colors.tundora },
};

interface Props {
  type?: AlertType;
  iconName?: string;
  /** In the markup of `TextBold`. */
  label?: string;
  /** For the label only. */
  textColor?: string;
  /** In the markup of `AlertRichText`: takes the place of label and link. */
  richText?: string | null;
  link?: string;
  onLinkPress?: () => void;
  button?: string;
  onButtonPress?: () => void;
  /** Can be closed. */
  isModal?: boolean;
  /** The booking whose alert stays closed once it was. */
  pnr?: string;
  /** Only where it starts: from then on the banner knows by itself. */
  visible?: boolean;
}

/** A notice, a failure or a confirmation inside a screen. */
export function Alert({
  type = AlertTypes.Primary,
  iconName,
  label = '',
  textColor,
  richText,
  link,
  onLinkPress,
  button,
  onButtonPress,
  isModal = false,
  pnr,
  visible = true,
}: Props) {
  const dispatch = useDispatch();
  const [shown, setShown] = useState(visible);
  if (!shown) return null;

  const { background, color } = looks[type];
  const close = () => {
    setShown(false);
    if (pnr) dispatch(updateAlert(pnr));
  };

  return (
    <Strip $background={background} accessibilityRole="alert" testID="alert-wrapper">
      {iconName && <Icon name={iconName} size={16} color={color} right={4} testID="alert-icon" />}
      <Content $beside={Boolean(iconName)}>
        <Texts>
          {richText ? (
            <AlertRichText text={richText} />
          ) : (
            <>
              <TextBold initialText={label} color={textColor ?? color} />
              {!isEmpty(link) && (
                <LinkArea onPress={onLinkPress} testID="alert-link">
                  <ActionText $color={color}>{link}</ActionText>
                </LinkArea>
              )}
            </>
          )}
        </Texts>
        {!isEmpty(button) && (
          <ButtonArea $color={color} onPress={onButtonPress} testID="button-alert">
            <ActionText $color={color}>{button}</ActionText>
          </ButtonArea>
        )}
      </Content>
      {isModal && (
        <Icon
          name={IconNames.Close}
          size={35}
          color={colors.doveGray}
          onPress={close}
          testID="update-button"
          accessibilityLabel={translate('label.close')}
        />
      )}
    </Strip>
  );
}
