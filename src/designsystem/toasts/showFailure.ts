import { addNotification } from './notificationStore';

/** For a failure that has no words of its own. */
export const GeneralFailure = 'Oops! Something went wrong';

export const showFailure = (content = GeneralFailure) => addNotification({ variant: 'danger', content });
