import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { ExampleSentenceKind, ExampleSentenceSchema, type ExampleSentence } from './records';

const sources = {
  [ExampleSentenceKind.Tweeting]: {
    path: '/v2/users/tweet/templates',
    list: 'tweet_templates',
    text: 'tweet',
  },
  [ExampleSentenceKind.SelfIntroduction]: {
    path: '/v1/users/comment/templates',
    list: 'comment_templates',
    text: 'comment',
  },
} as const;

export const getExampleSentences = (kind: ExampleSentenceKind, authToken: string, country: Country) =>
  request({ path: sources[kind].path, country, query: { auth_token: authToken } });

/** The examples in the service's order, without those that hold no text. */
export function parseFetchExampleSentencesResponse(
  { data }: Pick<AxiosResponse<unknown>, 'data'>,
  kind: ExampleSentenceKind,
): ExampleSentence[] | undefined {
  const { list, text } = sources[kind];
  const entries = wire(data)[list];
  if (!Array.isArray(entries)) return undefined;
  return entries.flatMap(
    (entry: unknown) => parseRecord(ExampleSentenceSchema, { value: wire(entry)[text] }) ?? [],
  );
}
