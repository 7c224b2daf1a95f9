import { Box } from '@/components/Box';
import { Button } from '@/components/Button';
import { ScreenWithLoader } from '@/components/ScreenLoader';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { Footer, FooterButton } from '../Footer';
import { FlightState } from '../trip/FlightState';
import { Content, Instruction } from '../trip/Trip.styles';
import { PassengersRegistry } from './PassengersRegistry';
import { useSelectPassengersScreen } from './useSelectPassengersScreen';

export function SelectPassengersScreen() {
  const { flightItinerary, isFetching, continueButtonEnabled, onPress, ...registry } =
    useSelectPassengersScreen();

  return (
    <ScreenWithLoader bottom color={theme.colors.alabaster} isLoading={isFetching}>
      <Content testID="select-passengers-scroll">
        <FlightState flightItinerary={flightItinerary} />
        <Instruction>{translate('checkin.text-select-passengers')}</Instruction>
        <Box title={translate('checkin.passengers')}>
          <PassengersRegistry {...registry} />
        </Box>
      </Content>
      <Footer>
        <FooterButton>
          <Button
            primary
            text={translate('label.continue')}
            disabled={!continueButtonEnabled}
            onPress={onPress}
          />
        </FooterButton>
      </Footer>
    </ScreenWithLoader>
  );
}
