import { useRef } from 'react';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { IconNames } from '@/config/icons';
import { formatDateShort, formatTime } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import {
  Content,
  DeleteBox,
  DeleteText,
  Message,
  Place,
  Pressable,
  Stripe,
  Texts,
  Title,
  When,
} from './NotificationCard.styles';

interface Props {
  id: string;
  title: string;
  text: string;
  date: string;
  isRead?: boolean;
  onPress: () => void;
  handleDelete: () => void;
  testID?: string;
}

const deletion = 'delete';

/** A message of the airline. A swipe to either side uncovers the button that deletes it. */
export function NotificationCard({
  title,
  text,
  date,
  isRead = false,
  onPress,
  handleDelete,
  testID,
}: Props) {
  const color = isRead ? theme.colors.dustyGray : theme.colors.blue;
  const remove = translate('notifications-message.delete');
  // In a browser the end of a swipe is a press too.
  const isSwiped = useRef(false);
  const onSwipe = () => {
    isSwiped.current = true;
  };
  const onSwipeEnd = () =>
    setTimeout(() => {
      isSwiped.current = false;
    }, 50);
  const renderDelete = () => (
    <DeleteBox onPress={handleDelete} testID="delete-box">
      <Icon name={IconNames.Delete} size={16} color={theme.colors.doveGray} />
      <DeleteText>{remove}</DeleteText>
    </DeleteBox>
  );
  return (
    <Place testID={testID}>
      <Swipeable
        renderLeftActions={renderDelete}
        renderRightActions={renderDelete}
        onSwipeableOpenStartDrag={onSwipe}
        onSwipeableCloseStartDrag={onSwipe}
        onSwipeableWillOpen={onSwipeEnd}
        onSwipeableWillClose={onSwipeEnd}
        testID="swipeable-wrapper"
      >
        <Content>
          <Pressable
            accessibilityRole="button"
            // Who can't swipe deletes it here.
            accessibilityActions={[{ name: deletion, label: remove }]}
            onAccessibilityAction={({ nativeEvent }) => {
              if (nativeEvent.actionName === deletion) handleDelete();
            }}
            onPress={() => {
              if (!isSwiped.current) onPress();
              // A swipe that a call broke off has no end.
              isSwiped.current = false;
            }}
            testID="box-content"
          >
            <Stripe $color={color} />
            <Texts>
              <Title $color={color}>{title}</Title>
              <Message>{text}</Message>
              <When>{`${formatDateShort(date, true)} ${formatTime(date)}`}</When>
            </Texts>
          </Pressable>
        </Content>
      </Swipeable>
    </Place>
  );
}
