import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { text } from '@/components/theme';
import { translate } from '@/i18n/translate';

interface Props {
  text: string;
  onPress: () => void;
  /** What is wrong may stand far above the button. */
  isRefused: boolean;
}

const Frame = styled.View`
  row-gap: 10px;
  width: 100%;
  margin-top: 20px;
`;

const Note = styled.Text.attrs({ accessibilityLiveRegion: 'polite' })`
  ${text('regular', 's14', 'monza')}
`;

/** Ends a payment form. */
export const SubmitButton = ({ isRefused, ...button }: Props) => (
  <Frame>
    {isRefused && <Note>{translate('errorMessages.form-payment-validation')}</Note>}
    <Button primary {...button} testID="submit-button" />
  </Frame>
);
