import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeModalOptions, commonScreenOptions } from '#/core/navigators';
import { palette } from '#/designsystem';
import { renderScreens, ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { MasterPreviewChooseFormatScreen } from './format/MasterPreviewChooseFormatScreen';
import { MasterPreviewABScreen } from './preview/MasterPreviewABScreen';
import { ReviseMasterScreen } from './revision/ReviseMasterScreen';
import { LibraryStemsScreen } from './stems/LibraryStemsScreen';

const Stack = createNativeStackNavigator();

function stackOf(...screens: ScreenEntry[]) {
  return function MasteringStack() {
    return (
      <Stack.Navigator screenOptions={commonScreenOptions}>{renderScreens(Stack, screens)}</Stack.Navigator>
    );
  };
}

export const MasterPreviewStack = stackOf(
  {
    name: ScreenName.MasterPreviewAB,
    component: MasterPreviewABScreen,
    options: { title: 'Master preview', ...closeModalOptions },
  },
  {
    name: ScreenName.MasterPreviewChooseFormat,
    component: MasterPreviewChooseFormatScreen,
    options: { title: 'Choose format' },
  },
);

export const ReviseMasterStack = stackOf({
  name: ScreenName.ReviseMasterScreen,
  component: ReviseMasterScreen,
  options: { title: 'Revise master', ...closeModalOptions },
});

export const LibraryStemsStack = stackOf({
  name: ScreenName.LibraryCreateStemsScreen,
  component: LibraryStemsScreen,
  options: {
    title: 'Get Stems',
    ...closeModalOptions,
    contentStyle: { backgroundColor: palette.neutral[900] },
  },
});
