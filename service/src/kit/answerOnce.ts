import { createHash } from 'node:crypto';
import type { ExecutionResult } from 'graphql';
import { defineMemory, defineState, type World } from './world';

/** A client stops repeating after 30 s. Longer than this, the data file needn't hold what a member was told. */
const KeptMs = 120_000;

const running = defineMemory(() => new Map<string, Promise<ExecutionResult>>());
const given = defineState(
  'givenAnswers',
  (): Record<string, { result: ExecutionResult; at: number }> => ({}),
);

/**
 * Requests of the same identity share one run and its answer. A refusal changed nothing, so it may be tried anew.
 * `run` must not wait for the disk: its change and its answer are saved in one write, so that no restart parts them.
 */
export async function answerOnce(world: World, identity: unknown, run: () => Promise<ExecutionResult>) {
  const key = createHash('sha256').update(JSON.stringify(identity)).digest('base64url');
  const answers = given(world);
  for (const [earlier, { at }] of Object.entries(answers))
    if (Date.now() - at > KeptMs) delete answers[earlier];
  if (answers[key]) return answers[key].result;

  async function runAndKeep() {
    const result = await run();
    if (!result.errors) answers[key] = { result, at: Date.now() };
    return result;
  }
  const answer = running(world).get(key) ?? runAndKeep().finally(() => running(world).delete(key));
  running(world).set(key, answer);
  return answer;
}
