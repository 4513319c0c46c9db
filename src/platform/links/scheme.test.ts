/*
 * Runs addresses through `openableLink` and checks either the lower-case scheme it tells or that
 * it gives nothing.
 */
import { openableLink } from './scheme';

it.each([
  ['https://quorel.example/help?a=1#top', 'https'],
  ['  https://quorel.example ', 'https'],
  ['quorel://chat/12', 'quorel'],
  ['MAILTO:help@quorel.example', 'mailto'],
  ['line://msg/text/hello', 'line'],
])('%s may be opened', (url, scheme) => {
  expect(openableLink(url)?.scheme).toBe(scheme);
});

// The broken-up ones turn into `javascript:` once cleaned and are then in the list; the last two
// have no scheme.
it.each([
  'javascript:alert(1)',
  'JavaScript:alert(1)',
  ' java\nscript:alert(1)',
  '\u0001javascript:alert(1)',
  'vbscript:x',
  'data:text/html,<script>alert(1)</script>',
  'file:///data/user/0/app.quorel.client/databases',
  'view-source:https://quorel.example',
  '/chat/12',
  '',
])('%j may not', (url) => {
  expect(openableLink(url)).toBeUndefined();
});
