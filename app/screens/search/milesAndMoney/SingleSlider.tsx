import { useEffect, useState } from 'react';
import { Dimensions } from 'react-native';
import { useSelector } from 'react-redux';
import type { AwardMoneyTick } from '@/api/types/offers';
import { currencyTitles } from '@/config/currencies';
import { amountText } from '@/helpers/formattedAmount';
import { numberWithDot } from '@/helpers/numbers';
import { translate } from '@/i18n/translate';
import { getAwardMoneyTicks } from '@/store/shopping/milesAndCurrency';
import {
  Block,
  Bound,
  BoundMiles,
  Bounds,
  Bubble,
  MilesText,
  Passed,
  PesosText,
  Pointer,
  PointerInside,
  Slider,
  TaxText,
  Thumb,
  ThumbWay,
  Track,
  TrackArea,
} from './SingleSlider.styles';
import { bubbleShift, noTick, pointerLeft, tickAt } from './ticks';

const milesText = (miles: number) => `${numberWithDot(miles)} ${translate('exchange-detail.miles')}`;
const pesosText = (pesos: number) => `+ ${amountText(pesos)} ${currencyTitles.ARS}`;

/** The width of the window less what stands beside the track; after a turn of the phone, the whole of it. */
function useTrackWidth(): number {
  const [width, setWidth] = useState(() => Dimensions.get('window').width / 1.15);
  useEffect(() => {
    const listener = Dimensions.addEventListener('change', ({ window }) => setWidth(window.width));
    return () => listener.remove();
  }, []);
  return width;
}

const Limit = ({ tick, last }: { tick: AwardMoneyTick; last?: boolean }) => (
  <Bound $last={last}>
    <BoundMiles testID={last ? 'max-value-miles-test' : 'min-value-miles-test'}>
      {milesText(tick.awardAmount.amount)}
    </BoundMiles>
    <PesosText>{pesosText(tick.moneyAmount.amount)}</PesosText>
  </Bound>
);

interface Props {
  valueMiles: number;
  setValueMiles: (miles: number) => void;
}

/** How many miles to pay with, and the money that goes with them. */
export function SingleSlider({ valueMiles, setValueMiles }: Props) {
  const ticks = useSelector(getAwardMoneyTicks);
  const trackWidth = useTrackWidth();
  const [position, setPosition] = useState(0);
  const [pesos, setPesos] = useState(0);
  const first = ticks[0] ?? noTick;
  const firstMiles = first.awardAmount.amount;
  const firstPesos = first.moneyAmount.amount;

  useEffect(() => {
    setValueMiles(firstMiles);
    setPesos(firstPesos);
  }, [firstMiles, firstPesos, setValueMiles]);

  const move = (to: number) => {
    const tick = tickAt(ticks, to);
    if (!tick) return;
    setPosition(to);
    setValueMiles(tick.awardAmount.amount);
    setPesos(tick.moneyAmount.amount);
  };

  return (
    <Block>
      <Bubble $shift={bubbleShift(position, trackWidth)}>
        <MilesText testID="value-miles-test">{milesText(valueMiles)}</MilesText>
        <PesosText>{pesosText(pesos)}</PesosText>
      </Bubble>
      <Pointer $left={pointerLeft(position, trackWidth)}>
        <PointerInside />
      </Pointer>
      <TrackArea>
        <Track>
          <Passed $position={position} />
        </Track>
        <ThumbWay>
          <Thumb $position={position} />
        </ThumbWay>
        <Slider
          onValueChange={move}
          tapToSeek
          accessibilityLabel={translate('milesAndCurrency.combinable.title')}
          accessibilityValue={{ text: `${milesText(valueMiles)} ${pesosText(pesos)}` }}
          testID="miles-slider"
        />
      </TrackArea>
      <Bounds>
        <Limit tick={first} />
        <Limit tick={ticks.at(-1) ?? noTick} last />
      </Bounds>
      <TaxText>{translate('milesAndCurrency.combinable.tax-text')}</TaxText>
    </Block>
  );
}
