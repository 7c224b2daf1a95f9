import type { FormikErrors, FormikProps, FormikTouched } from 'formik';
import { formField } from '@/components/forms/formField';

type Messages = Readonly<Record<string, readonly string[] | undefined>>;

/** A part of a form that is drawn again only when something in it changes. */
export interface SectionProps<Values> {
  values: Values;
  touched?: FormikTouched<Values>;
  errors?: FormikErrors<Values>;
  setFieldValue: FormikProps<unknown>['setFieldValue'];
  handleChange: FormikProps<unknown>['handleChange'];
  handleBlur: FormikProps<unknown>['handleBlur'];
  /** Its name in the form, and in what the airline says about it. */
  baseValidationKey: string;
  validationDetails?: Messages;
}

type Form<Values> = Pick<
  FormikProps<Values>,
  'values' | 'touched' | 'errors' | 'setFieldValue' | 'handleChange' | 'handleBlur'
>;

export const sectionOf = <Values, Name extends keyof Values & string>(
  form: Form<Values>,
  name: Name,
  validationDetails?: Messages,
) =>
  ({
    values: form.values[name],
    touched: form.touched[name],
    errors: form.errors[name],
    setFieldValue: form.setFieldValue,
    handleChange: form.handleChange,
    handleBlur: form.handleBlur,
    baseValidationKey: name,
    validationDetails,
  }) as SectionProps<Values[Name]>;

/** What the fields of a section need. The airline's messages show once the traveller is back in the section. */
export function fieldsOf<Values>(section: SectionProps<Values>) {
  const { baseValidationKey: base, validationDetails, handleChange, handleBlur } = section;
  const form = {
    values: { [base]: section.values },
    touched: { [base]: section.touched } as Record<string, never>,
    errors: { [base]: section.errors } as Record<string, never>,
    handleChange,
    handleBlur,
  };
  return (name: keyof Values & string) => {
    const path = `${base}.${name}` as const;
    return formField(form, path, section.touched && { validationDetails, key: path });
  };
}
