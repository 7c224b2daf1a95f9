import type { SeatRow, SeatSlot } from '@/api/types/seats';
import { Characteristic } from '@/components/seatMap/characteristic';
import { IconNames } from '@/config/icons';

export const SlotType = {
  Blank: 'BLANK',
  Seat: 'SEAT',
  Aisle: 'AISLE',
  Wing: 'WING',
  Galley: 'GALLEY',
  Door: 'DOOR',
  Lavatory: 'LAVATORY',
  ExitRow: 'EXIT_ROW',
  Exit: 'EXIT',
  Bulkhead: 'BULKHEAD',
} as const;

export type Place =
  | { kind: 'aisle' }
  | { kind: 'blank' }
  | { kind: 'nothing' }
  /** Without an icon it only takes its room. */
  | { kind: 'icon'; icon?: string }
  | { kind: 'seat'; code: string };

const has = (slot: SeatSlot | undefined, characteristic: string) =>
  slot?.seatCharacteristics?.includes(characteristic) ?? false;

/** What is drawn at one place of a row. */
export function placeOf(slot: SeatSlot, position: number, length: number): Place {
  if (slot.slotType === SlotType.Aisle) return { kind: 'aisle' };
  if ('code' in slot) return { kind: 'seat', code: slot.code ?? '' };
  if (!('slotType' in slot)) return { kind: 'nothing' };
  switch (slot.slotType) {
    case SlotType.Blank:
    case SlotType.Bulkhead:
      return { kind: 'blank' };
    case SlotType.Door: {
      const isLeft = has(slot, Characteristic.LeftSide) || position < length / 2;
      return { kind: 'icon', icon: isLeft ? IconNames.ChevronLeft : IconNames.ChevronRight };
    }
    case SlotType.Galley:
      return { kind: 'icon', icon: IconNames.Food };
    case SlotType.Lavatory:
      return { kind: 'icon', icon: IconNames.MaleFemale };
    default:
      return { kind: 'icon' };
  }
}

/** The first place of a row tells whether the row lies over the wing or at an exit. */
export function marksOf({ seats }: SeatRow) {
  const first = seats[0];
  return {
    isOverWing: first?.slotType === SlotType.Wing,
    isWingBegin: has(first, Characteristic.WingBegin),
    isWingEnd: has(first, Characteristic.WingEnd),
    isExit: has(first, Characteristic.Exit),
  };
}

const isSameSlot = (one: SeatSlot, other: SeatSlot) =>
  one === other ||
  (one.code === other.code &&
    one.available === other.available &&
    one.slotType === other.slotType &&
    one.prices?.total === other.prices?.total &&
    one.prices?.currency === other.prices?.currency &&
    one.prices?.rangeIndex === other.prices?.rangeIndex);

/** Every passenger has a map of their own, and most of their rows are alike. */
export const isSameRow = (one: SeatRow, other: SeatRow): boolean =>
  one === other ||
  (one.number === other.number &&
    one.seats.length === other.seats.length &&
    one.seats.every((slot, position) => isSameSlot(slot, other.seats[position] as SeatSlot)));
