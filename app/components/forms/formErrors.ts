import { type FormikErrors, yupToFormErrors } from 'formik';
import type { AnyObject, ObjectSchema } from 'yup';

/**
 * The first broken rule of each field. The form library would take an empty text for an absent one: here they
 * break different rules.
 */
export function formErrors<Values>(
  schema: ObjectSchema<AnyObject>,
  values: Values,
  context?: object,
): FormikErrors<Values> {
  try {
    schema.validateSync(values, { abortEarly: false, context });
    return {};
  } catch (failure) {
    return yupToFormErrors(failure);
  }
}
