/** Keeps one cancellable request for each key: the next request under a key cancels the one before it. */
export class AbortService {
  private readonly controllers = new Map<string, AbortController>();

  getController(key: string): AbortController | undefined {
    return this.controllers.get(key) ?? this.setController(key);
  }

  abort(key: string) {
    this.getController(key)?.abort();
  }

  getSignal(key: string): AbortSignal | undefined {
    return this.getController(key)?.signal;
  }

  setController(key: string): AbortController | undefined {
    // Requests still work, uncancelled, where the platform has no controllers.
    if (typeof AbortController === 'undefined') return undefined;
    const controller = new AbortController();
    this.controllers.set(key, controller);
    return controller;
  }

  abortAndGetNewSignal(key: string): AbortSignal | undefined {
    this.abort(key);
    this.setController(key);
    return this.getSignal(key);
  }
}

export const abortService = new AbortService();
