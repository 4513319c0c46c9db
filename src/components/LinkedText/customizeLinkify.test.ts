/*
 * Runs the detector over sample texts and compares the addresses it finds, in order.
 */
import { customizeLinkify } from './customizeLinkify';

test.each([
  ['See quorel://likes now', ['quorel://likes']],
  ['quorel://user/12?tab=profile', ['quorel://user/12?tab=profile']],
  ['(quorel://likes).\nMore', ['quorel://likes).']],
  ['こちら quorel://likes　からどうぞ', ['quorel://likes']],
  ['お知らせ：quorel://likes', ['quorel://likes']],
  ['quorel:// likes', []],
  ['Write quorel://', []],
  [
    'https://quorel.example/rule, me@quorel.example or quorel://likes',
    ['https://quorel.example/rule', 'mailto:me@quorel.example', 'quorel://likes'],
  ],
  ['No link here', []],
])('in "%s" the links are %j', (text, links) => {
  const found = customizeLinkify().match(text) ?? [];
  expect(found.map(({ url }) => url)).toEqual(links);
});
