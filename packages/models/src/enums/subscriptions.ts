/**
 * Lists the choices around a subscription: how often it is paid, who bills it, its status, how and
 * when it changes, and which service it covers. Several enums share texts, yet they are separate
 * types, so a value of one needs an explicit conversion to serve as another.
 */
export enum PlanFrequencyEnum {
  Monthly = 'Monthly',
  Yearly = 'Yearly',
}

/**
 * Has the same two texts as PlanFrequencyEnum, so the values are equal at run time though the
 * types differ.
 */
export enum PaymentCycleEnum {
  Monthly = 'Monthly',
  Yearly = 'Yearly',
}

export enum BillingCommitmentEnum {
  Yearly = 'Yearly',
  Monthly = 'Monthly',
  /**
   * The case that a monthly or yearly frequency alone cannot express, as it names both a yearly
   * term and monthly bills.
   */
  AnnualBilledMonthly = 'AnnualBilledMonthly',
}

export enum BillingSystemEnum {
  Stripe = 'Stripe',
  Fusebill = 'Fusebill',
}

export enum ServiceOffersKindEnum {
  Legacy = 'Legacy',
  /**
   * The same text as BillingSystemEnum.Fusebill, but here it is a kind of offer beside Legacy.
   */
  Fusebill = 'Fusebill',
}

export enum ServiceStatusEnum {
  Draft = 'Draft',
  Active = 'Active',
  /**
   * Spelled with two l's, unlike ReleasePayoutStatusEnum.Canceled.
   */
  Cancelled = 'Cancelled',
  Suspended = 'Suspended',
  Hold = 'Hold',
}

export enum SubscriptionStatusEnum {
  Active = 'Active',
  PendingPlanChange = 'PendingPlanChange',
  Suspended = 'Suspended',
}

export enum SubscriptionMigrationTypeEnum {
  Downgrade = 'Downgrade',
  FreeTrialConversion = 'FreeTrialConversion',
  FrequencyChange = 'FrequencyChange',
  PlanUpdate = 'PlanUpdate',
  Upgrade = 'Upgrade',
}

export enum SubscriptionMigrationTimingEnum {
  Now = 'Now',
  /**
   * The enum does not carry the date itself, so it has to travel separately.
   */
  SpecificDate = 'SpecificDate',
  NextBillingPeriod = 'NextBillingPeriod',
}

export enum SubscriptionServiceOfferEnum {
  Distribution = 'Distribution',
  Mastering = 'Mastering',
  Samples = 'Samples',
  Sessions = 'Sessions',
  Bundles = 'Bundles',
}
