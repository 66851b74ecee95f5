export interface LoggedRequest {
  /** When it came, in milliseconds. */
  at: number;
  method: string;
  /** What follows /api. */
  path: string;
  query: Record<string, string>;
  hasAuthorization: boolean;
  /** The body without passwords; of files only what is known about them. */
  body: Record<string, unknown>;
}

/** An app left open asks for days; only the end of that is of use. */
const KEPT = 1000;

export function logRequest(log: LoggedRequest[], request: LoggedRequest) {
  const body = JSON.parse(JSON.stringify(request.body));
  delete body.password;
  log.push({ ...request, body });
  if (log.length > KEPT) log.shift();
}
