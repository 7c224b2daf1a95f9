import {
  checkValidationErrorByFieldName,
  checkValidationErrorByKey,
  getOnlyOneOptionOrEmpty,
} from './fieldRules';

test('the server speaks until the field is touched, the form from then on', () => {
  const details = { 'card.number': ['label.close', 'label.back'], 'card.cvc': [] };
  expect(checkValidationErrorByKey(details, 'card.number', false)).toBe('Cerrar');
  expect(checkValidationErrorByKey({ email: ['gds.email.not-valid'] }, 'email')).toMatch(/no fue aceptado/);
  expect(checkValidationErrorByKey(details, 'card.number', true)).toBeNull();
  expect(checkValidationErrorByKey(details, 'card.cvc')).toBeNull();
  expect(checkValidationErrorByKey(undefined, 'card.number')).toBeNull();

  const errors = { number: 'Obligatorio' };
  expect(checkValidationErrorByFieldName('number', { number: true }, errors)).toBe('Obligatorio');
  expect(checkValidationErrorByFieldName('number', { cvc: true }, errors)).toBeUndefined();
  expect(checkValidationErrorByFieldName('number', undefined, errors)).toBeUndefined();
});

test.each([
  [[{ code: 'DNI', auxiliaryCode: 'NI' }], ['NI']],
  [[{ code: 'DNI', auxiliaryCode: '' }], ['DNI']],
  [[{ code: 'DNI' }, { code: 'PAS' }], []],
  [[], []],
])('the only option of %j is %j', (options, value) => {
  expect(getOnlyOneOptionOrEmpty(options)).toEqual(value);
});
