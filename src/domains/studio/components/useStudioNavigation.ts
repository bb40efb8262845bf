/*
 * Gives the navigation object, typed with the studio stack's own routes and their params.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { StudioStackParamList } from '../params';

export const useStudioNavigation = () => useNavigation<NativeStackNavigationProp<StudioStackParamList>>();
