import { type FormikErrors, yupToFormErrors } from 'formik';
import type { ObjectSchema } from 'yup';

/**
 * Each field's first broken rule, for a form's `validate`. Given its schema instead, the form library would take
 * an empty text for an absent one, which breaks other rules.
 */
export function failuresOf<Values extends object>(
  schema: Pick<ObjectSchema<object>, 'validateSync'>,
  values: Values,
  /** What the rules need to know beside the values. */
  context?: object,
): FormikErrors<Values> {
  try {
    // Texts are all that is wanted: noting where each came from would take most of the time.
    schema.validateSync(values, { abortEarly: false, disableStackTrace: true, context });
    return {};
  } catch (failure) {
    return yupToFormErrors(failure);
  }
}
