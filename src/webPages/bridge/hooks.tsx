/*
 * Gives React components the bridge to the application, the type of the device and the variation
 * of an experiment. The listening hooks subscribe in an effect and return the matching
 * unsubscribe, so a subscription ends when the component leaves or its inputs change.
 */
import { createContext, use, useEffect, useState, type PropsWithChildren } from 'react';
import type { ConvertExperimentLoader } from '#/foundation/analytics/loaders/ConvertExperimentLoader';
import type { DeviceType, TavroMobileEventType } from '#/identity/webview/protocol';
import { listenToMobileEventFromWebView, sendWebViewEventToMobile } from './mobileEvents';

/**
 * Defined outside the hook so that its identity is the same at each render and it can stand in a
 * dependency list.
 */
const broadcast = (kind: TavroMobileEventType, data?: unknown) => sendWebViewEventToMobile(kind, data);

export const useMobileEventBroadcast = () => broadcast;

export function useMobileEventListener(kind: TavroMobileEventType, handler: (data: unknown) => void) {
  // The handler is a dependency: one written inline is a new function at each render and
  // subscribes anew, so callers should keep it stable.
  useEffect(() => listenToMobileEventFromWebView(kind, handler), [kind, handler]);
}

const DeviceTypeContext = createContext<DeviceType | undefined>(undefined);

export const DeviceTypeProvider = ({
  deviceType,
  children,
}: PropsWithChildren<{ deviceType: DeviceType }>) => (
  <DeviceTypeContext value={deviceType}>{children}</DeviceTypeContext>
);

export function useDeviceType() {
  const deviceType = use(DeviceTypeContext);
  if (!deviceType) throw new Error('useDeviceType must be used within a DeviceTypeProvider');
  return deviceType;
}

type Variation = { variationId: string; variationName: string } | null;
type Experiment = { analytics: { convertExperiment: ConvertExperimentLoader }; experimentId: string };

export function useConvertExperiment({ analytics, experimentId }: Experiment) {
  const [variation, setVariation] = useState<Variation>(null);
  useEffect(() => {
    // Without an id nothing is registered, and there is nothing to clean up.
    if (!experimentId) return undefined;
    const key = analytics.convertExperiment.registerToExperimentUpdate(experimentId, setVariation);
    return () => analytics.convertExperiment.unregisterToExperiment(key);
  }, [analytics, experimentId]);
  return variation;
}
