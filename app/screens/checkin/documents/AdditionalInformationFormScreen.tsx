import { useSelector } from 'react-redux';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { isFetchingCheckinPassengerData } from '@/store/postbooking/checkin/checkinPassengerData';
import { useCheckInMachineContext } from '../machine/service';
import { AdditionalDocuments } from './AdditionalDocuments';

export function AdditionalInformationFormScreen() {
  const { goBack } = useCheckInMachineContext();
  const isFetching = useSelector(isFetchingCheckinPassengerData);
  useHeader(translate('checkin.checkin-header'), { blue: true, onBack: goBack });

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isFetching}>
      <AdditionalDocuments />
    </ScreenWithLoader>
  );
}
