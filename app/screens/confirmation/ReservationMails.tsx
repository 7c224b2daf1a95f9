import { useState } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Link } from '@/components/Link';
import { text } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { getEmailAdditionError, isFetchingEmailAddition } from '@/store/postbooking/booking/selectors';
import type { Outcome } from '@/store/requestSlice';
import { getPurchaseMails } from '@/store/shopping/purchaseGeneration/selectors';
import { BookingEmailForm } from './BookingEmailForm';
import { PurchaseCard } from './PurchaseCard';

const most = 7;

const MainContainer = styled.View`
  row-gap: 8px;
`;

const Label = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const EmailText = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
`;

const ErrorMail = styled.Text`
  ${text('regular', 's14', 'monza')}
`;

const AddedMail = styled.Text`
  ${text('regular', 's14', 'greenLeaf')}
`;

interface Props {
  /** Sends the address to the airline. */
  onSubmit: (email: string) => Promise<Outcome<unknown>>;
}

/** Who gets the news of the new reservation. */
export function ReservationMails({ onSubmit }: Props) {
  const [emails, setEmails] = useState(useSelector(getPurchaseMails) ?? []);
  const [isFormShown, setIsFormShown] = useState(false);
  const [isAddedShown, setIsAddedShown] = useState(false);
  const isAdding = useSelector(isFetchingEmailAddition);
  const error = useSelector(getEmailAdditionError);

  const add = async (email: string) => {
    const { response } = await onSubmit(email);
    if (isEmpty(response?.data)) return;
    setEmails((listed) => [...listed, email]);
    setIsAddedShown(true);
    setIsFormShown(false);
  };

  return (
    <PurchaseCard
      title={translate('associated-mail-box.box-title')}
      headerIcon={IconNames.Mail}
      iconSize={12}
    >
      <MainContainer>
        <Label>{translate('associated-mail-box.sub-title')}</Label>
        {emails.map((email, index) => (
          // The same address may stand here twice.
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
          <EmailText key={index} testID="email-text-id">
            {email}
          </EmailText>
        ))}
        {emails.length < most && !isFormShown && (
          <Link
            onPress={() => {
              setIsFormShown(true);
              setIsAddedShown(false);
            }}
          >
            {translate('purchase-confirmation.add-email-button')}
          </Link>
        )}
        {isFormShown && (
          <>
            {error && <ErrorMail>{translate('associated-mail-box.email-error')}</ErrorMail>}
            <BookingEmailForm onHandleSubmit={add} disabled={isAdding} />
          </>
        )}
        {isAddedShown && (
          <AddedMail accessibilityLiveRegion="polite">
            {translate('associated-mail-box.email-added')}
          </AddedMail>
        )}
        {isAdding && <Label>{translate('associated-mail-box.checking')}</Label>}
      </MainContainer>
    </PurchaseCard>
  );
}
