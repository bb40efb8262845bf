/*
 * Loads the feature flags at mount, shows a loading view until a first set exists, and then offers
 * them through the context. Each computation merges remote flags with overrides, announces the
 * header and informs crash reports before the result goes into state. Changing an override runs
 * the computation again, and so does an answer that arrives after the wait was given up.
 */
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react';
import { Loading } from '#/designsystem';
import { Config } from '#/foundation/config';
import { BugsnagIntegration } from '#/foundation/crashReports';
import { EventIds, log } from '#/foundation/logging';
import { FeatureFlagsContext, type FeatureFlagsValue } from './FeatureFlagsContext';
import {
  computeFeatureFlags,
  getFeatureFlagsHeader,
  type FeatureFlags,
  type FlagOverride,
  type RemoteFlag,
} from './flags';
import { useLoadFeatureFlags, type FlagStorage } from './useLoadFeatureFlags';
import { useOverriddenFeatureFlags } from './useOverriddenFeatureFlags';

type Props = {
  onFeatureFlagsHeaderUpdated?: (header: Record<string, string>) => void;
  storage?: FlagStorage;
  crashReports?: {
    clearFeatureFlags(): void;
    addFeatureFlags(flags: { name: string; enabled: boolean }[]): void;
  };
};
/**
 * The loaders are passed in, so that fetched flags and late ones take the same path.
 */
type Sources = Props & {
  loadFeatureFlags(): Promise<RemoteFlag[]>;
  loadOverriddenFeatureFlags(): Promise<FlagOverride[]>;
};

async function loadAndAnnounce(sources: Sources): Promise<FeatureFlags> {
  log.debug('FeatureFlags - Computing feature flags', EventIds.FeatureFlagsComputing);
  try {
    const remote = await sources.loadFeatureFlags();
    // Read after the fetch, so that of overlapping computations the last to end has the latest overrides.
    const flags = computeFeatureFlags(
      remote,
      Config.isDevBuild ? await sources.loadOverriddenFeatureFlags() : [],
    );
    // Called before the flags reach state, so the header is known before the children first
    // render.
    sources.onFeatureFlagsHeaderUpdated?.({
      'x-tavro-featureflags': JSON.stringify(getFeatureFlagsHeader(flags)),
    });
    const { crashReports = BugsnagIntegration } = sources;
    crashReports.clearFeatureFlags();
    crashReports.addFeatureFlags(
      [...flags.values()].map(({ name, isEnabled }) => ({ name, enabled: isEnabled })),
    );
    log.info(
      'FeatureFlags - Successfully loaded feature flags',
      EventIds.FeatureFlagsLoaded,
      Object.fromEntries(flags),
    );
    return flags;
  } catch (error) {
    log.error('FeatureFlags - Error loading feature flags', EventIds.FeatureFlagsLoadingFailed, error);
    // An empty map rather than `undefined`, which would leave the loading view up for good. Every
    // flag then reads as off, also when a recomputation fails.
    return new Map();
  }
}

export function FeatureFlagsProvider({ children, storage, ...outputs }: PropsWithChildren<Props>) {
  const { loadFeatureFlags } = useLoadFeatureFlags(storage);
  const overrides = useOverriddenFeatureFlags();
  const [flags, setFlags] = useState<FeatureFlags>();

  const computeFrom = (load: Sources['loadFeatureFlags']) =>
    loadAndAnnounce({ ...overrides, ...outputs, loadFeatureFlags: load }).then(setFlags);
  // If the fetch outlasts its patience, the stored flags are computed first. The late ones then
  // start a second computation, which reads the overrides afresh and replaces the first result.
  const compute = () => computeFrom(() => loadFeatureFlags((late) => void computeFrom(async () => late)));
  // Lets the effect run once at mount although `compute` is a new function at each render.
  const computeAtMount = useEffectEvent(compute);
  useEffect(() => void computeAtMount(), []);

  if (!flags) return <Loading />;

  const value: FeatureFlagsValue = {
    // A flag missing from the map, as after a failed load, counts as off.
    isFFEnabled: (name) => flags.get(name)?.isEnabled ?? false,
    getAllFeatureFlagsForDev: () => [...flags.values()],
    // The promise settles only after the recomputed flags were set, so a caller can show its
    // pending value until then.
    overrideFeatureFlagForDev: (name, isEnabled) =>
      overrides.overrideFeatureFlag(name, isEnabled).then(compute),
    resetOverriddenFeatureFlagsForDev: () => overrides.resetAllOverriddenFeatureFlags().then(compute),
  };
  return <FeatureFlagsContext value={value}>{children}</FeatureFlagsContext>;
}
