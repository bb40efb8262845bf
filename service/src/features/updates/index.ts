/*
 * Answers the phone's question for an update from one value that each world keeps. `publishUpdate`
 * sets it, both routes read it through `answer`, and a world without an update group gives an
 * empty 204.
 */
import type { Exchange, Feature } from '../../kit/feature';
import { sendJson } from '../../kit/http';
import { defineMemory } from '../../kit/world';

const published = defineMemory((): { updateGroup?: string } => ({}));

function answer({ world, response }: Exchange) {
  if (published(world).updateGroup) return sendJson(response, published(world));
  // The phone's update library takes an empty answer for "no update" only with these headers.
  response.writeHead(204, { 'expo-protocol-version': '1', 'expo-sfv-version': '0' }).end();
}

export const updates = {
  routes: [
    { name: 'checkUpdate', method: 'GET', path: '/updates/latest', handle: answer },
    { name: 'fetchUpdate', method: 'GET', path: '/updates/download', handle: answer },
  ],
  controls: {
    publishUpdate(world, { updateGroup }: { updateGroup?: string }) {
      // Publishing without a group takes the update back, since `answer` then finds nothing to
      // send.
      published(world).updateGroup = updateGroup;
    },
  },
} satisfies Feature;
