/** What a seat or a place in the cabin has about it. */
export const Characteristic = {
  Aisle: 'AISLE',
  Center: 'CENTER',
  LeftSide: 'LEFT_SIDE',
  OverWing: 'OVER_WING',
  WingBegin: 'WING_BEGIN',
  WingEnd: 'WING_END',
  RightSide: 'RIGHT_SIDE',
  Window: 'WINDOW',
  Exit: 'EXIT',
} as const;
