import { Stepper } from '@/components/Stepper';
import { Label, Row, Subline, Texts } from './PassengersScreen.styles';

interface Props {
  label: string;
  subline: string;
  value: number;
  onValueChange: (value: number) => void;
  isAddButtonDisabled: boolean;
  isMinusButtonDisabled: boolean;
}

/** How many of one age travel. */
export const PassengerSelection = ({ subline, ...count }: Props) => (
  <Row>
    <Texts>
      <Label>{count.label}</Label>
      <Subline>{subline}</Subline>
    </Texts>
    <Stepper {...count} addButtonTestID="add-passenger-button" />
  </Row>
);
