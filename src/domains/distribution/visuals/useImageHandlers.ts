import { useState } from 'react';

export function useImageHandlers() {
  // From the start, because a browser doesn't tell when a picture begins to load.
  const [isLoading, setLoading] = useState(true);
  const [isError, setError] = useState(false);
  return {
    isLoading: isLoading && !isError,
    isError,
    handleOnLoadStart: () => setLoading(true),
    handleOnLoadEnd: () => setLoading(false),
    handleOnError: () => setError(true),
  };
}
