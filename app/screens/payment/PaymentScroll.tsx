import { type ReactNode, useRef } from 'react';
import type { KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import type { CardFormValues } from '@/store/shopping/payments/slice';
import type { Pay } from './purchaseEnd';

/** What the ways to pay are given, by one card or by several: the first card stands first. */
export interface PaymentBlockProps<Values = CardFormValues> {
  onSubmit: Pay<Values>;
  scrollToTop?: () => void;
  /** Asks for the payment options again, for the same total: without them nobody can pay. */
  onRetry: () => void;
}

interface Props<Values> extends Omit<PaymentBlockProps<Values>, 'scrollToTop'> {
  children: (block: PaymentBlockProps<Values>) => ReactNode;
}

/** Ways to pay that scroll: what follows a choice, or an attempt, begins at the top. */
export function PaymentScroll<Values>({ onSubmit, onRetry, children }: Props<Values>) {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const scrollTo = (animated: boolean) => scrollView.current?.scrollTo({ y: 0, animated });
  // The form empties itself: who comes back to it starts at its first field.
  const submit: typeof onSubmit = (values) => {
    // At once: what moves stops when another screen covers it.
    scrollTo(false);
    return onSubmit(values);
  };
  return (
    <KeyboardAvoidingViewHOC innerRef={scrollView}>
      {children({ onSubmit: submit, onRetry, scrollToTop: () => scrollTo(true) })}
    </KeyboardAvoidingViewHOC>
  );
}
