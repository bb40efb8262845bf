import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { WebViewProps } from './types';

/** A frame of another origin can't be scripted or watched, so its pages bring a shim that sends these. */
type ShimMessage = { isStarting?: true; message?: string; navigateTo?: string } | null;

const GreetingWithinMs = 2000;

export const getWebViewUserAgent = async (): Promise<string | null> => navigator.userAgent;

export function WebView({ ref, uri, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasGreeted = useRef(false);
  const [reloads, setReloads] = useState(0);
  const [loads, setLoads] = useState(0);

  function run(script: string) {
    if (hasGreeted.current) frame.current?.contentWindow?.postMessage({ script }, new URL(uri).origin);
  }

  useImperativeHandle(ref, () => ({
    injectJavaScript: run,
    reload() {
      hasGreeted.current = false;
      setLoads(0);
      setReloads(reloads + 1);
    },
  }));

  const onShimMessage = useEffectEvent(({ source, origin, data }: MessageEvent<ShimMessage>) => {
    if (!data || source !== frame.current?.contentWindow) return;
    const { isStarting, message, navigateTo } = data;
    if (isStarting) {
      hasGreeted.current = true;
      run(props.scriptBeforeContent);
    }
    if (typeof message === 'string') props.onMessage({ nativeEvent: { data: message, url: origin } });
    if (navigateTo && props.onShouldStartLoadWithRequest({ url: navigateTo, isTopFrame: true }))
      run(`location.replace(${JSON.stringify(navigateTo)})`);
  });

  useEffect(() => {
    addEventListener('message', onShimMessage);
    return () => removeEventListener('message', onShimMessage);
  }, []);

  // A frame reports an error page as loaded. What gives it away is that no shim greets from it.
  const checkGreeting = useEffectEvent(() => {
    if (!hasGreeted.current) props.onError({ description: 'The page could not be loaded' });
  });

  useEffect(() => {
    if (loads === 0) return undefined;
    const timer = setTimeout(checkGreeting, GreetingWithinMs);
    return () => clearTimeout(timer);
  }, [loads]);

  return (
    <iframe
      key={reloads}
      ref={frame}
      src={uri}
      title="Web page"
      sandbox="allow-scripts allow-same-origin allow-forms"
      allow="autoplay"
      {...{ credentialless: 'true' }}
      onLoad={() => setLoads(loads + 1)}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
