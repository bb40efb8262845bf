import {
  AssetPreparePurchase,
  CheckoutSubmitResponse,
  PaymentMethod,
  PaymentMigration,
  PreparePurchase,
} from '../classes/purchase';
import { AssetPurchaseFormatEnum, CreditCardEnum, PaymentMethodEnum } from '../enums/billing';
import { anInvoicePreview } from './invoice';
import { anInvoicePreviewMultiProducts, anInvoicePreviewMultiProductsFree } from './multiProductInvoice';
import { aPrice } from './price';
import { sample } from './sample';

const readyToPay = { hasPaymentMethod: true, hasValidBillingAddress: true };
const holder = { firstName: 'Alex', lastName: 'Rivers' };

export const anAssetPreparePurchase = () =>
  sample(new AssetPreparePurchase(), {
    isAvailable: true,
    productCode: AssetPurchaseFormatEnum.lomp3,
    productSegment: 'SINGLE TRACK MASTER',
    invoicePreview: anInvoicePreview(),
    token: 'lomp3-token',
    isOffline: false,
    remainingFreeQuantity: 1,
    ...readyToPay,
  });

export const aPreparePurchase = () =>
  sample(new PreparePurchase(), {
    invoicePreview: anInvoicePreviewMultiProducts(),
    token: 'prepare-token',
    ...readyToPay,
  });

export const aPreparePurchaseFree = () =>
  aPreparePurchase().withInvoicePreview(anInvoicePreviewMultiProductsFree());

export const aCheckoutSubmitResponse = () => sample(new CheckoutSubmitResponse(), { invoiceNumber: '10483' });

export const aPaymentMethod = () =>
  sample(new PaymentMethod(), {
    id: 'payment-method-id',
    fusebillPaymentMethodId: 'fusebill-payment-method-id',
    method: PaymentMethodEnum.CreditCard,
    maskedCardNumber: '************4242',
    isDefault: true,
    cardType: CreditCardEnum.Visa,
    ...holder,
    expirationMonth: 11,
    expirationYear: 49,
  });

export const aCreditCardPaymentMethod = () => aPaymentMethod();

export const aPaypalPaymentMethod = () =>
  sample(new PaymentMethod(), {
    id: 'paypal-payment-method-id',
    method: PaymentMethodEnum.PayPal,
    isDefault: true,
    ...holder,
  });

export const aPaymentMigrationWithNoCurrencyChange = () =>
  sample(new PaymentMigration(), {
    canMigrate: true,
    old: aPrice().withValue(100).withCurrencyCode('SEK').withCurrencySymbol('kr'),
  });

export const aPaymentMigration = () =>
  aPaymentMigrationWithNoCurrencyChange().withToken('my-fake-token').withNew(aPrice().withValue(11.57));
