import { englishDictionary } from './en/dictionary';
import { spanishDictionary } from './es/dictionary';
import { getCurrentLocale, setLocale, translate, translateCode, translateHeaderText } from './translate';

type Group = { [name: string]: unknown };
const kind = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Every value with its key. */
const leaves = (group: Group, path = ''): [string, unknown][] =>
  Object.entries(group).flatMap(([name, value]) =>
    kind(value) === 'object' ? leaves(value as Group, `${path}${name}.`) : [[path + name, value]],
  );

test.each([
  ['one stop', translate('label.one-stop'), '1 escala'],
  ['three stops', translate('label.stops')(3), '3 escalas'],
  ['an adult', translate('general.adults')({ plural: false }), 'Adulto'],
  ['babies', translate('general.infants')({ plural: true }), 'Bebés'],
  ['two seats left', translate('flight-offer-card.available-seats')(2), 'Quedan 2 lugares'],
  ['one seat left', translate('flight-offer-card.available-seats')(1), 'Queda 1 lugar'],
  ['one payment', translate('purchase-details.installments.number')(1), '1 cuota sin interés'],
  ['six payments', translate('purchase-details.installments.number')(6, '20,5'), '6 cuotas de 20,5%'],
  ['fewer options', translate('checkout.see-more-options')(3, false), 'Ver 3 opciones menos'],
  [
    'an operation, which comes after its position',
    translate('checkout.mercado-pago.error-screen.numbers-operation')(123, 2),
    'Número de operación 2: 123',
  ],
  [
    'a pending payment, whose channel comes first',
    translate('my-bookings.booking.pending-afop')('05/03', '18:00', 'Rapipago'),
    'Tu reserva está pendiente de ser abonada por Rapipago. Tenés tiempo hasta el 05/03 a las 18:00 hs para pagar',
  ],
  [
    'missing miles, with the marks of the bold words',
    translate('milesMessage.text-miles-message')('1.000', '500'),
    'Tu #saldo #en #millas es de 1.000, para realizar la \ncompra #necesitas #500 #millas #más.',
  ],
  ['a key with brackets', translate('form.check-in-accept-conditions[1]'), 'condiciones'],
  ['blanks at both ends', translate('form.checkout-accept-conditions[4]'), ' Conozco la información sobre '],
  ['two blanks at the end', translate('calendar-flight-bar.outbound'), 'IDA  '],
  ['the first day of the week', translate('COMMON_days')[0], 'Domingo'],
  ['the last month', translate('COMMON_monthsShort')[11], 'Dic'],
])('%s', (_, text, expected) => {
  expect(text).toBe(expected);
});

test("the sender's address occurs once, so that it can be cut out and underlined", () => {
  const address = translate('send-email.email');
  expect(translate('send-email.email-verification-text')(address).split(address)).toHaveLength(2);
});

test('no text is missing', () => {
  const empty = leaves(spanishDictionary).filter(([, value]) => value === '' || value === undefined);
  expect(empty).toEqual([['checkin.infant-title', '']]);
});

test('every English text has a Spanish one of the same kind', () => {
  const spanish = new Map(leaves(spanishDictionary));
  for (const [key, value] of leaves(englishDictionary))
    expect([key, kind(spanish.get(key))]).toEqual([key, kind(value)]);
});

test('a misspelt key does not compile, one put together from a known value does', () => {
  const flightType = 'ONE_WAY' as 'ONE_WAY' | 'ROUND_TRIP';
  const text: string = translate(`COMMON_${flightType}`);
  expect(text).toBe('Sólo ida');
  // @ts-expect-error
  expect(translate('label.continu')).toBe('');
});

test.each([
  ['INVALID_REQUEST', translate('INVALID_REQUEST')],
  ['gds.booking.warn.unticketedWarning', translate('gds.booking.warn.unticketedWarning')],
  [
    'checkin.error.message.forbidden-ssr.XBAG',
    'No se puede realizar el check-in de un pasajero con equipaje extra',
  ],
  ['gds.booking.warn.somethingNew', ''],
  ['invalid_request', ''],
  ['', ''],
  ['gds.booking', ''],
  ['label.stops', ''],
  ['COMMON_days', ''],
  ['COMMON_days.0', ''],
  ['constructor.name', ''],
  ['label.__proto__', ''],
  ['INVALID_REQUEST.length', ''],
])('a server sends the key "%s"', (key, text) => {
  expect(translateCode(key)).toBe(text);
});

test('the language is Spanish until it is changed', () => {
  expect(getCurrentLocale()).toBe('es');
  setLocale('en');
  try {
    expect(translate('label.stops')(2)).toBe('2 stops');
    expect(translateCode('checkin.name')).toBe('');
  } finally {
    setLocale('es');
  }
  const title = translateHeaderText('status.header-title');
  expect(title({})).toEqual({ title: translate('status.header-title') });
  expect(title({ screenProps: { language: 'en' } })).toEqual({ title: 'Flight status' });
});
