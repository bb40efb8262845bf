import type { DiscountTypeEnum, InvoiceStatusEnum } from '../enums/billing';
import { keysOf } from './keyList';
import type { Price } from './price';

// A field that ends in USD or CAD is its namesake in that currency.

export class InvoicePreviewDetail {
  quantity: number | null = null;
  unitPrice: number | null = null;
  unitPriceCAD: number | null = null;
  unitPriceUSD: number | null = null;
  amount: number | null = null;
  amountUSD: number | null = null;
  amountCAD: number | null = null;
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
  name: string | null = null;
  discount: number | null = null;
  discountUSD: number | null = null;
  discountCAD: number | null = null;
  discountPercent: number | null = null;
  subTotalAmount: number | null = null;
  subTotalAmountUSD: number | null = null;
  subTotalAmountCAD: number | null = null;
}

export class InvoicePreviewDiscount {
  amount: number | null = null;
  value: number | null = null;
  type: DiscountTypeEnum | null = null;
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
}

export class InvoicePreview {
  totalAmount: number | null = null;
  totalAmountUSD: number | null = null;
  totalAmountCAD: number | null = null;
  baseAmount: number | null = null;
  baseAmountUSD: number | null = null;
  baseAmountCAD: number | null = null;
  subTotalAmount: number | null = null;
  subTotalAmountUSD: number | null = null;
  subTotalAmountCAD: number | null = null;
  taxAmount: number | null = null;
  taxAmountUSD: number | null = null;
  taxAmountCAD: number | null = null;
  totalDiscount: number | null = null;
  totalDiscountUSD: number | null = null;
  totalDiscountCAD: number | null = null;
  discountPercent: number | null = null;
  dueAmount: number | null = null;
  discounts: InvoicePreviewDiscount[] | null = null;
  credit: number | null = null;
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
  details: InvoicePreviewDetail[] | null = null;
  quantity: number | null = null;
  isTaxComputationSkipped: boolean | null = null;
}

export const keysOfInvoicePreview = keysOf(new InvoicePreview());

export class InvoiceListItem {
  id: string | null = null;
  date: string | null = null;
  amount: Price | null = null;
  status: InvoiceStatusEnum | null = null;
}

export const keysOfInvoiceListItem = keysOf(new InvoiceListItem());
