import type { PaymentOptionOrderRule } from '@/api/types/payment';
import { channelId } from '@/config/buildConfig';

const { MOBILE_QY, WEB_QY } = channelId;
const ours = (code: string, name: string, order: string): PaymentOptionOrderRule => ({
  active: true,
  name,
  code,
  pointOfSale: [WEB_QY, MOBILE_QY],
  order,
});
const usual = [
  ours('P1T', 'One payment card', '1'),
  ours('MP', 'Mercado Pago', '2'),
  ours('P2T', 'Two Payment Card', '3'),
];

/** The boxes of the payment screen in their order: first what the airline orders for the app, then the rest. */
export function filterAndSortArrayByOrderProp(rules: unknown): PaymentOptionOrderRule[] {
  if (!Array.isArray(rules)) return usual;
  const known = rules.filter(({ code }: PaymentOptionOrderRule) => usual.some((rule) => rule.code === code));
  // One place for all of them says nothing about their order.
  if (new Set(known.map(({ order }) => order ?? null)).size < 2) return usual;
  const elsewhere = (rule: PaymentOptionOrderRule) => Number(!rule.pointOfSale?.includes(MOBILE_QY));
  return known.sort((a, b) => elsewhere(a) - elsewhere(b) || Number(a.order) - Number(b.order));
}
