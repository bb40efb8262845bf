import type { NetworkAutocompleteUserFragment } from './contacts.generated';

/** A member who can be picked as a recipient. */
export type Contact = Pick<
  NetworkAutocompleteUserFragment,
  'userId' | 'name' | 'avatarUrl' | 'occupation' | 'connectionStatus'
>;
