import { Fragment, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { SpinnerLoader } from '@/components/SpinnerLoader';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import type { PaymentOptionGroup } from '@/store/shopping/paymentOptions/normalise';
import { isFetchingPaymentOptions } from '@/store/shopping/paymentOptions/selectors';
import { PaymentGrid } from './PaymentGrid';

interface Props {
  groups: readonly PaymentOptionGroup[] | null;
  headerOf: (kind?: string) => ReactNode;
  currentCard?: number;
  scrollToTop?: () => void;
  onRetry: () => void;
}

/** All ways to pay with a card, the credit cards first. Without any, a way to ask for them again. */
export function OptionGrids({ groups, headerOf, onRetry, ...choice }: Props) {
  const isFetching = useSelector(isFetchingPaymentOptions);
  const offered = groups?.flatMap(({ rows }) => (rows?.length ? [rows] : [])) ?? [];
  if (offered.length > 0) {
    return offered.map((rows) => (
      <Fragment key={rows[0]?.option}>
        {headerOf(rows[0]?.option)}
        <PaymentGrid {...choice} rows={rows} />
      </Fragment>
    ));
  }
  if (isFetching) return <SpinnerLoader />;
  return (
    <Alert
      type={AlertTypes.Error}
      iconName={IconNames.Alert}
      label={translate('errors.server.description')}
      button={translate('errors.retry')}
      onButtonPress={onRetry}
    />
  );
}
