import { useNavigation } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { images } from '@/components/images';
import { useHeader } from '@/components/navigation/useHeader';
import { useOnceInFront } from '@/components/navigation/useOnceInFront';
import { ScreenLoader } from '@/components/ScreenLoader';
import { translate } from '@/i18n/translate';
import { Notice } from '@/screens/checkin/notices/Notice';
import { fetchBooking } from '@/store/postbooking/booking/slice';
import { getBoardingPass } from '@/store/postbooking/checkin/boardingPass';
import type { AppDispatch } from '@/store/types';
import type { ChangeSeatRoutes } from './routes';

const texts = 'my-bookings.change-seat-success';

type Props = NativeStackScreenProps<ChangeSeatRoutes, 'ChangeSeatSuccess'>;

/** The seats are changed: back to the booking, with passes that know it. */
export function ChangeSeatSuccessScreen({ route }: Props) {
  const { pnr, lastName } = route.params;
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const onceInFront = useOnceInFront();
  const [isLoading, setLoading] = useState(false);
  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: null });

  const openBooking = async () => {
    setLoading(true);
    // Both name the seat. What fails is told at the booking, which offers to try again.
    await Promise.all([
      dispatch(getBoardingPass({ pnr, lastName, screen: route.name })),
      dispatch(fetchBooking(pnr, lastName)),
    ]);
    setLoading(false);
    onceInFront(() => navigation.navigate('Booking', { pnr, lastName }));
  };

  return (
    <>
      <Notice
        picture={images.successful_checkin}
        title={translate(`${texts}.title`)}
        subtitle={translate(`${texts}.subtitle`)}
        message={translate(`${texts}.message`)}
        button={{ text: translate(`${texts}.button`), onPress: openBooking, testID: 'go-to-my-bookings' }}
      />
      {isLoading && <ScreenLoader />}
    </>
  );
}
