/**
 * Passes on which variation of an experiment the page is in, read from what the testing snippet
 * leaves on the host object. The constructor queues one listener for the snippet, and each
 * evaluation then reaches the followers in the map through `notify`. Without a host nothing is
 * queued and a follower is told null.
 */
type Variation = { variationId: string; variationName: string };
type Follower = { experimentId: string; callback(variation: Variation | null): void };

export type ExperimentHost = {
  _conv_q?: unknown[] & { convert_done?: boolean };
  convert?: {
    currentData?: { experiments?: Record<string, { variation_id: number | string; variation_name: string }> };
  };
};

/** Lets a web page follow which variation of an A/B experiment it is in. */
export class ConvertExperimentLoader {
  private readonly followers = new Map<string, Follower>();

  constructor(private readonly host: ExperimentHost | undefined) {
    if (!host) return;
    const handler = () => this.followers.forEach((follower) => this.notify(follower));
    // Creates the queue when the snippet has not done so yet, so the listener can be placed before
    // the snippet runs.
    (host._conv_q ??= []).push({
      what: 'addListener',
      params: { event: 'snippet.experiences_evaluated', handler },
    });
  }

  /** Tells `callback` at once and after every evaluation. Gives the key that ends it. */
  registerToExperimentUpdate(experimentId: string, callback: Follower['callback']) {
    const key = crypto.randomUUID();
    this.notify({ experimentId, callback });
    this.followers.set(key, { experimentId, callback });
    return key;
  }

  unregisterToExperiment(key: string) {
    this.followers.delete(key);
  }

  run() {
    if (this.host?._conv_q?.convert_done) this.host._conv_q.push(['run', 'true']);
  }

  private notify(follower: Follower) {
    const found = this.host?.convert?.currentData?.experiments?.[follower.experimentId];
    // The id may come as a number or a text; 7 and '7' both reach the follower as '7'.
    follower.callback(
      found ? { variationId: String(found.variation_id), variationName: found.variation_name } : null,
    );
  }
}
