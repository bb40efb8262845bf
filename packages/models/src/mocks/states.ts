import { State } from '../classes/files';
import { StateMasteringEnum, StateUploadingAndPreparingEnum } from '../enums/processing';
import { mockBuilder } from './mockBuilder';

export const aState = () => mockBuilder(new State(StateUploadingAndPreparingEnum.Created));

export const aStateInProgress = () => mockBuilder(new State(StateUploadingAndPreparingEnum.Preparing, 55));

export const aStateFailed = () =>
  mockBuilder(new State(StateUploadingAndPreparingEnum.Failed, 0, 'Failed error message'));

export const anAvailableState = () => mockBuilder(new State(StateMasteringEnum.Available, 100));
