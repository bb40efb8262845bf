/*
 * Joins the manifest's `extra` values with version and build kind, which win over equal names.
 */
import Constants from 'expo-constants';
import type { BuildInfo } from './types';

export const manifestValues = {
  ...Constants.expoConfig?.extra,
  version: Constants.expoConfig?.version,
  isDevBuild: __DEV__,
} as BuildInfo;
