/** The free space between a stack header's edge and its buttons that the header doesn't keep by itself. */
export type HeaderEdgeInset = number;
