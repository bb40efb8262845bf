import { faults, type Fault } from '../../kit/faults';
import type { Feature } from '../../kit/feature';
import { received, receivedKinds, type ReceivedRequest } from '../../kit/inbox';
import { settings, type Settings } from '../../kit/settings';

export const sceneControls = {
  controls: {
    configure: (world, changes: Partial<Settings>) => Object.assign(settings(world), changes),
    fail: (world, fault: Fault) => void faults(world).push({ ...fault }),
    heal: (world) => void faults(world).splice(0),
    dropSockets: (world) => void world.events.emit('dropSockets'),
    received: (world) =>
      Object.fromEntries(receivedKinds(world).map((kind) => [kind, received(world, kind)])),
    requests: (world, { name }: { name?: string }) =>
      received<ReceivedRequest>(world, 'requests').filter((request) => !name || request.name === name),
  },
} satisfies Feature;
