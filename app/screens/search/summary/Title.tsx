import styled from 'styled-components/native';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Label = styled.Text`
  ${text('italic', 's16', 'gray')}
`;

/** The line above a summary. */
export const Title = ({ text }: { text?: string }) => (
  <Label testID="title-id">{text || translate('flight-summary.title')}</Label>
);
