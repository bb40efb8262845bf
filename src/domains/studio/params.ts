/*
 * Types the routes of the studio stack and merges them into React Navigation's global
 * `RootParamList`, which types navigation calls throughout the app.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';

export type StudioStackParamList = {
  StudioHome: undefined;
  /** Of the job. */
  StudioProcessingJob: { id: string };
  /** Of the project. */
  StudioEditor: { id: string };
  TestStudioPlayer: undefined;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends StudioStackParamList {
      StudioStack: NavigatorScreenParams<StudioStackParamList> | undefined;
    }
  }
}
