import styled from 'styled-components/native';
import { translate } from '../../../i18n/translate';

const Label = styled.Text`
  ${({ theme }) => theme.fonts.italic()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ theme }) => theme.colors.gray};
`;

/** The line above a summary. */
export const Title = ({ text }: { text?: string }) => (
  <Label testID="title-id">{text || translate('flight-summary.title')}</Label>
);
