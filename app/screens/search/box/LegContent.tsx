import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { flightTypes } from '@/config/flightTypes';
import { IconNames } from '@/config/icons';
import { formatShortAndDate } from '@/helpers/dates';
import { translate } from '@/i18n/translate';
import {
  addLeg,
  getFilters,
  missingField,
  removeLeg,
  type SearchLeg,
  selectSuggestion,
  swapFields,
} from '@/store/shopping/searchFilters';
import { placeName } from '../cities/placeName';
import { Input, InputIcon } from './Input';
import { LegAction, LegActionText, LegHeader, LegTail, LegTitle, SwapArea } from './LegContent.styles';
import { SearchBoxRow } from './SearchBox.styles';

const mostLegs = 8;
/** A trip with several cities has at least these. */
const fixedLegs = 2;

interface Props {
  leg: SearchLeg;
  index: number;
  goToDates: (index: number) => void;
  isLastLeg: boolean;
}

const LegHeaderAction = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <LegAction onPress={onPress}>
    <LegActionText>{text}</LegActionText>
  </LegAction>
);

/** One flight of the search, or a flight and its way back. */
export function LegContent({ leg, index, goToDates, isLastLeg }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { legs, flightType } = useSelector(getFilters);
  const isRoundTrip = flightType === flightTypes.ROUND_TRIP;
  const hasSeveralCities = flightType === flightTypes.MULTIDESTINY;

  const next = legs.findIndex((other) => missingField(other, flightType)) === index;
  const nextField = next ? missingField(leg, flightType) : undefined;
  const previous = legs[index - 1];

  const city = (field: 'from' | 'to') => ({
    value: placeName(leg[field]),
    placeholder: translate(`SEARCH_${field}`),
    leftIcon: field === 'from' ? IconNames.AirplaneUp : IconNames.Inbound,
    next: nextField === field,
    freeEnd: 54,
    onPress: () =>
      navigation.navigate('CitySuggestionsScreen', {
        field,
        value: leg[field],
        filterItem: leg[field === 'from' ? 'to' : 'from']?.id ?? null,
        handleLocationChange: (place) => dispatch(selectSuggestion(place, field, index)),
      }),
    testID: `search-${field}`,
  });

  const date = (field: 'departure' | 'arrival') => ({
    value: formatShortAndDate(leg[field] || null),
    placeholder: translate(`SEARCH_${field}`),
    leftIcon: IconNames.Calendar,
    width: isRoundTrip ? 48 : 100,
    next: nextField === field,
    onPress: () => goToDates(index),
    testID: `search-${field}`,
  });

  return (
    <>
      {hasSeveralCities && (
        <LegHeader>
          <LegTitle>{`${translate('COMMON_leg')} ${index + 1}`}</LegTitle>
          {index >= fixedLegs && (
            <LegHeaderAction
              text={translate('SEARCH_removeLeg')}
              onPress={() => dispatch(removeLeg(index))}
            />
          )}
        </LegHeader>
      )}
      <SearchBoxRow>
        <Input {...city('from')} />
      </SearchBoxRow>
      <SearchBoxRow marginTop={8}>
        <Input {...city('to')} />
        <SwapArea>
          <InputIcon
            name={IconNames.SwapVertical}
            onPress={() => dispatch(swapFields(index))}
            accessibilityLabel={translate('SEARCH_swap')}
            testID={IconNames.SwapVertical}
          />
        </SwapArea>
      </SearchBoxRow>
      <SearchBoxRow marginTop={8}>
        <Input {...date('departure')} enabled={!previous || Boolean(previous.departure)} />
        {isRoundTrip && <Input {...date('arrival')} />}
      </SearchBoxRow>
      {hasSeveralCities && isLastLeg && legs.length < mostLegs && (
        <LegTail>
          <LegHeaderAction text={translate('SEARCH_addLeg')} onPress={() => dispatch(addLeg())} />
        </LegTail>
      )}
    </>
  );
}
