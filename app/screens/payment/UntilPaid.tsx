import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Alert, AlertTypes } from '@/components/Alert';
import { Button } from '@/components/Button';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';

const WayOut = styled.View`
  padding: 30px 20px;
`;

interface Props {
  /** Why the last attempt to pay has failed, or what is still missing. */
  errorMessage?: string | null;
  isPaid: boolean;
  onLeave: () => void;
  /** Stands below the message. */
  details?: ReactNode;
  /** What pays. */
  children: ReactNode;
}

/** Paying again would buy it a second time: once it is paid, the only way leads out. */
export const UntilPaid = ({ errorMessage, isPaid, onLeave, details, children }: Props) => (
  <>
    {errorMessage && (
      <Alert key={errorMessage} type={AlertTypes.Error} iconName={IconNames.Alert} label={errorMessage} />
    )}
    {details}
    {isPaid ? (
      <WayOut>
        <Button primary text={translate('label.accept')} onPress={onLeave} />
      </WayOut>
    ) : (
      children
    )}
  </>
);
