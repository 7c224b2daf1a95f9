import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { Alert, AlertTypes } from '@/components/Alert';
import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { ConfirmationModal, type ConfirmationModalHandle } from '@/components/modals/ConfirmationModal';
import { useHeader } from '@/components/navigation/useHeader';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { translate } from '@/i18n/translate';
import { getLegs, getProductBreakdown } from '@/store/shopping/flightSummary/selectors';
import type { SearchRoutes } from '../routes';
import { Fare } from './Fare';
import { BoxWrapper, FlightSummaryWrapper } from './FlightSummaryScreen.styles';
import { Legs } from './Legs';
import { Title } from './Title';
import { useFlightSummary } from './useFlightSummary';

type Props = NativeStackScreenProps<SearchRoutes, 'FlightSummary'>;

/** The chosen flights with their final price: the last look before buying. */
export function FlightSummaryScreen({ navigation }: Props) {
  useHeader(translate('screenNames.flight-summary'), { blue: true });
  const dialog = useRef<ConfirmationModalHandle>(null);
  const legs = useSelector(getLegs);
  const hasPrice = useSelector(getProductBreakdown) !== null;
  const { summary, baggageModalMessage, isLoading, onBuyPress, handleBuy } = useFlightSummary(() =>
    dialog.current?.showModal(),
  );

  return (
    <ScreenWithLoader bottom isLoading={isLoading}>
      <ScrollView>
        <FlightSummaryWrapper>
          <Title />
          {summary && (
            <>
              <Box title={translate('flight-summary.your-flights-box-title')}>
                <Legs
                  legs={legs}
                  flightType={summary.summaryMetadata.flightType}
                  onLegPress={(segments, legIndex) =>
                    navigation.navigate('FlightDetails', { segments, legIndex })
                  }
                />
              </Box>
              <BoxWrapper>
                <Box title={translate('flight-summary.final-total-fare-box-title')}>
                  <Fare />
                </Box>
              </BoxWrapper>
            </>
          )}
          {!summary && !isLoading && (
            <Alert type={AlertTypes.Warning} label={translate('flight-summary.not-available')} />
          )}
          <Button
            primary
            text={translate('flight-summary.button-label')}
            disabled={!summary || !hasPrice}
            onPress={onBuyPress}
            testID="buy-button"
          />
        </FlightSummaryWrapper>
      </ScrollView>
      <ConfirmationModal
        ref={dialog}
        message={baggageModalMessage}
        noCancelButton
        acceptText={translate('label.accept')}
        onAccept={handleBuy}
      />
    </ScreenWithLoader>
  );
}
