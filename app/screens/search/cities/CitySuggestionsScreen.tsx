import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getNetworkError } from '@/api/failures';
import { Alert, AlertTypes } from '@/components/Alert';
import { FieldScreen } from '@/components/forms/FieldScreen';
import { SpinnerLoader } from '@/components/SpinnerLoader';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import { getSuggestionValues, isFetchingSuggestions } from '@/store/shopping/suggestions';
import type { SearchRoutes } from '../routes';
import { NoNetwork } from './NoNetwork';
import { PlaceList } from './PlaceList';
import { Note } from './PlaceList.styles';
import { useCityPicker } from './useCityPicker';

const citySuggestionPlaceholders = {
  from: 'label.type-origin',
  to: 'label.type-destination',
} as const;

/** Answers come with every letter: most of them too soon for a wait to be worth showing. */
function Waiting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <SpinnerLoader />;
}

/** Where to, or where from: the places chosen lately, and those that match what is typed. */
export function CitySuggestionsScreen({
  route: { params },
}: {
  route: RouteProp<SearchRoutes, 'CitySuggestionsScreen'>;
}) {
  const { text, type, choose, recentPlaces, isSearch, hasFailed, retry } = useCityPicker(params);
  const isFetching = useSelector(isFetchingSuggestions);
  const suggestions = useSelector(getSuggestionValues);
  const hasNoNetwork = useSelector(getNetworkError);

  const renderResults = () => {
    if (hasNoNetwork) return <NoNetwork />;
    if (!isSearch) {
      return (
        <PlaceList
          icon={IconNames.Search}
          title={translate('SEARCH_recentSearches')}
          places={recentPlaces}
          onPress={choose}
        >
          {recentPlaces.length === 0 && <Note>{translate('SEARCH_typePlace')}</Note>}
        </PlaceList>
      );
    }
    if (isFetching) return <Waiting />;
    if (hasFailed) {
      return (
        <Alert
          type={AlertTypes.Error}
          iconName={IconNames.Alert}
          label={translate('SEARCH_placesFailed')}
          button={translate('errors.retry')}
          onButtonPress={retry}
        />
      );
    }
    const places = suggestions.filter(({ id }) => id !== params.filterItem);
    return (
      <PlaceList icon={IconNames.Place} title={translate('SEARCH_places')} places={places} onPress={choose}>
        {places.length === 0 && <Note>{translate('SEARCH_noPlaces')}</Note>}
      </PlaceList>
    );
  };

  return (
    <FieldScreen
      value={text}
      placeholder={translate(citySuggestionPlaceholders[params.field])}
      actionButtonText={translate('label.clear')}
      onValueChange={type}
      shouldNotBlockOnError
    >
      {renderResults()}
    </FieldScreen>
  );
}
