import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { Hint, LawRow } from './recoverPassword.styles';

export const LawLine = () => (
  <LawRow>
    <Hint>{translate('recover-password.law-text')}</Hint>
    <Icon name={IconNames.HelpOutline} size={18} color={theme.colors.astral} />
  </LawRow>
);
