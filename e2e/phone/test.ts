import { test as base, expect } from '@playwright/test';
import { startPhone, type Phone } from './phone';

type Fixtures = { openOnPhone(path: string, userId?: string): Promise<Phone> };

export const test = base.extend<Fixtures>({
  async openOnPhone({}, use, testInfo) {
    let phone: Phone | undefined;
    await use(async (path, userId) => (phone = await startPhone(path, userId)));
    const errors = [...(phone?.errors ?? [])];
    await phone?.turnOff();
    if (!testInfo.errors.length) expect(errors, phone?.describe()).toEqual([]);
  },
});
