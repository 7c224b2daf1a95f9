import { act, renderHook } from '@testing-library/react-native';
import { useCheckedForm } from './useCheckedForm';

const missing = { name: 'No olvides indicar el nombre.' };

test('what is wrong shows with the press, and what is stored waits untouched for the airline', async () => {
  const stored: string[] = [];
  const onRefused = jest.fn();
  const { result } = renderHook(() =>
    useCheckedForm({
      initialValues: { name: '' },
      validate: ({ name }) => (name ? {} : missing),
      store: ({ name }) => stored.push(name),
      onRefused,
    }),
  );
  act(() => {
    expect(result.current.check()).toBeNull();
  });
  expect(result.current.form).toMatchObject({ errors: missing, touched: { name: true } });
  await act(async () => {});
  expect(onRefused).toHaveBeenCalledWith(missing);

  await act(async () => result.current.fill({ name: 'Ana' }));
  await act(async () => {
    expect(result.current.check()).toEqual({ name: 'Ana' });
  });
  expect(result.current.form).toMatchObject({ errors: {}, touched: {}, values: { name: 'Ana' } });
  expect(stored).toEqual(['Ana']);
  expect(onRefused).toHaveBeenCalledTimes(1);
});
