import { demonstrationChats } from './chats';
import { demonstrationProjectChannels } from './projectChannels';

export const demonstrationChannels = () => [...demonstrationChats(), ...demonstrationProjectChannels()];
