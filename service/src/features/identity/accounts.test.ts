/*
 * Starts the service on a hand-written state file, closes it, and reads the file back to see which
 * accounts the start added. The assertions rely on the state having been written out by the time
 * close has finished.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startService } from '../../server';
import { Ann, Ben, Cleo } from '../members';
import { Alex, type Account } from './accounts';

test.each([
  ['data from before there were other members gets their accounts', {}, true],
  ['a member who deleted their account stays deleted', { profiles: [{ id: Ben }, { id: Cleo }] }, false],
])('%s', async (_, kept, hasAnn) => {
  const dataDir = mkdtempSync(join(tmpdir(), 'tavro-'));
  const file = join(dataDir, 'state.json');
  // Alex is the only account saved. The second case also saves profiles, for Ben and Cleo but not
  // for Ann, so Ann must not get an account back.
  writeFileSync(file, JSON.stringify({ accounts: [{ userId: Alex }], ...kept }));
  await (await startService({ dataDir })).close();
  const { accounts } = JSON.parse(readFileSync(file, 'utf8')) as { accounts: Account[] };
  rmSync(dataDir, { recursive: true });

  const ids = accounts.map(({ userId }) => userId);
  // The exact list also shows that Alex isn't added twice and that Ben comes after him.
  expect(ids.filter((id) => [Alex, Ben].includes(id))).toEqual([Alex, Ben]);
  expect(ids.includes(Ann)).toBe(hasAnn);
});
