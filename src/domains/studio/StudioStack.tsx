import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeModalOptions, commonScreenOptions } from '#/core/navigators';
import { renderScreens, ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { StudioEditorScreen } from './editor/StudioEditorScreen';
import { StudioHomeScreen } from './home/StudioHomeScreen';
import { StudioProcessingJobScreen } from './job/StudioProcessingJobScreen';
import { TestStudioPlayerScreen } from './testPlayer/TestStudioPlayerScreen';

const Stack = createNativeStackNavigator();

const withoutHeader = { headerShown: false };

const screens: ScreenEntry[] = [
  { name: ScreenName.StudioHome, component: StudioHomeScreen, options: closeModalOptions },
  { name: ScreenName.StudioProcessingJob, component: StudioProcessingJobScreen, options: withoutHeader },
  { name: ScreenName.StudioEditor, component: StudioEditorScreen, options: withoutHeader },
  { name: ScreenName.TestStudioPlayer, component: TestStudioPlayerScreen },
];

export function StudioStack() {
  return (
    <Stack.Navigator screenOptions={commonScreenOptions}>{renderScreens(Stack, screens)}</Stack.Navigator>
  );
}
