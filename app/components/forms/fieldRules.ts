import { translate, translateCode } from '@/i18n/translate';

type Messages = Readonly<Record<string, readonly string[] | undefined>>;

/** The form's own message, once the field was touched. */
export const checkValidationErrorByFieldName = (
  fieldName: string,
  touched?: Readonly<Record<string, unknown>> | null,
  errors?: Readonly<Record<string, unknown>> | null,
): string | undefined =>
  (touched?.[fieldName] && errors?.[fieldName] ? errors[fieldName] : undefined) as string | undefined;

/** What the server said about a field, until it is touched again. It may say so in words that the app doesn't know. */
export function checkValidationErrorByKey(
  validationDetails: Messages | null | undefined,
  key: string,
  touched?: unknown,
): string | null {
  const code = validationDetails?.[key]?.[0];
  return code === undefined || touched ? null : translateCode(code) || translate('form.refused');
}

export const isOnlyOneOption = (options?: readonly unknown[] | null): boolean => options?.length === 1;

/** The value of a field that has nothing to choose from. */
export function getOnlyOneOptionOrEmpty(
  options?: readonly { code: string; auxiliaryCode?: string | null }[] | null,
): string[] {
  const [only] = options ?? [];
  return only && isOnlyOneOption(options) ? [only.auxiliaryCode || only.code] : [];
}

const findByCode = <Item extends { code?: string | null }>(
  items: readonly Item[] | null | undefined,
  code?: string | null,
): Item | undefined => items?.find((item) => item.code === code);

/** The rule that asks for a section of a form, if the purchase has it. */
export const isFormEnabledByRules = findByCode;

export const getSelectedDocumentTypeObject = findByCode;
