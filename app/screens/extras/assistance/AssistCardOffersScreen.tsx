import type { RouteProp } from '@react-navigation/native';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { useHeader } from '@/components/navigation/useHeader';
import { isPage, openPage } from '@/components/openUrl';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import {
  getTravelAssistanceOffersBeginDate,
  getTravelAssistanceOffersEndDate,
  getTravelAssistanceOffersPassengerCount,
  getTravelAssistanceOffersProducts,
  getTravelAssistancePaymentLink,
  isFetchingTravelAssistancePaymentLink,
} from '@/store/shopping/travelAssistance';
import type { AppDispatch } from '@/store/types';
import { AssistCardErrors } from '../assistCardErrors';
import { AssistanceCardsList } from './AssistanceCardsList';

const Footer = styled.View`
  padding: 12px 20px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** Travel assistance for a booking: a plan is chosen here and paid on the partner's page. */
export function AssistCardOffersScreen({
  route: { params },
}: {
  route: RouteProp<{ AssistCardOffersScreen: { pnr: string } }, 'AssistCardOffersScreen'>;
}) {
  useHeader(translate('assist-card.header-title'), { blue: true });
  const navigation = useNavigation();
  const dispatch = useDispatch<AppDispatch>();
  const plans = useSelector(getTravelAssistanceOffersProducts);
  const beginDate = useSelector(getTravelAssistanceOffersBeginDate);
  const endDate = useSelector(getTravelAssistanceOffersEndDate);
  const passengers = useSelector(getTravelAssistanceOffersPassengerCount);
  const isLoading = useSelector(isFetchingTravelAssistancePaymentLink);
  const [selected, setSelected] = useState<number>();
  const plan = selected === undefined ? undefined : plans?.[selected];

  const select = async () => {
    if (!plan) return;
    const { productCode, rateCode, total } = plan;
    const { success, data } = await dispatch(
      getTravelAssistancePaymentLink({
        reservationCode: params.pnr,
        productCode,
        rateCode,
        beginDate: beginDate ?? '',
        endDate: endDate ?? '',
        total,
      }),
    );
    if (!navigation.isFocused()) return;
    if (success && isPage(data?.redirectUri)) {
      openPage(data.redirectUri).catch(noop);
      return;
    }
    const reasons = success ? undefined : data.description;
    const isInsured = Array.isArray(reasons) && reasons[0] === AssistCardErrors.alreadyPurchaseAC;
    const text = 'assist-card.error-screen';
    navigation.navigate('AssistCardErrorScreen', {
      headerTitle: translate('assist-card.header-title'),
      errorTitle: translate(isInsured ? `${text}.already-purchased-title` : `${text}.title`),
      errorDescription: translate(
        isInsured ? `${text}.already-purchased-description` : `${text}.description`,
      ),
      buttonText: translate(`${text}.button`),
      ...(isInsured && { showButton: false }),
    });
  };

  return (
    <ScreenWithLoader bottom color={theme.colors.white} isLoading={isLoading}>
      <AssistanceCardsList
        assistCardData={plans}
        beginDate={beginDate}
        endDate={endDate}
        passengersLength={passengers}
        onValueChange={setSelected}
      />
      <Footer>
        <Button
          primary
          text={translate('label.select')}
          disabled={!plan}
          onPress={select}
          testID="select-ancillaries-button"
        />
      </Footer>
    </ScreenWithLoader>
  );
}
