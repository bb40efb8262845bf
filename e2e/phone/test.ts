/*
 * Gives each test its own service and a function that opens a phone on it.
 */
import { test as base, expect } from '@playwright/test';
import { startTestService, type TestService } from '../../service/src/testing';
import { startPhone, type Phone } from './phone';

type Fixtures = { service: TestService; openOnPhone(path: string, userId?: string): Phone };

export const test = base.extend<Fixtures>({
  async service({}, use) {
    const service = await startTestService();
    await use(service);
    await service.close();
  },
  async openOnPhone({ service }, use, { errors }) {
    let phone: Phone | undefined;
    await use((path, userId) => (phone = startPhone(service, path, userId)));
    // Comes before the service closes, so that no timer of the phone starts new work against it.
    phone?.turnOff();
    if (errors.length || phone?.errors.length) console.log(phone?.describe());
    // Fails a test whose steps all passed while the script threw something. A test that has failed
    // already keeps its own error.
    if (!errors.length) expect(phone?.errors).toEqual([]);
  },
});
