import { type FormikErrors, useFormik } from 'formik';
import { isEmpty } from '@/helpers/isEmpty';
import { noop } from '@/helpers/noop';

/** What the owner of several forms needs of each. */
export interface FormHandle<Values> {
  check: () => Values | null;
  reset: () => void;
  fill: (values: Values) => void;
}

/** A form whose values are taken when they are asked for, at once: a second press finds it as the first left it. */
export function useCheckedForm<Values extends object>(
  initialValues: Values,
  validate: (values: Values) => FormikErrors<Values>,
) {
  const form = useFormik<Values>({ initialValues, enableReinitialize: true, validate, onSubmit: noop });
  const handle: FormHandle<Values> = {
    /** Shows whatever is wrong; gives the values when nothing is. */
    check: () => {
      form.submitForm();
      return isEmpty(validate(form.values)) ? form.values : null;
    },
    reset: () => form.resetForm(),
    fill: (values) => form.setValues(values),
  };
  const isRefused = form.submitCount > 0 && !isEmpty(form.errors);
  return { form, isRefused, ...handle };
}
