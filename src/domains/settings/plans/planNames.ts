/** The plans that bring unlimited masters and distribution: one by its whole code, and a family by a part of it. */
export const PlanCodes = { AllAccess: 'all-access', Studio: 'studio' } as const;

export const PlanNames: ReadonlyMap<string | undefined, string> = new Map([
  [PlanCodes.AllAccess, 'All Access'],
  ['studio-essentials', 'Studio Essentials'],
  ['studio-standard', 'Studio Standard'],
  ['studio-pro', 'Studio Pro'],
  ['mastering-basic', 'Mastering Basic'],
  ['mastering-advanced', 'Mastering Advanced'],
  ['mastering-pro', 'Mastering Pro'],
  ['distribution-basic', 'Distribution Basic'],
  ['distribution-pro', 'Distribution Pro'],
  ['samples', 'Samples'],
]);

export const hasUnlimitedFeatures = (code: string) =>
  code === PlanCodes.AllAccess || code.includes(PlanCodes.Studio);
