import type { Mutation, Query } from '../schema.generated';
import { startTestService, type TestService } from '.';
import { Alex } from '../features/identity/accounts';

type Data = { [Field in keyof (Query & Mutation)]-?: NonNullable<(Query & Mutation)[Field]> };
type Answer = { data: Data; errors?: { message: string; extensions?: { type?: string } }[] };
type Served = Pick<TestService, 'url' | 'control'>;

/** A signed-in client that speaks to the service over HTTP. */
export function memberOf({ url, control }: Served, userId = Alex) {
  const authorization = `Bearer ${control.issueTokens({ userId }).access_token}`;
  async function send(query: string, variables?: object, headers?: Record<string, string>) {
    const operationName = /^(?:query|mutation) (\w+)/.exec(query)?.[1];
    const body = JSON.stringify({ query, variables, operationName });
    const response = await fetch(`${url}/core-bff-v2/`, {
      method: 'POST',
      headers: { authorization, ...headers },
      body,
    });
    return (await response.json()) as Answer;
  }
  return {
    async ask(...request: Parameters<typeof send>) {
      const { data, errors } = await send(...request);
      if (errors) throw new Error(errors[0]!.message);
      return data;
    },
    /** The name of the problem type, if it is refused with one. */
    refusalOf: async (query: string, variables?: object) =>
      (await send(query, variables)).errors?.[0]?.extensions?.type?.split('/errors/')[1],
  };
}

export type Member = ReturnType<typeof memberOf>;

/** Gives every test of the file a service of its own, at which processing takes no time. */
export function sceneForEachTest() {
  const scene = {} as { service: TestService; control: TestService['control']; alex: Member };
  beforeEach(async () => {
    const service = await startTestService();
    service.control.configure({ pace: 0 });
    Object.assign(scene, { service, control: service.control, alex: memberOf(service) });
  });
  afterEach(() => scene.service.close());
  return scene;
}

export async function until(holds: () => unknown) {
  const deadline = Date.now() + 25_000;
  while (!holds()) {
    if (Date.now() > deadline) throw new Error(`Never came true: ${holds.toString()}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
}

export const untilIdle = ({ control }: Served, userId = Alex) =>
  until(() => control.pendingItems({ userId }).every((item) => item.processingState !== 'InProgress'));
