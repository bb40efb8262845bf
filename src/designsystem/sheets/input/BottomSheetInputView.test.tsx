import { fireEvent, render, screen } from '@testing-library/react-native';
import { BottomSheetInputView } from './BottomSheetInputView';
import { useBottomSheetInputValueChange } from './useBottomSheetInputValueChange';

function Form({ defaultValue }: { defaultValue?: string }) {
  const { inputValue, inputError, handleInputChange } = useBottomSheetInputValueChange({
    defaultValue,
    maxLength: 7,
  });
  return (
    <BottomSheetInputView
      title="Rename"
      input={{ value: inputValue, setValue: handleInputChange, placeholder: 'Name' }}
      inputError={inputError}
      button={{ text: 'Save', handleOnPress: jest.fn() }}
    />
  );
}

test('an untouched field shows no error, and only the first default counts', () => {
  render(<Form />);
  const save = () => screen.getByRole('button', { name: 'Save' });
  expect(screen.queryByText('Value is required')).toBeNull();
  expect(save()).toBeDisabled();

  screen.rerender(<Form defaultValue="Morning" />);
  screen.rerender(<Form defaultValue="Evening" />);
  const field = screen.getByDisplayValue('Morning');
  expect(save()).toBeEnabled();

  fireEvent.changeText(field, 'Morning!');
  expect(screen.getByText('7 characters maximum')).toBeOnTheScreen();
  expect(save()).toBeDisabled();
  fireEvent.changeText(field, '');
  expect(screen.getByText('Value is required')).toBeOnTheScreen();
});
