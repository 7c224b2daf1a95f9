import { getIn, type useFormik } from 'formik';
import { type ComponentType, memo } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { formField } from '@/components/forms/formField';
import { passengerKey } from '@/store/shopping/passengersData';
import type { ValidationErrors } from '@/store/shopping/serverValidationErrors';
import type { PassengerValues } from './passengerValues';

export interface SectionProps {
  form: ReturnType<typeof useFormik<PassengerValues>>;
  /** Of the passenger, among all. */
  index: number;
  /** What the airline found wrong when the passengers were last sent. */
  validationDetails: ValidationErrors;
  /** How far down each field's section begins. */
  tops: Map<string, number>;
}

const records = ['values', 'touched', 'errors'] as const;

/** A part of the long form: typing in another one doesn't draw it again. */
export const formSection = <Props extends SectionProps>(
  fieldsOf: (props: Props) => (keyof PassengerValues)[],
  Section: ComponentType<Props>,
) =>
  memo(
    (props: Props) => (
      <View
        onLayout={({ nativeEvent }) => {
          for (const field of fieldsOf(props)) props.tops.set(field, nativeEvent.layout.y);
        }}
        testID="passenger-section"
      >
        <Section {...props} />
      </View>
    ),
    ({ form: before, ...earlier }, { form: after, ...props }) => {
      const isSame = (field: keyof PassengerValues) =>
        records.every((record) => before[record][field] === after[record][field]);
      return shallowEqual(earlier, props) && fieldsOf({ form: after, ...props } as Props).every(isSame);
    },
  );

type FieldName = keyof PassengerValues | `${keyof PassengerValues}.${string}`;

/** What an `Input` needs, with the airline's message while the value is the one that it has refused. */
export function passengerField({ form, index, validationDetails }: SectionProps, name: FieldName) {
  // The form works on a copy: a list that nobody has changed is another one by now.
  const wasSent = shallowEqual(getIn(form.values, name), getIn(form.initialValues, name));
  const refusal = { validationDetails, key: `${passengerKey(index)}.${name}` };
  return formField(form, name, wasSent ? refusal : undefined);
}
