import { View } from 'react-native';
import { CenterViewDecorator, type Meta } from '#/devtools/storyKit';
import { Input } from '../stateViews/stories/Input';
import { NoResultsView } from './NoResultsView';

export default { title: 'Core/Components/NoResultsView', decorators: [CenterViewDecorator] } satisfies Meta;

export const Default = () => (
  <View style={{ flex: 1, alignSelf: 'stretch' }}>
    <Input handleInputChange={() => {}} />
    <NoResultsView />
  </View>
);
