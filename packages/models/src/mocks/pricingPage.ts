import { PlanFrequencyEnum } from '../enums/subscriptions';
import { mockBuilder } from './mockBuilder';

const lomp3 = { code: 'lomp3', name: 'lomp3', description: 'MP3 192 Kbps master' };

export const aPrismicTab = () => mockBuilder({ tab: { uid: 'tab0' } });

export const aPrismicPage = () => mockBuilder({ tabs: [aPrismicTab()] });

export const aPrismicDocument = () =>
  mockBuilder({ id: 'mock-document-id', type: 'prismic-type', data: aPrismicPage() });

export const aPrismicProduct = () =>
  mockBuilder({
    api_product: { ...lomp3 },
    name: 'LO-MP3',
    unlimited_text: 'Unlimited',
    discount_text: 'OFF',
  });

export const aPrismicPrice = () =>
  mockBuilder({
    amount: 0,
    currencyCode: 'USD-Main_Store',
    currencySymbol: '$',
    yearlyDiscountPercent: 0.35,
    yearlyDiscount: 169,
  });

const dollarsAndYen = () => [
  aPrismicPrice(),
  aPrismicPrice().withCurrencyCode('JPY-Asia)_JP').withCurrencySymbol('¥'),
];

export const aPrismicQuantityRange = () => mockBuilder({ min: 0, prices: dollarsAndYen() });

export const aPrismicPricingPlanProduct = () =>
  mockBuilder({
    ...lomp3,
    pricingModel: 'Standard',
    quantityRanges: [aPrismicQuantityRange()],
    maxQuantity: undefined as number | undefined,
  });

export const aPrismicPricingPlanFrequency = () =>
  mockBuilder({
    interval: PlanFrequencyEnum.Monthly,
    planProducts: [aPrismicPricingPlanProduct()],
    prices: dollarsAndYen(),
  });

function frequencyWithProductAt(amount: number) {
  const range = aPrismicQuantityRange().withPrices([aPrismicPrice().withAmount(amount)]);
  return aPrismicPricingPlanFrequency().withPlanProducts([
    aPrismicPricingPlanProduct().withQuantityRanges([range]),
  ]);
}

export const aPrismicPricingPlanFrequencyWithFreeProduct = () => frequencyWithProductAt(0);
export const aPrismicPricingPlanFrequencyWithPaidProduct = () => frequencyWithProductAt(10);

export const aPrismicPricingPlan = () =>
  mockBuilder({
    code: 'mock-plan-code',
    frequencies: [
      aPrismicPricingPlanFrequency(),
      aPrismicPricingPlanFrequency().withInterval(PlanFrequencyEnum.Yearly),
    ],
  });
