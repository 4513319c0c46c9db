import assert from 'node:assert/strict';
import { test } from 'node:test';

import { standIn, watched } from './standIn.ts';

const members = new Map([
  [
    'open',
    {
      takes: [
        { kind: 'string' as const, optional: false },
        { kind: 'object' as const, optional: true },
      ],
    },
  ],
]);

/**
 * `exactly` decides about values left out: `open("a")` is a fault when it is true, though the
 * second value is optional, and passes when it is false. A row without a `fault` expects no report
 * at all.
 */
const cases: [name: string, exactly: boolean, values: unknown[], fault: RegExp | undefined][] = [
  ['every value', true, ['a', {}], undefined],
  ['null for what may be missing', true, ['a', null], undefined],
  ['another kind of value', true, [7, {}], /Browser\.open takes \(string, object\?\) .* \(7, \{\}\)/],
  ['a list for an object', true, ['a', []], /called with \("a", \[\]\)/],
  ['too few values for React Native', true, ['a'], /called with \("a"\)/],
  ['too few values for Expo, which fills them in', false, ['a'], undefined],
  ['none of the values that Expo needs', false, [], /called with \(\)/],
  ['too many values', false, ['a', {}, 1], /called with \("a", \{\}, 1\)/],
];

for (const [name, exactly, values, fault] of cases) {
  test(`a native function that is given ${name} ${fault ? 'is named' : 'answers'}`, () => {
    const faults: string[] = [];
    const answers = { open: () => 'opened' };
    const browser = standIn({ name: 'Browser', members, exactly, answers }, (told) => faults.push(told)) as {
      open: (...values: unknown[]) => unknown;
    };
    // The answer must come even for wrong values: a fault is reported, not thrown, so the caller
    // carries on.
    assert.equal(browser.open(...values), 'opened');
    if (fault) assert.match(faults.join(), fault);
    else assert.deepEqual(faults, []);
  });
}

test('a function that the native side lacks is named when it is looked up, even with an answer at hand', () => {
  const faults: string[] = [];
  const report = (fault: string) => faults.push(fault);
  const made = standIn({ name: 'Browser', members, answers: { close: () => null } }, report);
  // `close` has an answer but is absent from `members`, and the lookup alone, without a call, has
  // to be reported.
  const browser = watched('Browser', made, /^[a-z]/, report) as Record<string, unknown>;
  assert.equal(browser.close, undefined);
  assert.match(faults.join(), /Browser has no close/);
});
