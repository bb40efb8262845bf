import { createStore } from '#/foundation/store';

export const [annotationStore] = createStore('useAnnotationStore', {
  /** The moment, in seconds, that the next comment is about. */
  annotationTimestamp: undefined as number | undefined,
});

export const setAnnotationTimestamp = (annotationTimestamp: number | undefined) =>
  annotationStore.set('setAnnotationTimestamp', { annotationTimestamp });
