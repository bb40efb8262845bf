import type { CreditKindEnum } from '../enums/billing';
import type { InvoicePreviewDiscount } from './invoice';
import { keysOf } from './keyList';

// A field that ends in USD or CAD is its namesake in that currency.

export class InvoicePreviewProduct {
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
  productCode: string | null = null;
  quantity: number | null = null;
  unitPrice: number | null = null;
  unitPriceUSD: number | null = null;
  unitPriceCAD: number | null = null;
  baseAmount: number | null = null;
  baseAmountUSD: number | null = null;
  baseAmountCAD: number | null = null;
  totalDiscounts: number | null = null;
  totalDiscountsUSD: number | null = null;
  totalDiscountsCAD: number | null = null;
  discounts: InvoicePreviewDiscount[] | null = null;
  discountPercent: number | null = null;
  subTotal: number | null = null;
  subTotalUSD: number | null = null;
  subTotalCAD: number | null = null;
}

export class InvoicePreviewCredit {
  amount: number | null = null;
  kind: CreditKindEnum | null = null;
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
}

export class InvoicePreviewMultiProducts {
  products: InvoicePreviewProduct[] = [];
  currencyCode: string | null = null;
  currencySymbol: string | null = null;
  exchangeRateToUsd: number | null = null;
  baseAmount: number | null = null;
  baseAmountUSD: number | null = null;
  baseAmountCAD: number | null = null;
  totalDiscounts: number | null = null;
  totalDiscountsUSD: number | null = null;
  totalDiscountsCAD: number | null = null;
  discountPercent: number | null = null;
  subTotal: number | null = null;
  subTotalUSD: number | null = null;
  subTotalCAD: number | null = null;
  totalTaxes: number | null = null;
  totalTaxesUSD: number | null = null;
  totalTaxesCAD: number | null = null;
  isTaxComputationSkipped: boolean | null = null;
  totalAmount: number | null = null;
  totalAmountUSD: number | null = null;
  totalAmountCAD: number | null = null;
  totalCredits: number | null = null;
  credits: InvoicePreviewCredit[] | undefined | null = null;
  dueAmount: number | null = null;
}

export const keysOfInvoicePreviewMultiProducts = keysOf(new InvoicePreviewMultiProducts());
