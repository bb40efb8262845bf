/*
 * Describes the stores a release can go to, its state at them, and the links and visit counts used
 * to promote it. The classes only hold values; filling them and keeping them consistent is left to
 * their users.
 */
import type { ServiceProviderStateEnum } from '../enums/releaseStates';
import type { ReleaseStoreCategoryEnum, ReleaseStoreEnum } from '../enums/stores';

export class ReleaseStore {
  name: ReleaseStoreEnum | null;
  usersCount: number;
  hasLogo: boolean;
  isAvailable: boolean;
  category: ReleaseStoreCategoryEnum | null;
  error: string | null;

  /**
   * With no arguments this gives a store without a name or logo and with 0 users.
   */
  constructor(name: ReleaseStoreEnum | null = null, usersCount = 0, hasLogo = false) {
    this.name = name;
    this.usersCount = usersCount;
    this.hasLogo = hasLogo;
    // Not a parameter: a new store is available, and a caller that knows better has to change the
    // field afterwards.
    this.isAvailable = true;
    this.category = null;
    this.error = null;
  }
}

/**
 * Release stores these as Partial, so the nulls set here need not be present there.
 */
export class ReleaseServiceProviderState {
  name: ReleaseStoreEnum | null = null;
  category: ReleaseStoreCategoryEnum | null = null;
  state: ServiceProviderStateEnum | null = null;
}

/**
 * The two lists are kept as given, so the caller decides which store goes in which.
 */
export class ReleaseLiveStatus {
  constructor(
    public notLiveYet: ReleaseStoreEnum[],
    public live: ReleaseStoreEnum[],
  ) {}
}

export class DspUrl {
  constructor(
    public dspName: ReleaseStoreEnum,
    public url: string,
  ) {}
}

/**
 * Takes any string as dspName, whereas DspUrl accepts only a ReleaseStoreEnum.
 */
export class SocialExternalUrl {
  constructor(
    public dspName: string,
    public url: string,
  ) {}
}

export class SocialPublicUrl {
  constructor(
    public url: string,
    public path: string,
    public param: string,
  ) {}
}

export class PromolinkStats {
  pageViews = 0;
  uniqueVisitors = 0;
}
