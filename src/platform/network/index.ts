import { fetch as askNetInfo, useNetInfo } from '@react-native-community/netinfo';
import type { IsOffline, UseIsInternetReachable } from './types';

export const useIsInternetReachable: UseIsInternetReachable = () => useNetInfo().isInternetReachable;

export const isOffline: IsOffline = async () => (await askNetInfo()).isInternetReachable === false;
