import { type FormikHelpers, getIn } from 'formik';
import { type Form, formField, type Name } from './formField';

/** What a `SelectableList` needs of its form, which keeps the one chosen code. */
export function choiceField<Values>(
  form: Form<Values> & Pick<FormikHelpers<Values>, 'setFieldValue'>,
  name: Name<Values>,
) {
  const code: string | undefined = getIn(form.values, name);
  return {
    name,
    value: code ? [code] : [],
    onOptionSelected: ([chosen = '']: string[]) => {
      form.setFieldValue(name, chosen);
    },
    error: formField(form, name).error,
  };
}
