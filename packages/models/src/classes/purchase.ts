/*
 * Holds the data of a purchase on its way to checkout: the preview of the invoice, the customer's
 * readiness to pay, the answer to a submitted order, a payment method, and a move from an old
 * price to a new one. A shared generic base carries the fields common to the two prepared
 * purchases, and its subclasses differ in the kind of invoice they preview. Nothing is computed
 * here; nullable fields start as null until they are filled in. The key lists name the fields of
 * the prepared purchases at run time, where the types are gone.
 */
import type { AssetPurchaseFormatEnum, CreditCardEnum, PaymentMethodEnum } from '../enums/billing';
import type { InvoicePreview } from './invoice';
import { type KeyList, keysOf } from './keyList';
import type { InvoicePreviewMultiProducts } from './multiProductInvoice';
import type { Price } from './price';

/**
 * The type parameter reaches invoicePreview only, so a subclass picks its invoice type and
 * inherits the rest unchanged.
 */
export abstract class AbstractPreparePurchase<Invoice> {
  invoicePreview: Invoice | null = null;
  token: string | null = null;
  hasPaymentMethod: boolean | null = null;
  hasValidBillingAddress: boolean | null = null;
}

/** The purchase of one master format for one asset. */
export class AssetPreparePurchase extends AbstractPreparePurchase<InvoicePreview> {
  /**
   * Starts as false, not null, so an instance that was never filled in reads as unavailable.
   */
  isAvailable = false;
  isOffline: boolean | null = null;
  productCode: AssetPurchaseFormatEnum | null = null;
  productSegment: string | null = null;
  reasonCode: string | null = null;
  remainingFreeQuantity: number | null = null;
}

/**
 * Written out by hand, with the four inherited fields at the end: a field added to either class
 * has to be added here too.
 */
export const keysOfAssetPreparePurchase: KeyList<AssetPreparePurchase> = [
  'invoicePreview',
  'isAvailable',
  'isOffline',
  'productCode',
  'productSegment',
  'reasonCode',
  'remainingFreeQuantity',
  'token',
  'hasPaymentMethod',
  'hasValidBillingAddress',
];

/**
 * Has no fields of its own; its keys come from the base class.
 */
export class PreparePurchase extends AbstractPreparePurchase<InvoicePreviewMultiProducts> {}

/**
 * An instance is passed because its initialised fields exist at run time, even those that hold
 * null.
 */
export const keysOfPreparePurchase = keysOf(new PreparePurchase());

export class CheckoutSubmitResponse {
  invoiceNumber: string | null = null;
}

export class PaymentMethod {
  id: string | null = null;
  fusebillPaymentMethodId: string | null = null;
  method: PaymentMethodEnum | null = null;
  maskedCardNumber: string | null = null;
  isDefault: boolean | null = null;
  cardType: CreditCardEnum | null = null;
  firstName: string | null = null;
  lastName: string | null = null;
  expirationMonth: number | null = null;
  expirationYear: number | null = null;
}

export class PaymentMigration {
  canMigrate: boolean | null = null;
  token: string | null = null;
  old: Price | null = null;
  /**
   * `new` is allowed as a property name, but it is a reserved word, so destructuring has to rename
   * it.
   */
  new: Price | null = null;
  obsoletePlanScenario: string | null = null;
}
