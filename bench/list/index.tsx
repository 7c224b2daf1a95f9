import axios from 'axios';
import { useState } from 'react';
import { AppRegistry, FlatList, Pressable, Text, TextInput, View } from 'react-native';
import type { FlightOfferGroup, FlightOffersResponse } from '../../app/api/types/offers';

interface RowProps {
  offer: FlightOfferGroup;
  selected: boolean;
  onPress: () => void;
}

/** What a flight says at the least: when, and for how much. */
const Row = ({ offer: { legs, offers }, selected, onPress }: RowProps) => (
  <Pressable testID="flight-offer-card" onPress={onPress} style={{ height: 150, padding: 16 }}>
    <Text testID="flight-offer-fares">{selected ? 'Elegido' : 'Elegir'}</Text>
    {legs.map(({ segments: [flight] }) => (
      <Text key={flight?.flightNumber}>{`${flight?.departure} - ${flight?.arrival}`}</Text>
    ))}
    <Text>{offers[0]?.fare.total}</Text>
  </Pressable>
);

/** A field and nothing else: the measure for typing into the app's forms. */
function Field() {
  const [text, setText] = useState('');
  return <TextInput testID="plain-field" value={text} onChangeText={setText} />;
}

/** A plain list of flights: the measure for the app's. */
function List() {
  const [groups, setGroups] = useState<FlightOfferGroup[]>([]);
  const [selected, setSelected] = useState('');
  const search = async () => {
    setGroups([]);
    const { data } = await axios.get<FlightOffersResponse>('http://localhost:4010/v1/flights/offers?leg=');
    setGroups(Object.values(data.brandedOffers ?? {})[0] ?? []);
  };
  return (
    <View style={{ height: 844 }}>
      <Text onPress={search}>Buscar</Text>
      <Field />
      <FlatList
        data={groups}
        extraData={selected}
        keyExtractor={({ offers }) => offers[0]?.offerId ?? ''}
        renderItem={({ item }) => {
          const id = item.offers[0]?.offerId ?? '';
          return <Row offer={item} selected={id === selected} onPress={() => setSelected(id)} />;
        }}
      />
    </View>
  );
}

AppRegistry.registerComponent('list', () => List);
AppRegistry.runApplication('list', { rootTag: document.getElementById('root') });
