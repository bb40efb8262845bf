/*
 * Sends mutations that the asking member has no right to make, or whose input is no good, and
 * expects the service to refuse each one. Every row pairs a user with a GraphQL field written out
 * by the small helpers.
 */
import { Alex, Robin } from '../identity/accounts';
import { Ann, Ben } from '../members';
import { memberOf, sceneForEachTest } from '../../testing/member';

const scene = sceneForEachTest();

const rename = (name: string) => `updateProject(projectId: "demo-band", name: "${name}") { id }`;
const leave = (memberId: string) => `leaveProject(projectId: "demo-band", memberId: "${memberId}")`;
const share = (projectId: string) => `shareInProject(projectId: "${projectId}", assetIds: ["morning"])`;
const startSession = (channelId: string) => `createSessionUrl(channelId: "${channelId}")`;

test.each([
  [Ann, rename('Ours')],
  [Alex, rename(' ')],
  [Alex, leave(Alex)],
  [Ann, leave(Ben)],
  [Robin, 'leaveChannel(channelId: "alex-ann")'],
  [Alex, share('label-news')],
  [Alex, share('beat-makers')],
  [Ann, share('demo-band')],
  [Ben, startSession('demo-band')],
  [Robin, startSession('alex-ann')],
  [Alex, startSession('alex-dan')],
])('%s is refused %s', async (userId, field) => {
  // The pattern takes any of the three refusals, so a row doesn't pin down which one it meets. A
  // mutation that went through would fail its row.
  await expect(memberOf(scene.service, userId).ask(`mutation { ${field} }`)).rejects.toThrow(
    /Forbidden|NotFound|InvalidInput/,
  );
});
