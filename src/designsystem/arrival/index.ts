export { Arrival } from './Arrival';
export { ignoreSecondTap, notePress } from './lastPress';
export { BackdropPressable, Pressable } from './Pressable';
