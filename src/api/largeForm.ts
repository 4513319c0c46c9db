import type { AxiosResponse } from 'axios';

import { buildBody } from '@/platform/largeBody/largeBody';
import type { Pieces } from '@/platform/largeBody/contract';

import { memberRequest, parts, type Fields, type MemberCall } from './request';

interface LargeForm extends Pick<MemberCall, 'path'> {
  fields: Fields;
  /** The field that is too long to be held as one text. */
  large: { name: string; text: Pieces };
}

/**
 * Sends a form with a very long text in it. What goes over the line is the same as for any other multipart form. Whoever
 * sends it tells of its failure.
 */
export async function sendLargeForm({ path, fields, large }: LargeForm): Promise<AxiosResponse<unknown>> {
  const boundary = `----form${Math.random().toString(36).slice(2)}`;
  const begin = (name: string) => `--${boundary}\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n`;
  const body = await buildBody(async (take) => {
    for (const [name, value] of parts(fields)) await take(`${begin(name)}${value}\r\n`);
    await take(begin(large.name));
    await large.text(take);
    await take(`\r\n--${boundary}--\r\n`);
  });
  try {
    const type = `multipart/form-data; boundary=${boundary}`;
    return await memberRequest({ path, ready: { type, data: body.data }, quiet: true });
  } finally {
    body.release();
  }
}
