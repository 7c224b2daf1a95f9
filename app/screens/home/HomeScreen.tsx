import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { FeatureFlag } from '@/components/FeatureFlags';
import { Screen } from '@/components/Screen';
import { FeatureFlagsNames } from '@/config/featureFlags';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { hasPromotionsData, isFetchingPromotions } from '@/store/home/promotions';
import { resetPurchase, saveUserReviewScore, updateDate, updateRateApp } from '@/store/home/userReviewApp';
import { CheckInButton } from './CheckInButton';
import { Header } from './Header';
import { Content, Heading, Horizon, PromotionsFrame } from './HomeScreen.styles';
import { Promotions } from './promotions/Promotions';
import { PromotionsLoader } from './promotions/PromotionsLoader';
import { ReviewModal } from './review/ReviewModal';
import { useReviewPrompt } from './review/useReviewPrompt';
import { useHome } from './useHome';
import { WhatsappFloatingButton } from './WhatsappFloatingButton';

const question = 'modal-review.user-review';

/** The first screen of the app. */
export function HomeScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const hasPromotions = useSelector(hasPromotionsData);
  const isFetching = useSelector(isFetchingPromotions);
  const bookings = useHome();
  const reviewModal = useReviewPrompt();

  return (
    <Screen noSafeArea>
      <Content>
        <Header />
        <CheckInButton bookings={bookings} />
        {isFetching && <PromotionsLoader />}
        {hasPromotions && (
          <PromotionsFrame>
            <Heading>{translate('promotions.best-promotions')}</Heading>
            <Promotions />
          </PromotionsFrame>
        )}
        {!isFetching && !hasPromotions && <Horizon />}
      </Content>
      <WhatsappFloatingButton />
      <FeatureFlag name={FeatureFlagsNames.USER_REVIEW_APP}>
        <ReviewModal
          ref={reviewModal}
          icon={IconNames.Message}
          title={translate(`${question}.title`)}
          message={translate(`${question}.message`)}
          acceptText={translate(`${question}.accept`)}
          cancelText={translate(`${question}.cancel`)}
          onCancel={() => dispatch(updateDate())}
          onReset={() => dispatch(resetPurchase())}
          onSaveScore={(score) => dispatch(saveUserReviewScore(score))}
          onAppRated={() => dispatch(updateRateApp())}
          navigation={navigation}
        />
      </FeatureFlag>
    </Screen>
  );
}
