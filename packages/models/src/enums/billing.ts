/**
 * Lists the fixed choices used in billing: account standing, formats and refusals of single
 * purchases, credits, invoices, discounts and means of payment.
 */
export enum AccountGlobalStatusEnum {
  Active = 'Active',
  PoorStanding = 'PoorStanding',
}

/**
 * Not interchangeable with AccountGlobalStatusEnum: the healthy state is 'Good' here and 'Active'
 * there, and Collection exists only here.
 */
export enum AccountingStatusEnum {
  Good = 'Good',
  PoorStanding = 'PoorStanding',
  Collection = 'Collection',
}

/**
 * These texts are lower case, so 'hdwav' does not equal FeatureEnum.HdWav, which is 'HdWav'.
 */
export enum AssetPurchaseFormatEnum {
  lomp3 = 'lomp3',
  himp3 = 'himp3',
  wav = 'wav',
  hdwav = 'hdwav',
}

/**
 * Shares the texts AlreadyMastered and OverCompressed with UnavailabilityEnum, but TypeScript
 * treats the two enums as different types.
 */
export enum AssetPurchaseUnavailableCodeEnum {
  AlreadyMastered = 'AlreadyMastered',
  OverCompressed = 'OverCompressed',
  PaymentRequired = 'PaymentRequired',
}

export enum CreditKindEnum {
  UserBalance = 'UserBalance',
  PreviousSubscriptionProratedRefund = 'PreviousSubscriptionProratedRefund',
}

export enum InvoiceStatusEnum {
  Due = 'Due',
  Overdue = 'Overdue',
  Paid = 'Paid',
  Void = 'Void',
  WrittenOff = 'WrittenOff',
  Disputed = 'Disputed',
}

export enum DiscountTypeEnum {
  Percentage = 'Percentage',
  Amount = 'Amount',
  AmountPerUnit = 'AmountPerUnit',
}

export enum CreditCardEnum {
  Visa = 'Visa',
  MasterCard = 'MasterCard',
}

export enum PaymentMethodEnum {
  CreditCard = 'CreditCard',
  SavedCreditCard = 'SavedCreditCard',
  PayPal = 'PayPal',
}
