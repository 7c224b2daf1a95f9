import type { AwardMoneyTick } from '@/api/types/offers';

/** Nothing to choose from yet. */
export const noTick: AwardMoneyTick = { awardAmount: { amount: 0 }, moneyAmount: { amount: 0 } };

/** The tick under a position from 0 to 1: each has an equal share of the way, the first and the last a half. */
export const tickAt = (ticks: readonly AwardMoneyTick[], position: number): AwardMoneyTick | undefined =>
  ticks[Math.round((ticks.length - 1) * position)];

/** How far the bubble has moved to the right; it is half as wide as the track. */
export const bubbleShift = (position: number, trackWidth: number) => (position * trackWidth) / 2;

/** Where the bubble's pointer begins, from the left end of the track. */
export const pointerLeft = (position: number, trackWidth: number) =>
  trackWidth * (0.02 + position * (0.85 - 0.02));
