/**
 * Carries named events between the parts of a web page over the window's own `message` event. A
 * broadcast posts the prefixed type with its payload, and each listener filters what arrives by
 * origin and type before its handler sees the payload. Nothing is kept, so a listener added after
 * an event does not hear it. The table is both the runtime list of names and the source of the
 * type.
 */
export const TavroEventType = {
  DeviceAuthorizationWaitingStart: 'DeviceAuthorizationWaitingStart',
  DeviceAuthorizationStart: 'DeviceAuthorizationStart',
  DeviceAuthorizationStarted: 'DeviceAuthorizationStarted',
  DeviceAuthorizationCancel: 'DeviceAuthorizationCancel',
  DeviceAuthorizationEnded: 'DeviceAuthorizationEnded',
  UserAvatarUpdate: 'UserAvatarUpdate',
  UserProfileCompletionUpdate: 'UserProfileCompletionUpdate',
  UserProfileWorkAvailabilityUpdate: 'UserProfileWorkAvailabilityUpdate',
  UserProfilePrivacyUpdate: 'UserProfilePrivacyUpdate',
  LockAutoRefresh: 'LockAutoRefresh',
  UnlockAutoRefresh: 'UnlockAutoRefresh',
  ReleaseWizardQuit: 'ReleaseWizardQuit',
  ReleaseWizardGoToStep: 'ReleaseWizardGoToStep',
  ReleaseWizardValidate: 'ReleaseWizardValidate',
  ReleaseWizardStepError: 'ReleaseWizardStepError',
  ReleaseWizardStepSuccess: 'ReleaseWizardStepSuccess',
  ReleaseWizardSubmit: 'ReleaseWizardSubmit',
  ReleaseWizardSaveAndQuit: 'ReleaseWizardSaveAndQuit',
  ReleaseWizardTriggerForceSave: 'ReleaseWizardTriggerForceSave',
  ReleaseWizardStartSave: 'ReleaseWizardStartSave',
  ReleaseWizardSaveEnd: 'ReleaseWizardSaveEnd',
  ReleaseWizardLegacyStateChange: 'ReleaseWizardLegacyStateChange',
  ReleaseWizardStartTrackUpload: 'ReleaseWizardStartTrackUpload',
  ReleaseWizardEndTrackUpload: 'ReleaseWizardEndTrackUpload',
  ReleaseWizardArtistsInUseUpdate: 'ReleaseWizardArtistsInUseUpdate',
  ReleaseWizardDisableNextAction: 'ReleaseWizardDisableNextAction',
  ReleaseWizardEnableNextAction: 'ReleaseWizardEnableNextAction',
  SessionsReservationRoomsChange: 'SessionsReservationRoomsChange',
  ReleaseWizardSubmitPermissionsChange: 'ReleaseWizardSubmitPermissionsChange',
} as const;
/**
 * Shares its name with the table, so one import serves as value and as type, and a plain string
 * such as 'LockAutoRefresh' is accepted too.
 */
export type TavroEventType = keyof typeof TavroEventType;

/**
 * The prefix keeps these messages apart from others posted to the same window.
 */
const messageType = (type: TavroEventType) => `TavroEvent.${type}`;

/**
 * Delivery is asynchronous: handlers run after the current code has finished. The payload is
 * copied by structured clone, so one that holds a function makes the call throw.
 */
export const broadcastTavroEvent = (type: TavroEventType, payload?: unknown) =>
  window.postMessage({ type: messageType(type), payload }, '*');

/** Gives the function that stops listening. */
export function addTavroEventListener(type: TavroEventType, handler: (payload: unknown) => void) {
  const listener = ({ data, origin }: MessageEvent<{ type?: string; payload?: unknown } | null>) => {
    // Any page that holds this window can post to it.
    if (origin === window.location.origin && data?.type === messageType(type)) handler(data.payload);
  };
  window.addEventListener('message', listener);
  return () => window.removeEventListener('message', listener);
}
