import { CenterViewDecorator, type Meta } from '#/devtools/storyKit';
import { Badge } from '../chips';
import { Text } from '../text';
import { OrderedList } from './OrderedList';

export default { title: 'Core/Components/OrderedList', decorators: [CenterViewDecorator] } satisfies Meta;

export const Default = () => <OrderedList data={['Item 1', 'Item 2', 'Item 3']} />;

export const WithBadge = () => (
  <OrderedList
    data={['item1', 'item2']}
    renderItem={(item, index) => (
      <Text testID="custom-item">
        Custom: {item} {index} {index === 1 && <Badge text="NEW" variant="primary" />}
      </Text>
    )}
  />
);
