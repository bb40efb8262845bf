import type { ExecutionResult } from 'graphql';
import { defineMemory, type World } from './world';

const MaxAnswers = 1000;

const answers = defineMemory(() => new Map<string, Promise<ExecutionResult>>());

/** Requests of the same identity share one run and its answer. A refusal changed nothing, so it may be tried anew. */
export async function answerOnce(world: World, identity: unknown, run: () => Promise<ExecutionResult>) {
  const known = answers(world);
  const key = JSON.stringify(identity);
  const answer = known.get(key) ?? run();
  known.set(key, answer);
  if (known.size > MaxAnswers) known.delete(known.keys().next().value!);
  const result = await answer;
  if (result.errors) known.delete(key);
  return result;
}
