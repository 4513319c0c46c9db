/*
 * Runs `membersIn` over short samples of native code, one test for each row of the table. What it
 * finds is flattened to text such as `string, any?`, where the question mark means optional, and
 * compared by function name.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { membersIn } from './declarations.ts';

const cases: [language: string, code: string, functions: Record<string, string>][] = [
  [
    'Kotlin, in the way of Expo',
    `AsyncFunction("open") Coroutine { address: String, options: Map<String, Any>?, promise: Promise -> visit(address) }
     Function<Boolean>("isOpen") { pages.any { page -> page.isOpen } }
     Class(Page::class) { Function("close") { page: Page -> page.close() } }`,
    { open: 'string, any?', isOpen: '', close: 'any' },
  ],
  [
    'Kotlin with annotations',
    '@JS suspend fun open(address: String, times: Int = 1) { }',
    { open: 'string, number?' },
  ],
  [
    'Swift',
    `AsyncFunction("open") { (address: String, sizes: [String: Int]?) -> Bool in visit(address) }`,
    { open: 'string, any?' },
  ],
  [
    'Java',
    '@ReactMethod\n public void open(final String address, boolean anew, ReadableMap options, Promise promise) {',
    { open: 'string?, boolean, object?' },
  ],
  ['Objective-C', 'RCT_EXPORT_METHOD(open:(NSString *)address)', { open: 'unknown' }],
];

for (const [language, code, functions] of cases) {
  test(`what native modules offer is read from ${language}`, () => {
    // Classes are dropped, which is why `Page` is missing from what the first row expects.
    // `unknown` stands for an undefined `takes`; a function known to take nothing, like `isOpen`,
    // gives the empty text instead.
    const found = [...membersIn(code)].flatMap(([name, { isClass, takes }]) => {
      const list = takes?.map(({ kind, optional }) => kind + (optional ? '?' : '')).join(', ');
      return isClass ? [] : [[name, list ?? 'unknown']];
    });
    assert.deepEqual(Object.fromEntries(found), functions);
  });
}
