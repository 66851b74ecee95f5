export interface BackendResponse<T = unknown> {
  /** 200 to 299, but for most responses of an error. */
  status: number;
  headers: Record<string, string>;
  data: T;
}

/**
 * A failed request. It carries `response` when the server answered, and nothing of the request:
 * that holds the session's token, and errors end up in logs.
 */
export class BackendError extends Error {
  constructor(
    message: string,
    readonly code?: string,
    readonly response?: BackendResponse,
  ) {
    super(message);
    this.name = 'BackendError';
  }

  /** What the backend says to the user about a request that it refuses. */
  get refusal() {
    // What a broken server says is for its makers.
    return this.response && this.response.status < 500 ? this.response.data : undefined;
  }
}
