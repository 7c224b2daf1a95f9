import { getIn, type useFormik } from 'formik';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { formField, type Name } from '@/components/forms/formField';
import { passengerKey } from '@/store/shopping/passengersData';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { PassengerValues } from './passengerValues';

interface SectionProps {
  form: ReturnType<typeof useFormik<PassengerValues>>;
  /** Of the passenger, among all. */
  index: number;
  /** What the airline found wrong when the passengers were last sent. */
  validationDetails: ValidationErrors;
  /** How far down each field's section begins. */
  tops: Map<string, number>;
}

const records = ['values', 'touched', 'errors'] as const;

interface Fields<Named extends keyof PassengerValues> {
  values: Pick<PassengerValues, Named>;
  setFieldValue: SectionProps['form']['setFieldValue'];
  /** What an `Input` needs. */
  field: (name: Named | `${Named}.${string}`) => ReturnType<typeof passengerField>;
}

/**
 * A part of the long form: typing in another one doesn't draw it again. It gets the fields that it names, and no
 * others: what is typed in those would not show.
 */
export const formSection = <Named extends keyof PassengerValues, Props>(
  fieldsOf: (props: Props) => Named[],
  draw: (props: Props, fields: Fields<Named>) => ReactNode,
) =>
  memo(
    (props: Props & SectionProps) => (
      <View
        onLayout={({ nativeEvent }) => {
          for (const field of fieldsOf(props)) props.tops.set(field, nativeEvent.layout.y);
        }}
        testID="passenger-section"
      >
        {draw(props, {
          values: props.form.values,
          setFieldValue: props.form.setFieldValue,
          field: (name) => passengerField(props, name),
        })}
      </View>
    ),
    (before, after) =>
      shallowEqual({ ...before, form: null }, { ...after, form: null }) &&
      fieldsOf(after).every((field) =>
        records.every((record) => before.form[record][field] === after.form[record][field]),
      ),
  );

/** What an `Input` needs, with the airline's message while the value is the one that it has refused. */
function passengerField({ form, index, validationDetails }: SectionProps, name: Name<PassengerValues>) {
  // The form works on a copy: a list that nobody has changed is another one by now.
  const wasSent = shallowEqual(getIn(form.values, name), getIn(form.initialValues, name));
  const refusal = { validationDetails, key: `${passengerKey(index)}.${name}` };
  return formField(form, name, wasSent ? refusal : undefined);
}
