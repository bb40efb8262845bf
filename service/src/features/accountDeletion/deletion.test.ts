/*
 * Follows the deletion of an account from the mailed link to what is left on disk. A test asks for
 * the link, takes the token out of the mail and sends it with the `Delete` mutation. Controls then
 * show the mails and the library, and the last test also reads the data directory. The cases cover
 * refused tokens, simultaneous and repeated use, and a member with files of several kinds.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Alex, Robin } from '../identity/accounts';
import { memberOf, sceneForEachTest, until, type Member } from '../../testing/member';
import { aWav } from '../../testing/sounds';
import { preparePut } from '../../testing/upload';

const scene = sceneForEachTest();
const Delete = 'mutation ($token: String!) { deleteUserAccount(token: $token) }';

/**
 * The token is not in the answer to the request, so it is taken from the query of the link in the
 * first mail listed.
 */
async function mailedToken(member: Member) {
  await member.ask('mutation { requestUserAccountDeletion { isEligible } }');
  return new URL(scene.control.mails({})[0]!.link!.url).searchParams.get('token')!;
}

async function makeSongAndChatFile() {
  const { alex, control } = scene;
  const { createChatMultipartUpload: file } = await alex.ask(`mutation { createChatMultipartUpload(
    input: { channelId: "demo-band", fileName: "Riff.wav", chatAssetType: Audio }) { uploadTicketId } }`);
  const put = await preparePut(alex, file.uploadTicketId!);
  await put(aWav());
  control.planStudioJob({ seconds: 4 });
  await alex.ask('mutation { createStudioJob(input: { description: "Rain" }) { jobId } }');
  // The mutation answers with a job, not a song, so wait until the song is in the library and
  // there is something to delete.
  await until(() => control.libraryItems({}).some(({ name }) => name === 'Rain'));
}

test('a token is good only for its own member and for a day', async () => {
  const token = await mailedToken(scene.alex);
  const refusal = 'DeletionInvalidRequestToken';
  expect(await scene.alex.refusalOf(Delete, { token: `${token}x` })).toBe(refusal);
  expect(await memberOf(scene.service, Robin).refusalOf(Delete, { token })).toBe(refusal);
  // Comes after the other refusals, so that those are due to the altered token and the wrong
  // member, not to age.
  scene.control.expireDeletionLinks();
  expect(await scene.alex.refusalOf(Delete, { token })).toBe(refusal);
  // None of the refused attempts has deleted anything.
  expect(scene.control.libraryItems({})).not.toEqual([]);
});

test('two devices that use one link delete once', async () => {
  const token = await mailedToken(scene.alex);
  // Either call may be refused once the other has removed the account, so one success is enough.
  // The single mail below shows that the deletion ran once.
  const answers = await Promise.allSettled([1, 2].map(() => scene.alex.ask(Delete, { token })));
  expect(answers.map(({ status }) => status)).toContain('fulfilled');
  expect(scene.control.mails({}).map(({ subject }) => subject)).toEqual([
    'Your TAVRO account has been deleted',
  ]);
});

test('who asks again, since the answer was lost, hears that the account is gone', async () => {
  const token = await mailedToken(scene.alex);
  // The attempt's name is part of the compared value, so a failure tells which of the two it was.
  for (const attempt of ['first', 'second'])
    expect([attempt, await scene.alex.ask(Delete, { token })]).toEqual([
      attempt,
      { deleteUserAccount: true },
    ]);
  // Just the token that did the deletion still gets an answer; any change to it meets the refusal
  // for a member who is gone.
  await expect(scene.alex.ask(Delete, { token: `${token}x` })).rejects.toThrow('Not signed in');
});

test('a deleted member is let in no more, and leaves no file and no record', async () => {
  const { alex, service, control } = scene;
  const upload =
    'mutation { createAssetMultipartUpload(input: { fileName: "Unfinished take.wav" }) { uploadId } }';
  await alex.ask(upload);
  await alex.ask('mutation { createStems(input: { audioId: "track-1", stems: [Vocals] }) { id } }');
  // Wait for the stems to be done, so that the deletion meets finished items as well as the
  // unfinished upload.
  await until(() => control.pendingItems({}).some((item) => item.processingState === 'Completed'));
  await makeSongAndChatFile();
  await alex.ask(Delete, { token: await mailedToken(alex) });

  await expect(alex.ask('{ userPreferences { hasAutomaticMastering } }')).rejects.toThrow('Not signed in');
  expect(control.libraryItems({})).toEqual([]);
  expect(control.mails({}).map(({ subject }) => subject)).toEqual(['Your TAVRO account has been deleted']);
  // Files whose names begin with `tone-` are left out of the count; anything else must be gone.
  expect(readdirSync(join(service.dataDir, 'objects')).filter((key) => !key.startsWith('tone-'))).toEqual([]);
  const state = JSON.parse(readFileSync(join(service.dataDir, 'state.json'), 'utf8')) as object;
  // With its quotes the id matches as a whole string, be it a key or a value, and not as part of a
  // longer one.
  const holders = Object.entries(state).filter(([, part]) => JSON.stringify(part).includes(`"${Alex}"`));
  expect(holders.map(([name]) => name)).toEqual(['deletedUsers']);
});
