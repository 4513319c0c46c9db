import axios from 'axios';

import { currentLogin } from '@/store/instance';

import { Refused } from './envelope';
import { wire } from './record';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** No general alert tells of its failure: it is no news to the member, or whoever asked says so. */
    quiet?: boolean;
    /** Whoever is signed in has no part in it. */
    isOfEndedLogin?: boolean;
  }
}

/** The one client through which every server call goes. It has no address, time-out or header of its own. */
export const http = axios.create();

export interface FailureReport {
  status?: number;
  errorCode?: number;
  errorMessage?: string;
  /** Whether the call asked for no alert. */
  isQuiet?: boolean;
}

/** What the service said about a failed call. Fields are absent when there was no reply or it says nothing. */
export function failureOf(error: unknown): FailureReport {
  const { response, config } = axios.isAxiosError(error) ? error : {};
  const { error_code: errorCode, message } = error instanceof Refused ? error.body : wire(response?.data);
  return {
    status: response?.status,
    errorCode: typeof errorCode === 'number' ? errorCode : undefined,
    errorMessage: typeof message === 'string' ? message : undefined,
    isQuiet: config?.quiet,
  };
}

/** Stands in each call's configuration: the login that was in force when it was made. */
const madeBy = Symbol('madeBy');
type Marked = { [madeBy]?: string };

/**
 * Reports every failed call to `listener` and then lets it fail for its caller as if nobody had looked.
 * What an earlier login asked for is no business of whoever holds the phone now. Returns the function
 * that ends it.
 */
export function onHttpFailure(listener: (report: FailureReport) => void): () => void {
  const marking = http.interceptors.request.use((call) =>
    Object.assign(call, { [madeBy]: call.isOfEndedLogin ? undefined : currentLogin() }),
  );
  const hook = http.interceptors.response.use(undefined, (error: unknown) => {
    const call = (axios.isAxiosError(error) ? error.config : undefined) as Marked | undefined;
    const isOurs = !call || !(madeBy in call) || call[madeBy] === currentLogin();
    if (isOurs) listener(failureOf(error));
    return Promise.reject(error);
  });
  return () => {
    http.interceptors.request.eject(marking);
    http.interceptors.response.eject(hook);
  };
}
