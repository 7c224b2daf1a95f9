import { memo, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isOnlyOneOption } from '@/components/forms/fieldRules';
import { Input } from '@/components/forms/Input';
import { SelectableList } from '@/components/forms/SelectableList';
import { LostLists } from '@/components/LostLists';
import { translate } from '@/i18n/translate';
import { fetchMissingCatalogs } from '@/store/catalogs';
import { getPaymentMethods } from '@/store/shopping/catalogs/paymentMethods';
import { getCreditCardOptionsByIndex, getSelectedPaymentOptions } from '@/store/shopping/payments/selectors';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import type { AppDispatch, RootState } from '@/store/types';
import { fieldsOf, type SectionProps } from '../payer/section';
import { getCreditCardMaskPlaceHolder } from './cardNumber';
import { chooseBrand, chosenMethod, offeredCards } from './paymentCard';

/** The cards that can pay with what was chosen. */
export function useOfferedCards(currentCard: number) {
  const fitting = useSelector(useMemo(() => getCreditCardOptionsByIndex(currentCard), [currentCard]));
  const selection = useSelector(getSelectedPaymentOptions)[currentCard];
  const catalog = useSelector(getPaymentMethods);
  return useMemo(() => offeredCards(fitting, selection, catalog), [fitting, selection, catalog]);
}

interface Props extends SectionProps<CardFormValues['creditCard']> {
  currentCard: number;
  testID: string;
}

const usualDigits = [16];

/** The fields of a card. */
export const CreditCard = memo(function CreditCard({ currentCard, testID, ...section }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const cards = useOfferedCards(currentCard);
  const method = useSelector((state: RootState) => chosenMethod(state, currentCard));
  const digits = method?.digitCount?.length ? method.digitCount : usualDigits;
  const field = fieldsOf(section);
  return (
    <>
      <LostLists lists={['paymentMethods']} load={fetchMissingCatalogs} />
      <SelectableList
        label={translate('form.card')}
        options={cards}
        value={section.values.cardCode}
        isOnlyOneOption={isOnlyOneOption(cards)}
        onOptionSelected={(codes) => {
          // First the card numbers of the brand: the form checks the typed one against them.
          dispatch(chooseBrand(currentCard, codes[0]));
          section.setFieldValue(`${section.baseValidationKey}.cardCode`, codes);
        }}
        error={field('cardCode').error}
        testID={`${testID}-card`}
      />
      <Input
        {...field('number')}
        name="cardNumber"
        label={translate('form.card-number')}
        placeHolder={getCreditCardMaskPlaceHolder(digits[0] ?? 0)}
        mask={getCreditCardMaskPlaceHolder(Math.max(...digits)).replaceAll('X', '9')}
        autoComplete="cc-number"
        textContentType="creditCardNumber"
        testID={`${testID}-number`}
      />
      <Input
        {...field('expirationDate')}
        label={translate('form.expiration-date')}
        mask="99/9999"
        autoComplete="cc-exp"
        textContentType="creditCardExpiration"
        testID={`${testID}-expiration-date`}
      />
      <Input
        {...field('cvc')}
        name="cvc"
        label={translate('form.cvc')}
        keyboardType="number-pad"
        autoComplete="cc-csc"
        textContentType="creditCardSecurityCode"
        testID={`${testID}-cvc`}
      />
      <Input
        {...field('holderName')}
        name="holderName"
        label={translate('form.holder-name')}
        autoComplete="name"
        textContentType="creditCardName"
        testID={`${testID}-holder-name`}
      />
    </>
  );
});
