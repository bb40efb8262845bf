/*
 * Lists the studio's screens with their header options and renders them as one nested stack. Each
 * entry ties a route name to its component.
 */
import { closeModalOptions, NestedStack } from '#/core/navigators';
import { ScreenName, type ScreenEntry } from '#/foundation/navigation';
import { StudioEditorScreen } from './editor/StudioEditorScreen';
import { StudioHomeScreen } from './home/StudioHomeScreen';
import { StudioProcessingJobScreen } from './job/StudioProcessingJobScreen';
import { TestStudioPlayerScreen } from './testPlayer/TestStudioPlayerScreen';

/**
 * The editor draws its own bar with the exit, save and panel buttons, so the stack's header would
 * be a second one above it.
 */
const withoutHeader = { headerShown: false };

const screens: ScreenEntry[] = [
  { name: ScreenName.StudioHome, component: StudioHomeScreen, options: closeModalOptions },
  { name: ScreenName.StudioProcessingJob, component: StudioProcessingJobScreen, options: withoutHeader },
  { name: ScreenName.StudioEditor, component: StudioEditorScreen, options: withoutHeader },
  { name: ScreenName.TestStudioPlayer, component: TestStudioPlayerScreen },
];

export const StudioStack = () => <NestedStack screens={screens} />;
