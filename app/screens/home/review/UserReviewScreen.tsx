import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { getPlatform } from '@/config/buildConfig';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { translate } from '@/i18n/translate';
import { getAppScore, updateRateApp } from '@/store/home/userReviewApp';
import { isSendingReview, sendUserReviewData } from '@/store/home/userReviewAppData';
import {
  getLoyaltyMemberCode,
  getLoyaltyMemberFirstName,
  getLoyaltyMemberLastName,
} from '@/store/postbooking/loyalty/member';
import type { AppDispatch, RootState } from '@/store/types';
import { getAppVersion } from '@/store/version';
import type { UserReviewRoutes } from '../routes';
import { FormFrame, Subtitle, Title } from './UserReview.styles';
import { UserReviewForm, type UserReviewValues } from './UserReviewForm';

/** Who writes, and of what: as it is when the form opens. */
const getStart = (state: RootState) => ({
  values: {
    firstName: getLoyaltyMemberFirstName(state),
    lastName: getLoyaltyMemberLastName(state),
    email: '',
    comment: '',
    acceptConditions: false,
    privacyPolicy: false,
  },
  sender: {
    appScore: getAppScore(state),
    appVersion: getAppVersion(state),
    devicePlatform: getPlatform(),
    membershipCode: getLoyaltyMemberCode(state) ?? null,
  },
});

/** What the traveller would like to be better. */
export function UserReviewScreen({
  navigation,
}: NativeStackScreenProps<UserReviewRoutes, 'UserReviewScreen'>) {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const [{ values, sender }] = useState(() => getStart(store.getState()));
  const isSending = useSelector(isSendingReview);
  const thanks = useRef<ConfirmationModalHandle>(null);

  useEffect(() => {
    trackEventAnalytics(NameEvent.USER_INITIATES_FORM_REVIEW);
  }, []);

  const send = async ({ firstName = '', lastName = '', email, comment }: UserReviewValues) => {
    trackEventAnalytics(NameEvent.USER_COMPLETE_FORM_REVIEW);
    const status = await dispatch(sendUserReviewData({ ...sender, firstName, lastName, email, comment }));
    if (status === 201) {
      dispatch(updateRateApp());
      thanks.current?.showModal();
    } else {
      navigation.navigate('UserReviewFormErrorScreen');
    }
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={isSending}>
      <KeyboardAvoidingViewHOC>
        <FormFrame>
          <Title>{translate('user-review-form.title')}</Title>
          <Subtitle>{translate('user-review-form.subtitle')}</Subtitle>
          <UserReviewForm initialData={values} onSubmit={send} />
        </FormFrame>
      </KeyboardAvoidingViewHOC>
      <ConfirmationModal
        ref={thanks}
        noIcon
        noCancelButton
        title={translate('user-review-form.modal-title')}
        message={translate('user-review-form.modal-message')}
        acceptText={translate('user-review-form.modal-accept')}
        onAccept={() => navigation.goBack()}
      />
    </ScreenWithLoader>
  );
}
