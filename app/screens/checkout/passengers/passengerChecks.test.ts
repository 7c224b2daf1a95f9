import type { PassengerEntry } from '@/store/shopping/passengersData';
import { passengersHaveMinimumAge, passengersHaveRepeatedDocuments } from './passengerChecks';

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2024-03-05T08:00:00-03:00') }));
afterEach(() => jest.useRealTimers());

const born = (...dates: string[]) =>
  dates.map((birthDate) => ({ passengerFormValues: { birthDate } }) as PassengerEntry);

test.each([
  ['INTERLINE', ['06/03/2007', '05/03/2019'], false],
  ['INTERLINE', ['05/03/2007', '05/03/2019'], true],
  ['BRANDED', ['05/03/2014'], true],
])('on a trip of type %s, born on %s, they may fly: %s', (summaryType, dates, allowed) => {
  expect(passengersHaveMinimumAge(summaryType, born(...dates))).toBe(allowed);
});

const holding = (...documents: string[]) =>
  documents.map((text) => {
    const [documentType, documentNumber, issuingCountry] = text.split(' ');
    const document = { documentType: [documentType], documentNumber, issuingCountry: [issuingCountry] };
    return { passengerFormValues: { document } } as PassengerEntry;
  });

test.each([
  [['DNI 1 AR', 'PAS 1 AR', 'DNI 1 CL', 'DNI 2 AR'], false],
  [['PAS a1 AR', 'PAS A1 AR'], false],
  [['DNI 1 AR', 'DNI 2 AR', 'DNI 1 AR'], true],
])('%s: a document twice is %s', (documents, repeated) => {
  expect(passengersHaveRepeatedDocuments(holding(...documents))).toBe(repeated);
});
