const isLocal = (origin: string) => /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin);

/**
 * In the browser build a page lies in a frame, not in a web view. This gives the frame's owner what a web view
 * would: messages, scripts and a say in navigation. Resolves when the owner's first script has run.
 */
export function actAsWebView() {
  const tell = (message: object) => parent.postMessage(message, '*');
  Object.assign(window, { ReactNativeWebView: { postMessage: (message: string) => tell({ message }) } });

  addEventListener('click', (event) => {
    const link = (event.target as Element).closest<HTMLAnchorElement>('a[href]');
    if (!link) return;
    event.preventDefault();
    tell({ navigateTo: link.href });
  });

  return new Promise<void>((resolve) => {
    addEventListener('message', ({ source, origin, data }: MessageEvent<{ script?: string } | null>) => {
      if (source !== parent || !isLocal(origin) || !data?.script) return;
      document.head
        .appendChild(Object.assign(document.createElement('script'), { text: data.script }))
        .remove();
      if ('isMobileAppWebView' in window) resolve();
    });
    tell({ isStarting: true });
  });
}
