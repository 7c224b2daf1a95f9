import { type FormikErrors, useFormik } from 'formik';
import { type Ref, useImperativeHandle } from 'react';
import { isEmpty } from '@/helpers/isEmpty';
import { noop } from '@/helpers/noop';

/** What a button that stands outside the form needs of it. */
export interface FormHandle<Values> {
  /** Shows whatever is wrong; gives the values when nothing is. */
  check: () => Values | null;
  reset: () => void;
  fill: (values: Values) => void;
}

interface Options<Values> {
  initialValues: Values;
  validate: (values: Values) => FormikErrors<Values>;
  ref?: Ref<FormHandle<Values>>;
  /** Keeps what was typed, once it is in order. */
  store?: (values: Values) => void;
  /** Leads to what is wrong, once it is drawn. */
  onRefused?: (errors: FormikErrors<Values>) => void;
}

/** A form whose values are taken when they are asked for, at once: a second press finds it as the first left it. */
export function useCheckedForm<Values extends object>(options: Options<Values>) {
  const { initialValues, validate, ref, store, onRefused } = options;
  const form = useFormik<Values>({ initialValues, enableReinitialize: true, validate, onSubmit: noop });
  const handle: FormHandle<Values> = {
    check: () => {
      const errors = validate(form.values);
      const shown = form.submitForm();
      // The form itself finds them later: too late for whoever leads to the first fault of several forms.
      form.setErrors(errors);
      if (!isEmpty(errors)) {
        shown.then(() => onRefused?.(errors));
        return null;
      }
      if (store) {
        store(form.values);
        // What the airline may find wrong shows in fields that nobody has touched since.
        form.setTouched({}, false);
      }
      return form.values;
    },
    reset: () => form.resetForm(),
    fill: (values) => form.setValues(values),
  };
  useImperativeHandle(ref, () => handle);
  const isRefused = form.submitCount > 0 && !isEmpty(form.errors);
  return { form, isRefused, ...handle };
}
