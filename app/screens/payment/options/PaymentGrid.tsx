import { Fragment, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { Link } from '@/components/Link';
import { text, theme } from '@/components/theme';
import { CARDS_METHOD, paymentTypes } from '@/config/payment';
import { translate } from '@/i18n/translate';
import { getPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import type { PaymentOptionItem, PaymentOptionRow } from '@/store/shopping/paymentOptions/normalise';
import { getAmount, getCurrency } from '@/store/shopping/paymentOptions/selectors';
import { updateSelectedPaymentOptions } from '@/store/shopping/payments/slice';
import { PaymentMethodImage } from './PaymentMethodImage';
import { selectionFor } from './selectionFor';

interface Props {
  rows: readonly PaymentOptionRow[];
  currentCard?: number;
  scrollToTop?: () => void;
}

const Panel = styled.View`
  margin: 0 15px;
  padding: 12px;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.concrete};
`;

const Row = styled.View`
  row-gap: 8px;
`;

const Label = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Strong = styled.Text`
  ${({ theme }) => theme.fonts.semiBold()}
`;

const Tiles = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  row-gap: 6px;
`;

const Tile = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', activeOpacity: 0.6 })``;

const MoreArea = styled.View`
  align-items: flex-start;
`;

function RowLabel({ option, installments }: PaymentOptionRow) {
  const [first] = installments;
  if (!first) return <Strong>{translate('CHECKOUT_cash')}</Strong>;
  const isPlural = installments.length > 1 || Number(first) > 1;
  const terms = {
    [paymentTypes.FIXED_INSTALLMENTS]: translate('CHECKOUT_fixedInstallments'),
    [paymentTypes.INTEREST_FREE_INSTALLMENTS]: isPlural && translate('CHECKOUT_interestFreeInstallments'),
  }[option];
  return (
    <Label>
      <Strong>{installments.join(', ')} </Strong>
      {translate('CHECKOUT_installments')(isPlural)} {terms && <Strong>{terms}</Strong>}
    </Label>
  );
}

const shownAtFirst = 4;

interface OptionsProps extends Omit<Props, 'rows'> {
  row: PaymentOptionRow;
  isExpanded: boolean;
  onToggle: () => void;
}

function OptionsList({ row, currentCard, scrollToTop, isExpanded, onToggle }: OptionsProps) {
  const dispatch = useDispatch();
  const methods = useSelector(getPaymentMethods);
  const payment = { currency: useSelector(getCurrency), amount: Number(useSelector(getAmount)) };
  const { options } = row;
  const hidden = options.slice(shownAtFirst);

  const choose = (entry: PaymentOptionItem) => {
    const option = selectionFor(row, entry, payment, methods);
    dispatch(updateSelectedPaymentOptions({ option }, currentCard));
    if (currentCard !== CARDS_METHOD.SECOND) scrollToTop?.();
  };

  const tiles = (entries: readonly PaymentOptionItem[]) => (
    <Tiles>
      {entries.map((entry) => {
        const { method, issuer } = entry;
        return (
          <Tile
            key={`${issuer}-${method}`}
            onPress={() => choose(entry)}
            accessibilityLabel={methods.find(({ code }) => code === (issuer || method))?.name}
            testID={`payment-${method}-${method}`}
          >
            <PaymentMethodImage method={method} issuer={issuer} />
          </Tile>
        );
      })}
    </Tiles>
  );

  return (
    <>
      {options.length > 0 && tiles(options.slice(0, shownAtFirst))}
      {isExpanded && tiles(hidden)}
      {hidden.length > 0 && (
        <MoreArea>
          <Link size={theme.sizes.s14} onPress={onToggle}>
            {translate(`checkout.payment-methods.${isExpanded ? 'see-less' : 'see-more'}`)(hidden.length)}
          </Link>
        </MoreArea>
      )}
    </>
  );
}

/** Rows that offer several plans come last, the others from the most months to the fewest. */
function orderedRows(rows: readonly PaymentOptionRow[]): PaymentOptionRow[] {
  const hasSeveral = ({ installments }: PaymentOptionRow) => installments.length > 1;
  return [...rows.filter((row) => !hasSeveral(row)).reverse(), ...rows.filter(hasSeveral)];
}

/** One way to pay a row, with the cards that offer it: a press on one chooses it. */
export function PaymentGrid({ rows, ...choice }: Props) {
  const [expanded, setExpanded] = useState<PaymentOptionRow | null>(null);
  return (
    <Panel>
      {orderedRows(rows).map((row, index) => (
        <Fragment key={`${row.option}-${row.installments}`}>
          {index > 0 && <DottedLine withVerticalMargin />}
          <Row>
            <RowLabel {...row} />
            <OptionsList
              {...choice}
              row={row}
              isExpanded={row === expanded}
              onToggle={() => setExpanded(row === expanded ? null : row)}
            />
          </Row>
        </Fragment>
      ))}
    </Panel>
  );
}
