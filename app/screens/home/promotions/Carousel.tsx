import { useMemo } from 'react';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { formatDate } from '@/helpers/dates';
import type { PromotionOffer } from '@/store/home/promotions';
import { gap, useCardSize } from './cardSize';
import { Promotion } from './Promotion';

const Separator = styled.View`
  width: ${gap}px;
`;

/** The day on which the app was started. */
const startDay = formatDate(new Date(), 'YYYYMMDD');

const content = { paddingTop: 8, paddingBottom: 32, paddingHorizontal: gap };

interface Props {
  items: readonly PromotionOffer[];
  onItemClick: () => void;
}

/** Cards side by side; what has left is left out. */
export function Carousel({ items, onItemClick }: Props) {
  const { width } = useCardSize();
  const upcoming = useMemo(() => items.filter(({ departure }) => departure > startDay), [items]);
  return (
    <FlatList
      horizontal
      data={upcoming}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Promotion promotion={item} itemClickHandler={onItemClick} />}
      getItemLayout={(_, index) => ({ index, length: width + gap, offset: gap + (width + gap) * index })}
      ItemSeparatorComponent={Separator}
      initialNumToRender={2}
      showsHorizontalScrollIndicator={false}
      automaticallyAdjustContentInsets={false}
      decelerationRate={0}
      snapToInterval={width + gap}
      contentContainerStyle={content}
    />
  );
}
