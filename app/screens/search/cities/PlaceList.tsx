import type { ReactNode } from 'react';
import type { CitySuggestion } from '@/api/types/catalogs';
import { Icon } from '@/components/Icon';
import { theme } from '@/components/theme';
import { Heading, HeadingText, Place, Places, PlaceText } from './PlaceList.styles';
import { placeName } from './placeName';

interface Props {
  icon: string;
  title: string;
  places: readonly CitySuggestion[];
  onPress: (place: CitySuggestion) => void;
  /** Under the places, or in their stead. */
  children?: ReactNode;
}

export const PlaceList = ({ icon, title, places, onPress, children }: Props) => (
  <Places>
    <Heading>
      <Icon name={icon} size={24} color={theme.colors.madison} right={10} />
      <HeadingText>{title}</HeadingText>
    </Heading>
    {places.map((place) => (
      <Place key={place.id} onPress={() => onPress(place)}>
        <PlaceText>{placeName(place)}</PlaceText>
      </Place>
    ))}
    {children}
  </Places>
);
