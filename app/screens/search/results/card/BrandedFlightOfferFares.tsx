import { useFlashListContext } from '@shopify/flash-list';
import { LayoutAnimation } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { bounce } from '@/animations/bounce';
import { Icon } from '@/components/Icon';
import { isMiles } from '@/config/currencies';
import { IconNames } from '@/config/icons';
import { settings } from '@/config/settings';
import { amountText } from '@/helpers/formattedAmount';
import { translate } from '@/i18n/translate';
import { getCurrencyLabelByCode } from '@/store/shopping/flightSummary/selectors';
import { getSearchMetadataCurrency } from '@/store/shopping/searchResults';
import { FamilyFares, type FareChoice } from './FamilyFares';
import { Amount, AmountLine, Amounts, Bar, Lowest, Quiet } from './fareBar.styles';

const hop = {
  animationName: bounce,
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in',
} as const;

interface Props extends FareChoice {
  /** The least that this flight costs. */
  amount: number;
  /** No other flight of the direction costs less. */
  isLowest: boolean;
  opened: boolean;
  onToggle: (id: string) => void;
}

/** From which price on there are fares. A press lists them above it, where the thumb is. */
export function BrandedFlightOfferFares({ amount, isLowest, opened, onToggle, ...choice }: Props) {
  const currency = useSelector(getSearchMetadataCurrency);
  const label = getCurrencyLabelByCode(currency);
  const list = useFlashListContext();
  const toggle = () => {
    // A row that is taken over by another flight meanwhile would fly across the screen.
    list?.getRef()?.prepareForLayoutAnimationRender();
    LayoutAnimation.configureNext({ duration: 600, update: { type: 'spring', springDamping: 0.8 } });
    onToggle(choice.offer.id);
  };
  return (
    <>
      {opened && <FamilyFares {...choice} />}
      <Bar
        accessibilityRole="button"
        accessibilityState={{ expanded: opened }}
        onPress={toggle}
        testID="flight-offer-fares"
      >
        <Amounts>
          <AmountLine>
            <Quiet>{translate('label.from')}</Quiet>
            <Amount>{amountText(amount, currency)}</Amount>
            <Quiet>{isMiles(currency) ? `${label}+ imp` : label}</Quiet>
          </AmountLine>
          {isLowest && <Lowest>{translate('gds.flights.sorting.lowestPrice')}</Lowest>}
        </Amounts>
        {choice.selectedId && !opened && <Icon name={IconNames.Checkbox} size={16} right={8} />}
        {settings.automatedRun !== 'true' && (
          <Animated.View style={hop}>
            <Icon name={opened ? IconNames.ChevronUp : IconNames.ChevronDown} size={24} />
          </Animated.View>
        )}
      </Bar>
    </>
  );
}
