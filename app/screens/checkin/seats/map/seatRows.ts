import type { SeatsMapRow, SeatsMapSeat, SlotType } from '@/api/types/checkin';
import { Characteristic } from '@/components/seatMap/characteristic';
import { IconNames } from '@/config/icons';

const aisle = Characteristic.Aisle;
const exitRow = 'X';

interface Slot {
  slotType: SlotType;
  characteristic: string;
}

type Item = typeof aisle | SeatsMapSeat | Slot;

/** One line of the cabin, from left to right. */
export interface BuiltRow {
  rowNumber?: number;
  items: Item[];
}

const isAtAisle = ({ seatCharacteristics }: SeatsMapSeat) => seatCharacteristics?.includes(aisle) ?? false;
const saysNothing = ({ seatCharacteristics }: SeatsMapSeat) => !seatCharacteristics?.length;

const isExistsAisle = (a: SeatsMapSeat, b: SeatsMapSeat): boolean =>
  (isAtAisle(a) && (isAtAisle(b) || saysNothing(b))) || (isAtAisle(b) && saysNothing(a));

const withAisles = (seats: readonly SeatsMapSeat[]) =>
  seats.flatMap((seat, index) => {
    const next = seats[index + 1];
    return next && isExistsAisle(seat, next) ? [seat, aisle] : [seat];
  });

/** The letters above the seats, with the aisles between them: those of the first row that has seats. */
export const buildHeader = (rows: readonly SeatsMapRow[]): string[] =>
  withAisles(rows.find(({ seats }) => seats)?.seats ?? []).map((item) =>
    item === aisle ? aisle : item.code,
  );

const exitOn = (characteristic: string): Slot => ({ slotType: 'EXIT_ROW', characteristic });

/** Doors and galleys stand at the sides: where one side is empty, it takes the room of two aisles. */
function placeSlots(slots: readonly Slot[]): Item[] {
  const areAllOn = (side: string) => slots.every(({ characteristic }) => characteristic === side);
  const isOn = (side: string, slot?: Slot) => slot?.characteristic === side;
  const items = slots.flatMap((slot, index): Item[] => {
    const [before, next] = [slots[index - 1], slots[index + 1]];
    const isApart =
      !before || (isOn(Characteristic.LeftSide, before) && isOn(Characteristic.RightSide, next));
    return next && isApart ? [slot, aisle] : [slot];
  });
  return [
    ...(areAllOn(Characteristic.RightSide) ? [aisle, aisle] : []),
    ...items,
    ...(areAllOn(Characteristic.LeftSide) ? [aisle, aisle] : []),
  ];
}

function itemsOf({ seats, slotDetail, rowCharacteristics }: SeatsMapRow): Item[] {
  if (!seats) return slotDetail ? placeSlots(slotDetail.slotCharacteristics ?? []) : [];
  const items = withAisles(seats);
  if (!rowCharacteristics?.includes(exitRow)) return items;
  return [exitOn(Characteristic.LeftSide), ...items, exitOn(Characteristic.RightSide)];
}

export const buildRows = (rows: readonly SeatsMapRow[]): BuiltRow[] =>
  rows.map((row) => ({ rowNumber: row.rowNumber, items: itemsOf(row) }));

/** Some places only take their room: they have no icon. */
export function getIconBySlot({ slotType, characteristic }: Slot): string {
  switch (slotType) {
    case 'DOOR':
    case 'EXIT_ROW':
      return characteristic === Characteristic.LeftSide ? IconNames.ChevronLeft : IconNames.ChevronRight;
    case 'GALLERY':
      return IconNames.Food;
    case 'LAVATORY':
      return IconNames.MaleFemale;
    default:
      return '';
  }
}
