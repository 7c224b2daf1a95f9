import { type Ref, useCallback, useImperativeHandle, useState } from 'react';
import styled from 'styled-components/native';
import { Icon } from '@/components/Icon';
import { ModalFrame } from '@/components/modals/ModalFrame';
import {
  ButtonArea,
  Buttons,
  ButtonText,
  MessageArea,
  MessageText,
} from '@/components/modals/ModalFrame.styles';
import { theme } from '@/components/theme';
import { getPlatform } from '@/config/buildConfig';
import { IconNames } from '@/config/icons';
import { webLinks } from '@/config/webLinks';
import { NameEvent } from '@/helpers/analytics/events';
import { trackEventAnalytics } from '@/helpers/analytics/tracker';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import { openAddress } from '@/platform/browser';

export interface ReviewModalHandle {
  showModal: () => void;
}

interface Props {
  title: string;
  message: string;
  acceptText: string;
  cancelText: string;
  icon?: string;
  /** At every closing, in this order. */
  onCancel: () => void;
  onReset: () => void;
  onSaveScore: (score: number) => void;
  onAppRated: () => void;
  navigation: { navigate: (route: 'UserReviewNavigator') => void };
  ref?: Ref<ReviewModalHandle>;
}

const Stars = styled.View`
  flex-direction: row;
  justify-content: center;
  margin-top: 14px;
`;

const StarArea = styled.TouchableOpacity.attrs({ accessibilityRole: 'radio' })`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

const start = { visible: false, rating: 0, asksForComment: false };

const scores = [1, 2, 3, 4, 5];
/** From here on a rating is good for the store. */
const goodScore = 4;

const storePages: Record<string, string> = {
  ios: webLinks.APP_STORE_URL,
  android: webLinks.PLAY_STORE_URL,
};

function openStorePage() {
  const page = storePages[getPlatform()];
  if (page) openAddress(page).catch(noop);
}

/**
 * Asks for one to five stars. A good rating leads to the store; after a poor one the traveller is asked for a
 * comment, which goes to the airline.
 */
export function ReviewModal({
  title,
  message,
  acceptText,
  cancelText,
  icon = IconNames.Alert,
  onCancel,
  onReset,
  onSaveScore,
  onAppRated,
  navigation,
  ref,
}: Props) {
  const [{ visible, rating, asksForComment }, setState] = useState(start);
  const change = (changed: Partial<typeof start>) => setState((state) => ({ ...state, ...changed }));

  // It starts from the beginning each time; asked to open while it is, it stays as it is.
  const showModal = useCallback(
    () => setState((state) => (state.visible ? state : { ...start, visible: true })),
    [],
  );
  useImperativeHandle(ref, () => ({ showModal }), [showModal]);

  const recordClosing = () => {
    onCancel();
    onReset();
  };

  const close = () => {
    recordClosing();
    change({ visible: false });
  };

  const cancel = () => {
    trackEventAnalytics(NameEvent.USER_CANCEL_REVIEW_REQUEST);
    close();
  };

  const rate = (score: number) => {
    onSaveScore(score);
    change({ rating: score });
  };

  const accept = () => {
    if (rating === 0) return;
    if (asksForComment) {
      navigation.navigate('UserReviewNavigator');
      close();
    } else if (rating < goodScore) {
      recordClosing();
      change({ asksForComment: true });
    } else {
      onAppRated();
      trackEventAnalytics(NameEvent.USER_NAVIGATE_TO_STORE);
      openStorePage();
      close();
    }
  };

  return (
    <ModalFrame
      visible={visible}
      onClose={cancel}
      title={asksForComment ? translate('modal-review.title') : title}
      icon={icon}
      width="285px"
      background={theme.colors.alabaster}
      testID="modal"
    >
      <MessageArea>
        <MessageText $centered>{asksForComment ? translate('modal-review.message') : message}</MessageText>
        {!asksForComment && (
          <Stars accessibilityRole="radiogroup" testID="stars-container">
            {scores.map((score) => (
              <StarArea
                key={score}
                accessibilityLabel={translate('modal-review.stars')(score)}
                accessibilityState={{ checked: rating === score }}
                onPress={() => rate(score)}
              >
                <Icon
                  name={rating >= score ? IconNames.StarRateSelected : IconNames.StarRated}
                  size={24}
                  color={rating >= score ? theme.colors.galliano : theme.colors.black}
                />
              </StarArea>
            ))}
          </Stars>
        )}
      </MessageArea>
      <Buttons>
        <ButtonArea $quiet onPress={cancel}>
          <ButtonText>{asksForComment ? translate('modal-review.cancel') : cancelText}</ButtonText>
        </ButtonArea>
        <ButtonArea onPress={accept}>
          <ButtonText>{asksForComment ? translate('modal-review.accept') : acceptText}</ButtonText>
        </ButtonArea>
      </Buttons>
    </ModalFrame>
  );
}
