import {
  InvoicePreviewCredit,
  InvoicePreviewMultiProducts,
  InvoicePreviewProduct,
} from '../classes/multiProductInvoice';
import { CreditKindEnum } from '../enums/billing';
import { anInvoicePreviewDiscount } from './invoice';
import { sample } from './sample';
import { UsDollars, withTwins } from './sampleValues';

export const anInvoicePreviewCredit = () =>
  sample(new InvoicePreviewCredit(), { amount: 10, kind: CreditKindEnum.UserBalance, ...UsDollars });

export const anInvoicePreviewProduct = () =>
  sample(new InvoicePreviewProduct(), {
    ...UsDollars,
    productCode: 'fake_product',
    quantity: 5,
    ...withTwins('unitPrice', 5),
    ...withTwins('baseAmount', 25),
    ...withTwins('totalDiscounts', 5),
    discountPercent: 20,
    discounts: [anInvoicePreviewDiscount()],
    ...withTwins('subTotal', 20),
  });

export const aFreeInvoicePreviewProduct = () =>
  sample(new InvoicePreviewProduct(), {
    ...UsDollars,
    productCode: 'fake_product',
    quantity: 1,
    ...withTwins('unitPrice', 16),
    ...withTwins('baseAmount', 16),
    ...withTwins('totalDiscounts', 16),
    discountPercent: 100,
    discounts: [anInvoicePreviewDiscount().withAmount(16).withValue(100)],
    ...withTwins('subTotal', 0),
  });

export const anInvoicePreviewMultiProducts = () =>
  sample(new InvoicePreviewMultiProducts(), {
    products: [anInvoicePreviewProduct(), aFreeInvoicePreviewProduct().withProductCode('fake_product2')],
    ...UsDollars,
    exchangeRateToUsd: 1,
    ...withTwins('baseAmount', 25),
    ...withTwins('totalDiscounts', 5),
    discountPercent: 20,
    ...withTwins('subTotal', 20),
    ...withTwins('totalTaxes', 4),
    ...withTwins('totalAmount', 24),
    totalCredits: 10,
    credits: [anInvoicePreviewCredit()],
    dueAmount: 14,
    isTaxComputationSkipped: false,
  });

export const anInvoicePreviewMultiProductsFree = () =>
  sample(new InvoicePreviewMultiProducts(), {
    products: [aFreeInvoicePreviewProduct()],
    ...UsDollars,
    exchangeRateToUsd: 1,
    baseAmount: 16,
    totalDiscounts: 16,
    subTotal: 0,
    totalTaxes: 0,
    totalAmount: 0,
    totalCredits: 0,
    credits: undefined,
    dueAmount: 0,
    isTaxComputationSkipped: false,
  });
