import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { closeModalOptions, commonScreenOptions } from '#/core/navigators';
import { DevScreenName } from '#/foundation/navigation';
import { CatalogueView } from './CatalogueView';
import type { CatalogueParamList } from './params';
import { findStory, stories } from './registry';
import { useLeaveNoTrace } from './useLeaveNoTrace';

const Stack = createNativeStackNavigator<CatalogueParamList>();

/** The selection lies in the route: it gives each story an address, and goes with the screen. */
function CatalogueScreen({ route, navigation }: NativeStackScreenProps<CatalogueParamList, 'Catalogue'>) {
  useLeaveNoTrace();
  return (
    <CatalogueView
      stories={stories}
      story={findStory(route.params?.story)}
      onSelect={(story) => navigation.setParams({ story })}
    />
  );
}

export const CatalogueStack = () => (
  <Stack.Navigator screenOptions={commonScreenOptions}>
    <Stack.Screen
      name={DevScreenName.Catalogue}
      component={CatalogueScreen}
      options={{ title: DevScreenName.Catalogue, ...closeModalOptions }}
    />
  </Stack.Navigator>
);
