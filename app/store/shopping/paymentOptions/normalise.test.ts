/*
 * Checks how an answer becomes the groups that are drawn: credit cards first, debit cards second,
 * and null for the rows of a group that has none. The two builders make plans of a brand alone and
 * plans of a bank, since the two are grouped differently.
 */
import { normalise } from './normalise';

const plain = (paymentMethod: string, prefix: number) => ({ paymentMethod, bins: [{ values: [prefix] }] });
const ofBank = (paymentMethod: string, issuer: string, prefix: number) => ({
  ...plain(paymentMethod, prefix),
  issuer,
});

describe('the ways to pay, as they are drawn', () => {
  it('shows one logo for a bank with all its brands, and leaves its card numbers to the brand', () => {
    const [credit] = normalise({
      interestFreeInstallments: {
        '3': [plain('VI', 411111), plain('MC', 511111), ofBank('VI', 'B', 422222), ofBank('MC', 'B', 522222)],
      },
    });
    // The two plans of the bank share one logo, and with two lists of card numbers behind it its
    // own list is emptied. VI and MC have one plan each and keep theirs.
    const options = credit?.rows?.[0]?.options ?? [];
    expect(options.map(({ issuer, method }) => issuer ?? method)).toEqual(['VI', 'MC', 'B']);
    expect(options[0]?.bins).toEqual([{ values: [411111] }]);
    expect(options[2]).toMatchObject({ bins: [], blockedBins: [] });
    expect(options[2]?.paymentMethods?.map(({ method }) => method)).toEqual(['VI', 'MC']);
  });

  it('orders the months as numbers, with the plans with interest in one row at the end', () => {
    const plans = { '12': [plain('VI', 1)], '3': [plain('MC', 1)], '6': [plain('VI', 1)] };
    const [credit] = normalise({ interestFreeInstallments: plans, fixedInstallments: plans });
    expect(credit?.rows?.map(({ installments }) => installments)).toEqual([
      ['3'],
      ['6'],
      ['12'],
      ['3', '6', '12'],
    ]);
    // MC leads because the plans are read from 3 months upwards. VI is offered for 6 and 12 months
    // but appears once.
    expect(credit?.rows?.[3]?.options).toEqual([{ method: 'MC' }, { method: 'VI' }]);
  });

  it.each([
    [
      'no debit cards, whatever their details',
      { debitCards: [], debitCardDetails: { '1': [plain('VD', 1)] } },
      null,
    ],
    [
      'debit cards without details',
      { debitCards: ['VD', 'VD', 'MD'] },
      [{ option: 'DEBIT_CARDS', installments: ['1'], options: [{ method: 'VD' }, { method: 'MD' }] }],
    ],
  ])('knows %s', (_, answer, rows) => {
    expect(normalise(answer)).toEqual([{ rows: null }, { rows }]);
  });

  it('files a debit card under its brand, and leaves its bank with the numbers it came with', () => {
    const [, debit] = normalise({
      debitCards: ['VD'],
      debitCardDetails: { '1': [plain('VD', 411111), ofBank('VD', 'B', 422222)] },
    });
    // Debit plans are matched by brand alone, so both plans land behind the first VD logo. None is
    // left for the bank's logo, which therefore passes through with its own numbers.
    const [brand, bank] = debit?.rows?.[0]?.options ?? [];
    expect(brand).toMatchObject({ bins: [], blockedBins: [] });
    expect(brand?.paymentMethods).toHaveLength(2);
    expect(bank).toEqual({ method: 'VD', issuer: 'B', bins: [{ values: [422222] }] });
  });
});
