/** One endpoint made to misbehave, for a test or for trying out the app. */
export interface Fault {
  /** Any method when left out. */
  method?: string;
  /**
   * What follows /api, exactly, or its beginning and a "*". Other services go by their whole path,
   * such as "/geocoder/*" or "/pictures/*"; a lone "*" leaves them alone.
   */
  path: string;
  /**
   * slow: the right answer, late. fail: a status, 500 unless set. silent: no answer; the connection
   * breaks after `ms`, or when the client gives up. lost: what was asked for is done, but the
   * connection breaks before the answer. html: a page in place of JSON. reply: `body`.
   */
  kind: 'slow' | 'fail' | 'silent' | 'lost' | 'html' | 'reply';
  /** How long to wait first. */
  ms?: number;
  status?: number;
  body?: unknown;
  /** How many requests it meets; all, when left out. */
  times?: number;
  /** Meets only each such request: the fourth, the eighth and so on. */
  every?: number;
}

export type Faults = ReturnType<typeof createFaults>;

export function createFaults() {
  let faults: (Fault & { seen: number })[] = [];
  return {
    /** The newest fault that fits a request counts. */
    add(fault: Fault) {
      faults.unshift({ ...fault, seen: 0 });
    },
    clear() {
      faults = [];
    },
    /** The fault that meets this request, counted as used; a service has only its own. */
    take(method: string, path: string, service?: string): Fault | undefined {
      const fault = faults.find(
        (one) => fits(one, method, path) && (!service || one.path.startsWith(`/${service}/`)),
      );
      if (!fault) return undefined;
      fault.seen += 1;
      if (fault.seen % (fault.every ?? 1) > 0) return undefined;
      if (fault.times !== undefined) {
        fault.times -= 1;
        if (fault.times <= 0) faults = faults.filter((one) => one !== fault);
      }
      return fault;
    },
  };
}

function fits(fault: Fault, method: string, path: string): boolean {
  if (fault.method && fault.method !== method) return false;
  return fault.path.endsWith('*') ? path.startsWith(fault.path.slice(0, -1)) : path === fault.path;
}
