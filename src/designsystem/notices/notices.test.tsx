import { render, screen } from '@testing-library/react-native';
import { Text } from '../text';
import { Alert } from './Alert';
import { OrderedList } from './OrderedList';

test('a list in an alert counts from 1, and shows an element itself when its renderer gives nothing', () => {
  const renderItem = (step: string, index: number) => index === 0 && <Text>{step} first</Text>;
  render(
    <Alert
      palette="warning"
      title="Steps"
      content={<OrderedList data={['Upload', 'Submit']} renderItem={renderItem} />}
    />,
  );
  expect(screen.root).toHaveTextContent('Steps1Upload first2Submit');
});
