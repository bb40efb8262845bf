import { useNetInfo } from '@react-native-community/netinfo';
import type { UseIsInternetReachable } from './types';

export const useIsInternetReachable: UseIsInternetReachable = () => useNetInfo().isInternetReachable;
