/*
 * Keeps registered phones in memory, each with an inbox it is given on registration.
 * `registerDevice` returns the phone already known under a token, or stores a new one whose inbox
 * `firstMessages` fills with texts and flight searches dated from today. `findDevice` and
 * `findMessage` then hand out the stored objects themselves, so a change made to a result stays in
 * the inbox.
 */
import type { InboxNotification } from '../../app/api/types/device';
import { today } from './places';
import { digits, findSeat } from './promotions';
import { daysAfter } from './timetable';

// Phones that registered for messages, each with its own inbox.

interface Device {
  code: string;
  fcmToken: string;
  notificationActive: boolean;
  profile?: unknown;
  inbox: InboxNotification[];
}

const devices = new Map<string, Device>();

const day = 86_400_000;
const daysFromNow = (days: number) => new Date(Date.now() + days * day);

function firstMessages(deviceCode: string): InboxNotification[] {
  const search = {
    cabinClassType: 'ECONOMY',
    flexDates: false,
    awardBooking: false,
    passengerQuantityMap: { ADT: 2, CHD: 0, INF: 0 },
  };
  const out = findSeat('BUE', 'BRC', daysAfter(today(), 30), 'Economy').day;
  // Starts from the day found for the outbound flight, not from today, so the outbound search has
  // to come first.
  const back = findSeat('BRC', 'BUE', daysAfter(out, 7), 'Economy').day;
  const messages: Omit<InboxNotification, 'id' | 'deviceCode' | 'createdDate' | 'isRead'>[] = [
    {
      notificationType: 'GENERAL',
      title: '¡Bienvenido a bordo!',
      message: 'Acá vas a encontrar las novedades de tus viajes.',
    },
    {
      ...search,
      notificationType: 'SEARCH_FLIGHT',
      title: 'Bariloche te espera',
      message: 'Volá ida y vuelta con la mejor tarifa de la temporada.',
      name: `promo-bariloche-${deviceCode}`,
      flightType: 'ROUND_TRIP',
      legs: [
        { from: 'BUE', to: 'BRC', departure: digits(out) },
        { from: 'BRC', to: 'BUE', departure: digits(back) },
      ],
    },
    {
      ...search,
      notificationType: 'UNFINISHED_SHOPPING',
      title: 'Tu viaje a Mendoza quedó a un paso',
      message: 'Guardamos tu búsqueda para que la termines cuando quieras.',
      name: `pending-mendoza-${deviceCode}`,
      flightType: 'ONE_WAY',
      legs: [{ from: 'BUE', to: 'MDZ', departure: digits(daysAfter(today(), 15)) }],
    },
  ];
  // As the fourth entry it gets an id such as `device-1-4` and a date three days back; the
  // reversal then puts it first.
  messages.push({
    notificationType: 'LINK_WEB',
    title: 'Tu opinión viaja con nosotros',
    message: 'Contanos cómo fue tu último vuelo.',
  });
  // The oldest first.
  return messages
    .map((message, index) => ({
      ...message,
      id: `${deviceCode}-${index + 1}`,
      deviceCode,
      createdDate: daysFromNow(-index).toISOString(),
      isRead: false,
    }))
    .reverse();
}

/** The same push token is the same phone. */
export function registerDevice(fcmToken: string): Device {
  const known = [...devices.values()].find((device) => device.fcmToken === fcmToken);
  if (known) return known;
  // Read before the new phone is stored, so the first one is `device-1`. Codes stay distinct
  // because nothing here removes a phone.
  const code = `device-${devices.size + 1}`;
  const device = { code, fcmToken, notificationActive: true, inbox: firstMessages(code) };
  devices.set(code, device);
  return device;
}

export const findDevice = (code?: string) => devices.get(code ?? '');

/**
 * Message ids begin with the code of their phone, so one id fits one inbox. The inbox comes along
 * so that a caller can work on the list that holds the message. An unknown or absent id gives
 * undefined.
 */
export function findMessage(id?: string) {
  for (const { inbox } of devices.values()) {
    const message = inbox.find((entry) => entry.id === id);
    if (message) return { message, inbox };
  }
}
