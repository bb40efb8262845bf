/*
 * Builds the display name and initials of a user from name parts that may be missing, and holds
 * the profile and preferences of an account. The User constructor calls both formatters once and
 * stores the results beside the raw parts. UserProfile and SessionPreferences are plain records
 * that compute nothing.
 */
import type { IntensityEnum, MasteringStyleEnum } from '../enums/mastering';
import { keysOf } from './keyList';

type Name = string | null | undefined;

/**
 * A missing part becomes empty text, and the trim then drops the joining space: null and 'Sommer'
 * give ' Sommer', then 'Sommer'. With both parts missing the result is ''.
 */
export const formatUserFullName = (firstName?: Name, lastName?: Name) =>
  `${firstName ?? ''} ${lastName ?? ''}`.trim();

/**
 * The first character is taken as it is, without changing its case: 'Ann' and 'sommer' give 'As'.
 * An empty string has no [0], so it adds nothing, just like null.
 */
export const formatUserInitials = (firstName?: Name, lastName?: Name) =>
  `${firstName?.[0] ?? ''}${lastName?.[0] ?? ''}`.trim();

export class User {
  id: string;
  firstName: Name;
  lastName: Name;
  hasAvatar: boolean;
  name: string;
  initials: string;

  constructor(id: string, firstName: Name, lastName: Name, hasAvatar: boolean) {
    this.id = id;
    this.firstName = firstName;
    this.lastName = lastName;
    this.hasAvatar = hasAvatar;
    // Computed here once and not on reading: a later change to firstName or lastName leaves name
    // and initials as they were.
    this.name = formatUserFullName(firstName, lastName);
    this.initials = formatUserInitials(firstName, lastName);
  }
}

/**
 * Here fullname and initials are plain fields to be filled in, not derived as in User. The
 * spelling differs as well: firstname, not firstName.
 */
export class UserProfile {
  id: string | null = null;
  city: string | null = null;
  country: string | null = null;
  email: string | null = null;
  firstname: string | null = null;
  fullname: string | null = null;
  homePage: string | null = null;
  initials: string | null = null;
  lastname: string | null = null;
  libraryId: string | null = null;
  preferredCulture: string | null = null;
  profilePicture72Url: string | null = null;
  profilePicture360Url: string | null = null;
  sendMarketingEmail: boolean | null = null;
  state: string | null = null;
}

/**
 * Every field has an initial value, so all of them exist on the instance passed here.
 */
export const keysOfUserProfile = keysOf(new UserProfile());

export class SessionPreferences {
  hasAutomaticMastering = false;
  defaultMasteringIntensity: IntensityEnum | null = null;
  defaultProductionStyle: MasteringStyleEnum | null = null;
  /**
   * On unless changed, whereas the isSubscribed fields start as null, which is neither yes nor no.
   */
  hasDesktopNotifications = true;
  isSubscribedToPersonalizedTips: boolean | null = null;
  isSubscribedToTavroUpdates: boolean | null = null;
  isSubscribedToTavroNewsLetter: boolean | null = null;
  isSubscribedToTavroSamplesNewsLetter: boolean | null = null;
  isSubscribedToTavroExclusivePromotions: boolean | null = null;
  hasPreviewAdvancedMode: boolean | null = null;
}
