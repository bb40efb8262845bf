import { faults, type Fault } from '../../kit/faults';
import type { Feature } from '../../kit/feature';
import { inbox, type ReceivedRequest } from '../../kit/inbox';
import { settings, type Settings } from '../../kit/settings';

export const sceneControls = {
  controls: {
    configure: (world, changes: Partial<Settings>) => Object.assign(settings(world), changes),
    fail: (world, fault: Fault) => void faults(world).push({ ...fault }),
    heal: (world) => void faults(world).splice(0),
    dropSockets: (world) => void world.events.emit('dropSockets'),
    received: (world) => inbox(world),
    requests: (world, { name }: { name?: string }) =>
      ((inbox(world).requests ?? []) as ReceivedRequest[]).filter(
        (request) => !name || request.name === name,
      ),
  },
} satisfies Feature;
