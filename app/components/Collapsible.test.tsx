import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Collapsible } from './Collapsible';
import { renderInTest } from './renderInTest';

const panel = (isExpanded: boolean) => (
  <Collapsible title="Equipaje" isExpanded={isExpanded}>
    <Text>Una valija</Text>
  </Collapsible>
);

test('only its header opens and closes a panel', () => {
  const { rerender } = renderInTest(panel(false));
  rerender(panel(true));
  expect(screen.queryByText('Una valija')).toBeNull();
  fireEvent.press(screen.getByText('Equipaje'));
  expect(screen.getByText('Una valija')).toBeTruthy();
  fireEvent.press(screen.getByText('Equipaje'));
  expect(screen.queryByText('Una valija')).toBeNull();
});
