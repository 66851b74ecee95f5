import axios, { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';

interface Request {
  method: string;
  /** The whole address, with its query. */
  url: string;
  authorization?: string;
  body?: unknown;
}

interface Answer {
  status?: number;
  data?: unknown;
  type?: string;
}

type Answerer = (request: Request) => Answer | Promise<Answer>;

let answer: Answerer;

/** A unit test's server. Gives the list that all requests are added to. */
export function answerRequests(answerer: Answerer) {
  const requests: Request[] = [];
  answer = (request) => {
    requests.push(request);
    return answerer(request);
  };
  return requests;
}

/** What the device reports when nothing answers at the address. */
export const refuseConnection = () =>
  Promise.reject(new AxiosError('Network Error', AxiosError.ERR_NETWORK));

export const neverAnswer = () => new Promise<never>(() => undefined);

// The app's client is made from these defaults.
axios.defaults.adapter = async (config) => {
  const {
    status = 200,
    data,
    type = 'application/json',
  } = await Promise.race([
    answer({
      method: config.method!.toUpperCase(),
      url: axios.getUri(config),
      authorization: config.headers.get('Authorization')?.toString(),
      body: typeof config.data === 'string' ? JSON.parse(config.data) : config.data,
    }),
    timeOut(config),
  ]);
  const headers = new AxiosHeaders({ 'content-type': type });
  const response = { status, statusText: '', data, headers, config };
  if (status >= 200 && status < 300) return response;
  throw new AxiosError(`Status ${status}`, undefined, config, null, response);
};

function timeOut(config: InternalAxiosRequestConfig) {
  return new Promise<never>((_, reject) => {
    const fail = () => reject(new AxiosError('timeout exceeded', AxiosError.ECONNABORTED));
    setTimeout(fail, config.timeout).unref?.();
  });
}
