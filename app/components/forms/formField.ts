import type { FormikErrors, FormikHandlers, FormikTouched } from 'formik';
import { checkValidationErrorByFieldName } from './fieldRules';

interface Form<Values> extends Pick<FormikHandlers, 'handleChange' | 'handleBlur'> {
  values: Values;
  touched: FormikTouched<Values>;
  errors: FormikErrors<Values>;
}

/** What an `Input` needs of its form. */
export const formField = <Values>(form: Form<Values>, name: keyof Values & string) => ({
  name,
  value: String(form.values[name]),
  onChangeText: form.handleChange(name),
  onBlur: form.handleBlur(name),
  error: checkValidationErrorByFieldName(name, form.touched, form.errors),
});
