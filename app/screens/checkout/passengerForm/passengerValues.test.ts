import type { DocumentType } from '@/api/types/catalogs';
import { emptyPassenger } from './passengerValues';

const catalog = [{ code: 'PAS' }, { code: 'PP' }] as DocumentType[];
const passport = { code: 'PAS', name: 'Pasaporte' };

test.each([
  ['one document', [passport], ['PAS']],
  ['one with another name in the catalog', [{ ...passport, auxiliaryCode: 'PP' }], ['PP']],
  ['one whose other name the catalog lacks', [{ ...passport, auxiliaryCode: 'P' }], ['PAS']],
  ['two', [passport, { code: 'DNI', name: 'DNI' }], []],
])('on a route that accepts %s', (_, accepted, chosen) => {
  expect(emptyPassenger(accepted, catalog).document.documentType).toEqual(chosen);
});
