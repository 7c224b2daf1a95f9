import type { FormikErrors, useFormik } from 'formik';
import { type Ref, useImperativeHandle } from 'react';
import { isEmpty } from '@/helpers/isEmpty';

/** What the buttons of a screen do with a form that stands on it. */
export interface FormHandle {
  /** Stores what was typed. False when the form shows why not. */
  submit: () => Promise<boolean>;
}

export function useFormHandle<Values extends object>(
  ref: Ref<FormHandle> | undefined,
  form: ReturnType<typeof useFormik<Values>>,
  onRefused?: (errors: FormikErrors<Values>) => void,
) {
  useImperativeHandle(ref, () => ({
    submit: async () => {
      await form.submitForm();
      // The form's own errors are drawn later.
      const errors = await form.validateForm();
      if (!isEmpty(errors)) {
        onRefused?.(errors);
        return false;
      }
      // What the airline may find wrong shows in fields that nobody has touched since.
      form.setTouched({}, false);
      return true;
    },
  }));
}
