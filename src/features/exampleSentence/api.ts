import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ExampleSentenceKind, ExampleSentenceSchema } from './records';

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

export const getExampleSentences = (kind: ExampleSentenceKind) =>
  memberRequest({ path: sources[kind].path, quiet: true });

/** The examples in the service's order, without those that hold no text. */
export function parseFetchExampleSentencesResponse(reply: Reply, kind: ExampleSentenceKind) {
  const { list, text } = sources[kind];
  return parseRows(reply, list, ExampleSentenceSchema, (row) => ({ value: row[text] })).rows;
}
