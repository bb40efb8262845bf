export { Arrival } from './Arrival';
export { notePress } from './lastPress';
export { BackdropPressable, Pressable } from './Pressable';
export { ignoreSecondTap, SecondTapShield } from './SecondTapShield';
