import type { AxiosRequestConfig, AxiosResponse } from 'axios';

import { http } from './http';
import { convertApiUrl, type Country } from './servers';

type Value = string | number | boolean | null | undefined;
type Fields = Record<string, Value | readonly (string | number)[]>;

export interface ServerCall extends Pick<AxiosRequestConfig, 'signal' | 'onUploadProgress' | 'quiet'> {
  method?: 'get' | 'post' | 'patch' | 'delete';
  /** Below the API address of the country, beginning with its version: "/v1/…". */
  path: string;
  country: Country;
  query?: Fields;
  /** At most one body: as JSON, as a URL-encoded form, or as multipart form data. */
  json?: Record<string, unknown>;
  form?: Fields;
  multipart?: Fields;
  headers?: Record<string, string>;
}

/** A field without a value travels as the empty text, never as the word "null" or "undefined". */
const textOf = (value: Fields[string]): string =>
  Array.isArray(value) ? value.join(',') : value === null || value === undefined ? '' : String(value);

export function urlEncoded(fields: Fields): string {
  return Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(textOf(value))}`)
    .join('&');
}

function formData(fields: Fields): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, textOf(value));
  return form;
}

/** The one way to the service: the address of the member's country, the call's fields, its body. */
export function request({
  method = 'get',
  path,
  country,
  query,
  json,
  form,
  multipart,
  headers,
  ...options
}: ServerCall): Promise<AxiosResponse<unknown>> {
  const url = convertApiUrl(country) + path + (query ? `?${urlEncoded(query)}` : '');
  if (form) {
    return http.request({
      method,
      url,
      data: urlEncoded(form),
      headers: { 'Content-Type': 'application/x-www-form-urlencoded', ...headers },
      ...options,
    });
  }
  const data = multipart ? formData(multipart) : json;
  return http.request({ method, url, data, headers, ...options });
}
