import { createContext, use, useEffect, useState, type PropsWithChildren } from 'react';
import type { DeviceType, TavroMobileEventType } from '../protocol';
import { listenToMobileEventFromWebView, sendWebViewEventToMobile } from './mobileEvents';

const broadcast = (kind: TavroMobileEventType, data?: unknown) => sendWebViewEventToMobile(kind, data);

export const useMobileEventBroadcast = () => broadcast;

export function useMobileEventListener(kind: TavroMobileEventType, handler: (data: unknown) => void) {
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
type ExperimentLoader<Registration> = {
  registerToExperimentUpdate(experimentId: string, onUpdate: (variation: Variation) => void): Registration;
  unregisterToExperiment(registration: Registration): void;
};

export function useConvertExperiment<Registration>({
  analytics,
  experimentId,
}: {
  analytics: ExperimentLoader<Registration>;
  experimentId: string;
}) {
  const [variation, setVariation] = useState<Variation>(null);
  useEffect(() => {
    if (!experimentId) return undefined;
    const registration = analytics.registerToExperimentUpdate(experimentId, setVariation);
    return () => analytics.unregisterToExperiment(registration);
  }, [analytics, experimentId]);
  return variation;
}
