import axios from 'axios';
import { useState } from 'react';
import { AppRegistry, FlatList, Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import type { SeatsMap } from '../../app/api/types/checkin';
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

/** Over the list. */
const page = {
  position: 'absolute',
  zIndex: 1,
  width: '100%',
  height: 844,
  backgroundColor: 'white',
} as const;
const seatsAddress = 'http://localhost:4010/v3/checkin/pnr/seats/VUELVE';

/** Every seat of a cabin as a box with its code: the measure for the app's seat map. */
function SeatGrid() {
  const [seats, setSeats] = useState<string[]>([]);
  const [selected, setSelected] = useState('');
  const open = async () => {
    const { data } = await axios.get<SeatsMap>(seatsAddress);
    setSeats(
      data.seatMapDetail.rows.flatMap((row) => row.seats?.map(({ code }) => `${row.rowNumber}${code}`) ?? []),
    );
  };
  if (seats.length === 0) return <Text onPress={open}>Mapa</Text>;
  return (
    <ScrollView style={page} contentContainerStyle={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {seats.map((seat) => (
        <Pressable
          key={seat}
          testID="seat-pressable"
          onPress={() => setSelected(seat)}
          style={{ width: 35, height: 40 }}
        >
          <Text>{seat === selected ? 'X' : seat}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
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
      <SeatGrid />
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
