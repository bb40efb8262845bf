/** Call as a drag ends, so that letting go is not taken for a press on what was dragged. */
export type SwallowClickAfterDrag = () => void;
