/** The one way to the service. Whoever asks on a signed-in member's behalf takes `memberRequest`. */
import {
  AxiosError,
  type AxiosRequestConfig,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import { CANCEL } from 'redux-saga';

import { currentCountry, currentLogin } from '@/store/instance';
import { EverydayFailure } from '@/workflow/everydayFailure';

import { http } from './http';
import { convertApiUrl, type Country } from './servers';

type Value = string | number | boolean | null | undefined;
/**
 * One that is undefined isn't sent; null travels as the empty text; a list with commas or, under a name that ends
 * with "[]", entry by entry.
 */
export type Fields = Record<string, Value | readonly (string | number)[]>;

interface ServerCall {
  /** Below the API address of the member's country, beginning with its version: "/v1/…". */
  path: string;
  /** Unless it is given, calls with a body are sent as 'post', the others as 'get'. */
  method?: 'get' | 'post' | 'put' | 'patch' | 'delete';
  query?: Fields;
  /** At most one body: as JSON, as a URL-encoded form, or as multipart form data. */
  json?: Record<string, unknown>;
  form?: Fields;
  multipart?: Fields;
  /** Or one that stands ready, in whatever form the platform sends. */
  ready?: { type: string; data: object };
  headers?: Record<string, string>;
  /** No alert tells of its failure: the member didn't wait for it, or the screen says so itself. */
  quiet?: boolean;
  /** Made for a login that has ended, in this country: what becomes of it is no business of whoever is signed in. */
  endedIn?: Country;
  /** Hears what share of the body has been sent, up to 1. */
  onProgress?: (share: number) => void;
}

export interface MemberCall extends ServerCall {
  /** Where the service looks for the login: in the query, among the fields of the body, or in a header. */
  tokenIn?: 'query' | 'body' | 'header';
}

/** Nobody is signed in, so nobody waits for an answer either. */
export class NotSignedIn extends EverydayFailure {}

/** Names and texts, as they travel. */
export const parts = (fields: Fields): [string, string][] =>
  Object.entries(fields).flatMap(([name, value]) => {
    if (value === undefined) return [];
    const values = Array.isArray(value) && name.endsWith('[]') ? value : [value];
    return values.map((single): [string, string] => [name, String(single ?? '')]);
  });

const urlEncoded = (fields: Fields): string =>
  parts(fields)
    .map((part) => part.map(encodeURIComponent).join('='))
    .join('&');

function formData(fields: Fields): FormData {
  const form = new FormData();
  for (const [name, value] of parts(fields)) form.append(name, value);
  return form;
}

/** After so long a silence the member may try again. */
const patienceMs = 30_000;

/** A body of this many letters is a picture or the like: it may take longer, as long as it moves. */
const largeBody = 50_000;

const isLarge = (fields: Record<string, unknown> = {}) =>
  Object.values(fields)
    .flat()
    .some((value) => typeof value === 'string' && value.length > largeBody);

/**
 * Nobody waits for ever. A call that only reads is given up at the limit, or when its workflow ends; so is an
 * upload that stands still. Any other one may still do what it was sent for: see `isUnclear`.
 */
function sendInTime(
  config: AxiosRequestConfig,
  isUpload: boolean,
  onProgress?: (share: number) => void,
): Promise<AxiosResponse<unknown>> {
  const abort = new AbortController();
  const giveUp = () => {
    if (isUpload || config.method === 'get') abort.abort();
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const answer = new Promise<AxiosResponse<unknown>>((resolve, reject) => {
    const waitAnew = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        const call = config as InternalAxiosRequestConfig;
        reject(new AxiosError('No answer in time', AxiosError.ETIMEDOUT, call));
        giveUp();
      }, patienceMs);
    };
    const onUploadProgress: AxiosRequestConfig['onUploadProgress'] = ({ progress = 0 }) => {
      waitAnew();
      onProgress?.(progress);
    };
    waitAnew();
    http
      .request({ ...config, signal: abort.signal, ...(isUpload && { onUploadProgress }) })
      .then(resolve, reject);
  }).finally(() => clearTimeout(timer));
  const cancel = () => {
    clearTimeout(timer);
    giveUp();
  };
  return Object.assign(answer, { [CANCEL]: cancel });
}

/** For calls without a login, such as signing in and up. */
export function request({
  path,
  query,
  json,
  form,
  multipart,
  ready,
  method = json || form || multipart || ready ? 'post' : 'get',
  headers,
  quiet,
  endedIn,
  onProgress,
}: ServerCall): Promise<AxiosResponse<unknown>> {
  const config = {
    method,
    url: convertApiUrl(endedIn ?? currentCountry()) + path + (query ? `?${urlEncoded(query)}` : ''),
    data: form ? urlEncoded(form) : multipart ? formData(multipart) : (ready?.data ?? json),
    headers: {
      ...(form && { 'Content-Type': 'application/x-www-form-urlencoded' }),
      ...(ready && { 'Content-Type': ready.type }),
      ...headers,
    },
    ...(ready && { transformRequest: (data: unknown) => data }),
    quiet,
    isOfEndedLogin: Boolean(endedIn),
  };
  return sendInTime(config, Boolean(onProgress ?? ready) || isLarge(json ?? form ?? multipart), onProgress);
}

/**
 * Asks on behalf of the signed-in member: brings the login and the country, and takes silence for an answer.
 * Fails quietly when nobody is signed in.
 */
export function memberRequest({ tokenIn = 'query', ...call }: MemberCall): Promise<AxiosResponse<unknown>> {
  const token = currentLogin();
  if (!token) return Promise.reject(new NotSignedIn());
  const login = { auth_token: token };
  if (tokenIn === 'header') return request({ ...call, headers: { 'Auth-Token': token, ...call.headers } });
  if (tokenIn === 'query') return request({ ...call, query: { ...login, ...call.query } });
  if (call.form) return request({ ...call, form: { ...login, ...call.form } });
  if (call.multipart) return request({ ...call, multipart: { ...login, ...call.multipart } });
  return request({ ...call, json: { ...login, ...call.json } });
}
