import { filterAndSortArrayByOrderProp } from './paymentOptionsOrder';

describe('the boxes of the payment screen', () => {
  const rule = (code: string, order: string | undefined, ...pointOfSale: string[]) => ({
    code,
    order,
    pointOfSale,
  });
  const codes = (rules: unknown) => filterAndSortArrayByOrderProp(rules).map(({ code }) => code);
  const usual = ['P1T', 'MP', 'P2T'];

  test.each([
    [
      'those of the app first',
      [rule('MP', '3', 'MOBILE_QY'), rule('P1T', '2', 'WEB_QY'), rule('P2T', '1', 'MOBILE_QY')],
      ['P2T', 'MP', 'P1T'],
    ],
    ['by number, not by text', [rule('MP', '10', 'MOBILE_QY'), rule('P1T', '9', 'MOBILE_QY')], ['P1T', 'MP']],
    ['unknown ones left out', [rule('XX', '1', 'MOBILE_QY'), rule('P1T', '2', 'MOBILE_QY')], usual],
    ['the usual order when all have one place', [rule('P2T', '1'), rule('P1T', '1')], usual],
    ['the usual order without places', [rule('P2T', undefined), rule('P1T', undefined)], usual],
    ['the usual order without a list', null, usual],
  ])('%s', (_, rules, expected) => {
    expect(codes(rules)).toEqual(expected);
  });
});
