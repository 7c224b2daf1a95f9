import type { DocumentType } from '@/api/types/catalogs';
import type { PassengersData } from '@/store/shopping/passengersData';
import { getParsedPassengerData, replacePaymentDocumentTypeWithCodeGds } from './documentTypes';

const catalog = [{ code: 'DNI', codeGds: 'NI' }, { code: 'P' }] as DocumentType[];

test.each([
  ['DNI', 'NI'],
  ['P', 'P'],
  ['XX', ''],
])('a document of type %s is sent as "%s"', (type, sent) => {
  const payer = replacePaymentDocumentTypeWithCodeGds({ type: [type], number: '1' }, catalog);
  expect(payer).toEqual({ type: [sent], number: '1' });

  const filled = {
    type: 'ADT',
    passengerFormValues: { firstName: 'Ana', document: { documentType: [type] } },
  };
  const empty = { type: 'CHD', passengerFormValues: {} };
  const data = { passengers: [filled, empty], marketingEngagement: true } as unknown as PassengersData;
  expect(getParsedPassengerData(data, catalog)).toEqual({
    passengers: [
      { type: 'ADT', passengerFormValues: { firstName: 'Ana', document: { documentType: [sent] } } },
      empty,
    ],
    marketingEngagement: true,
  });
});
