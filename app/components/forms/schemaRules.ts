import { type AnyObject, array, string, type TestContext } from 'yup';
import type { DocumentType } from '@/api/types/catalogs';
import { type TextKey, translate } from '@/i18n/translate';

/** Says what is wrong with a text; whether there has to be one is a rule of its own. */
export const matching = (pattern: RegExp, message: TextKey) =>
  string().matches(pattern, { message: translate(message), excludeEmptyString: true });

export const chosen = (message: TextKey) => array().min(1, translate(message));

/** The catalog's expressions are written by people: one that is missing or can't be read refuses nobody. */
function fits(text: string, expression?: string | null): boolean {
  try {
    return new RegExp(expression ?? '').test(text);
  } catch {
    return true;
  }
}

function isNumberOf({ validationExpression, minDigits, maxDigits }: DocumentType, text: string): boolean {
  return (
    fits(text, validationExpression) &&
    text.length >= (minDigits ?? 0) &&
    text.length <= (maxDigits ?? Number.POSITIVE_INFINITY)
  );
}

/** The number of a document, whose type says how it is written: one that nobody knows takes any. */
export const documentNumber = (typeOf: (field: TestContext<AnyObject>) => DocumentType | undefined) =>
  string()
    .required(translate('form.document-number-required'))
    .test('number', translate('form.document-number-pattern'), (text = '', field) => {
      const type = typeOf(field);
      return !type || isNumberOf(type, text);
    });
