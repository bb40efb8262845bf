import {
  InvoiceListItem,
  InvoicePreview,
  InvoicePreviewDetail,
  InvoicePreviewDiscount,
} from '../classes/invoice';
import { DiscountTypeEnum, InvoiceStatusEnum } from '../enums/billing';
import { aPrice } from './price';
import { sample } from './sample';
import { UsDollars, withTwins } from './sampleValues';

export const anInvoicePreviewDetail = () =>
  sample(new InvoicePreviewDetail(), {
    quantity: 5,
    ...withTwins('unitPrice', 5),
    ...withTwins('amount', 25),
    ...withTwins('discount', 5),
    discountPercent: 20,
    ...withTwins('subTotalAmount', 20),
    name: 'Fake product',
    ...UsDollars,
  });

export const aFreeInvoicePreviewDetail = () =>
  sample(new InvoicePreviewDetail(), {
    quantity: 1,
    ...withTwins('unitPrice', 0),
    ...withTwins('amount', 0),
    ...withTwins('discount', 0),
    ...withTwins('subTotalAmount', 0),
    discountPercent: 20,
    name: 'Fake free product',
    ...UsDollars,
  });

export const anInvoicePreviewDiscount = () =>
  sample(new InvoicePreviewDiscount(), {
    amount: 5,
    value: 20,
    type: DiscountTypeEnum.Percentage,
    ...UsDollars,
  });

export const anInvoicePreview = () =>
  sample(new InvoicePreview(), {
    ...withTwins('totalAmount', 24),
    ...withTwins('baseAmount', 25),
    ...withTwins('subTotalAmount', 20),
    ...withTwins('taxAmount', 4),
    ...withTwins('totalDiscount', 5),
    discountPercent: 20,
    dueAmount: 14,
    discounts: [anInvoicePreviewDiscount()],
    credit: 10,
    ...UsDollars,
    details: [aFreeInvoicePreviewDetail(), anInvoicePreviewDetail()],
    quantity: 6,
    isTaxComputationSkipped: false,
  });

export const aFreeInvoicePreview = () =>
  sample(new InvoicePreview(), {
    totalAmount: 0,
    baseAmount: 0,
    subTotalAmount: 0,
    taxAmount: 0,
    totalDiscount: 0,
    totalAmountUSD: 0,
    baseAmountUSD: 0,
    subTotalAmountUSD: 0,
    taxAmountUSD: 0,
    discounts: [],
    credit: 0,
    ...UsDollars,
    details: [aFreeInvoicePreviewDetail().withQuantity(2)],
    quantity: 2,
  });

export const anInvoiceListItem = () =>
  sample(new InvoiceListItem(), {
    id: '10482',
    date: '2019-04-12T09:30:00Z',
    amount: aPrice().withValue(24.99),
    status: InvoiceStatusEnum.Paid,
  });
