type Activity = { created_at?: string; position?: number };

/** Channels are listed by this text, greatest first. No two share it, so the service and its clients agree on the order. */
export const channelRank = (cid: string, createdAt: string | undefined, latest: Activity | undefined) =>
  `${latest?.created_at ?? createdAt} ${String(latest?.position ?? 0).padStart(12, '0')} ${cid}`;
