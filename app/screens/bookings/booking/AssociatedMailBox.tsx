import { useState } from 'react';
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { Box } from '@/components/Box';
import { Link } from '@/components/Link';
import { text } from '@/components/theme';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { BookingEmailForm } from '@/screens/confirmation/BookingEmailForm';
import { addBookingEmail } from '@/store/postbooking/booking/slice';
import type { AppDispatch } from '@/store/types';

const most = 7;

const Content = styled.View`
  row-gap: 8px;
`;

const Label = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const Email = styled.Text`
  ${text('semiBold', 's14', 'doveGray')}
`;

const Failure = styled.Text.attrs({ accessibilityRole: 'alert' })`
  ${text('regular', 's14', 'monza')}
`;

const Added = styled.Text.attrs({ accessibilityLiveRegion: 'polite' })`
  ${text('regular', 's14', 'greenLeaf')}
`;

interface Props {
  pnr: string;
  emails: readonly string[];
  onEmailAdded: (email: string) => void;
}

/** Who gets the news of the booking. */
export function AssociatedMailBox({ pnr, emails, onEmailAdded }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const [isVisibleEmailForm, setVisibleEmailForm] = useState(false);
  // Of this box: the store still knows how it ended for another booking.
  const [state, setState] = useState<'idle' | 'checking' | 'failed' | 'added'>('idle');

  const showForm = () => {
    setVisibleEmailForm(true);
    if (state === 'added') setState('idle');
  };

  const onHandleSubmit = async (email: string) => {
    setState('checking');
    const { response, failure } = await dispatch(addBookingEmail(pnr, email));
    if (failure || isEmpty(response.data)) {
      setState(failure ? 'failed' : 'idle');
      return;
    }
    onEmailAdded(email);
    setState('added');
    setVisibleEmailForm(false);
  };

  return (
    <Box title={translate('associated-mail-box.box-title')}>
      <Content>
        <Label>{translate('associated-mail-box.sub-title')}</Label>
        {emails.map((email, index) => (
          // The same address may stand here twice.
          // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows
          <Email key={index}>{email}</Email>
        ))}
        {emails.length < most && (
          <Link onPress={showForm}>{translate('associated-mail-box.add-email-button')}</Link>
        )}
        {isVisibleEmailForm && (
          <>
            {state === 'failed' && <Failure>{translate('associated-mail-box.email-error')}</Failure>}
            <BookingEmailForm onHandleSubmit={onHandleSubmit} disabled={state === 'checking'} />
          </>
        )}
        {state === 'added' && <Added>{translate('associated-mail-box.email-added')}</Added>}
        {state === 'checking' && <Label>{translate('associated-mail-box.checking')}</Label>}
      </Content>
    </Box>
  );
}
