import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Button } from '@/components/Button';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import type { UserReviewRoutes } from '../routes';
import { ErrorFrame, ErrorMessage, ErrorPicture, ErrorTitle } from './UserReview.styles';

/** The comment didn't go through; it is still in the form below. */
export const UserReviewFormErrorScreen = ({
  navigation,
}: NativeStackScreenProps<UserReviewRoutes, 'UserReviewFormErrorScreen'>) => (
  <Screen bottom color={theme.colors.white}>
    <ErrorFrame>
      <ErrorPicture />
      <ErrorTitle>{translate('user-review-form.error-form-title')}</ErrorTitle>
      <ErrorMessage>{translate('user-review-form.error-form-message')}</ErrorMessage>
      <Button
        primary
        text={translate('user-review-form.error-form-button')}
        onPress={() => navigation.goBack()}
      />
    </ErrorFrame>
  </Screen>
);
