import { files } from '#/platform/files';
import { offerToCopy } from './offerToCopy.web';
import type { Sharing } from './types';

export const share: Sharing = {
  async text(text, signal) {
    if (!navigator.share) return offerToCopy(text, signal);
    try {
      await navigator.share({ text });
      return { action: 'sharedAction' };
    } catch (error) {
      const name = error instanceof DOMException && error.name;
      if (name === 'AbortError') return { action: 'dismissedAction' };
      // The browser's sheet opens only shortly after a press.
      if (name === 'NotAllowedError') return offerToCopy(text, signal);
      throw error;
    }
  },

  async file(uri) {
    const link = document.createElement('a');
    link.href = await files.toPlayableUri(uri);
    link.download = decodeURIComponent(uri.slice(uri.lastIndexOf('/') + 1));
    link.click();
    URL.revokeObjectURL(link.href);
  },
};
