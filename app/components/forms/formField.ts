import { type FormikErrors, type FormikHandlers, type FormikTouched, getIn } from 'formik';
import { checkValidationErrorByKey } from './fieldRules';

export interface Form<Values> extends Pick<FormikHandlers, 'handleChange' | 'handleBlur'> {
  values: Values;
  touched: FormikTouched<Values>;
  errors: FormikErrors<Values>;
}

export type Name<Values> = (keyof Values & string) | `${keyof Values & string}.${string}`;

/** What the airline said about the fields of a form, and the key under which it knows this one. */
interface Refusal {
  validationDetails?: Parameters<typeof checkValidationErrorByKey>[0];
  key: string;
}

/**
 * What an `Input` needs of its form. A nested value goes by its dotted path, "document.number".
 * Once touched, the form's own message shows; until then that of the airline.
 */
export function formField<Values>(form: Form<Values>, name: Name<Values>, refusal?: Refusal) {
  const touched = getIn(form.touched, name);
  const own: string | undefined = touched ? getIn(form.errors, name) : undefined;
  const said = refusal && checkValidationErrorByKey(refusal.validationDetails, refusal.key, touched);
  return {
    name,
    value: String(getIn(form.values, name) ?? ''),
    onChangeText: form.handleChange(name),
    onBlur: form.handleBlur(name),
    error: own || said || undefined,
  };
}
