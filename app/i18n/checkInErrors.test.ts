import { checkInErrorMessageKeys, ErrorMessageKey, ServiceErrorMessage } from './checkInErrorKeys';
import { checkInErrorTexts } from './checkInErrorTexts';
import { translateCode } from './translate';

test('every key for a refused check-in leads to a text', () => {
  const { FORBIDDEN_SSR, ...single } = ErrorMessageKey;
  for (const key of Object.values(single)) expect([key, translateCode(key)]).not.toEqual([key, '']);
  expect(translateCode(`${FORBIDDEN_SSR}.WCHR`)).toContain('silla de ruedas');
  expect(checkInErrorMessageKeys[ServiceErrorMessage.PNR_PATTERN_WRONG]).toBe(
    ErrorMessageKey.PNR_PATTERN_WRONG,
  );
  expect(checkInErrorMessageKeys[ServiceErrorMessage.RESERVATION_INTERLINE]).toBeUndefined();
});

test('a traveller is never shown a code', () => {
  const codes = Object.values(checkInErrorTexts).filter((text) => !text.includes(' '));
  expect(codes).toEqual([]);
});

test('messages that differ in little stay apart, each with its code', () => {
  const text = (code: string) => checkInErrorTexts[code];
  expect(text('checkin.error.service.pnr-not-found')).toContain('asegúrese');
  expect(text('checkin.error.get-reservation-service.pnr-not-found')).toMatch(/asegurese.*correcto\.$/);
  expect(text('checkin.pnr.pattern')).toMatch(/asegurese.*correcto $/);
  expect(text('checkin.error.itinerary-service.reservation-from-sublos')).toContain('check.in en');
  expect(text('checkin.error.itinerary-service.ps-prefix-in-ticket-info')).toContain('check-in en');
  expect(text('checkin.error.flight-details-service.flight-status-is-CLOSE')).toBe(
    text('checkin.error.flight-details-service.flight-status-is-CLOSED'),
  );
});
