import { closeModalOptions, NestedStack } from '#/core/navigators';
import { palette } from '#/designsystem';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { MasterPreviewChooseFormatScreen } from './format/MasterPreviewChooseFormatScreen';
import { MasterPreviewABScreen } from './preview/MasterPreviewABScreen';
import { ReviseMasterScreen } from './revision/ReviseMasterScreen';
import { LibraryStemsScreen } from './stems/LibraryStemsScreen';

function stackOf(...screens: ScreenEntry[]) {
  return function MasteringStack() {
    return <NestedStack screens={screens} />;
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
