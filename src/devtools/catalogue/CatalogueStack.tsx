import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { clearOfSides, closeModalOptions, commonScreenOptions } from '#/core/navigators';
import { DevScreenName } from '#/foundation/navigation';
import { CatalogueView } from './CatalogueView';
import type { CatalogueParamList } from './params';
import { ReadOnlyClientProvider } from './ReadOnlyClientProvider';
import { RecordedNavigation } from './RecordedNavigation';
import { findStory, stories } from './registry';
import { useLeaveNoTrace } from './useLeaveNoTrace';
import { useUncountedActions } from './useUncountedActions';

const Stack = createNativeStackNavigator<CatalogueParamList>();

/** The selection lies in the route: it gives each story an address, and goes with the screen. */
function CatalogueScreen({ route, navigation }: NativeStackScreenProps<CatalogueParamList, 'Catalogue'>) {
  const restore = useLeaveNoTrace();
  useUncountedActions();
  const story = findStory(route.params?.story);

  function select(id: string) {
    // A screen's story can ask for a sheet that it doesn't mount. The next story would show it, with its real handlers.
    if (id !== story.id) restore();
    navigation.setParams({ story: id });
  }
  return (
    <ReadOnlyClientProvider>
      <RecordedNavigation>
        <CatalogueView stories={stories} story={story} onSelect={select} />
      </RecordedNavigation>
    </ReadOnlyClientProvider>
  );
}

export const CatalogueStack = () => (
  <Stack.Navigator screenOptions={commonScreenOptions} screenLayout={clearOfSides}>
    <Stack.Screen
      name={DevScreenName.Catalogue}
      component={CatalogueScreen}
      options={{ title: DevScreenName.Catalogue, ...closeModalOptions }}
    />
  </Stack.Navigator>
);
