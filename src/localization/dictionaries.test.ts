/*
 * Holds the dictionaries against each other and against the sources. Each dictionary is flattened
 * to dotted keys and compared with the English one, which sets the keys, their order and the
 * places to fill. The sources are then searched for keys, and those that the English dictionary
 * lacks are listed with their file.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import * as en from './dictionaries/en';
import * as id from './dictionaries/id';
import * as ja from './dictionaries/ja';
import * as pt from './dictionaries/pt';
import type { Section } from './translate';

/** Every text with its dotted key, in the dictionary's order. */
const textsOf = (section: Section, path = ''): [string, string][] =>
  Object.entries(section).flatMap(([name, value]): [string, string][] =>
    typeof value === 'string' ? [[path + name, value]] : textsOf(value, `${path}${name}.`),
  );

const english = textsOf(en);
/**
 * Repeats and order don't count, so a translation may move its places: '{{callType}} from
 * {{name}}' gives {{callType}} and {{name}}. A text without places gives an empty list, as a Set
 * made from null is empty.
 */
const placesOf = (text: string) => [...new Set(text.match(/\{\{\w+\}\}/g))].sort();

// English runs too. Its comparisons with itself can't fail, but its texts still have to be
// written.
describe.each(Object.entries({ en, ja, pt, id }))('the texts in "%s"', (_, dictionary) => {
  const texts = textsOf(dictionary);

  it('have the keys of the English ones, in the same order', () => {
    expect(texts.map(([key]) => key)).toEqual(english.map(([key]) => key));
  });

  it('are written, with the same places to fill', () => {
    // Each entry starts with its key, so a failure shows which text has the wrong places.
    const places = (list: [string, string][]) => list.map(([key, text]) => [key, ...placesOf(text)]);
    // Compared with an empty list instead of counted, so that a failure prints the keys without a
    // text.
    expect(texts.filter(([, text]) => !text)).toEqual([]);
    expect(places(texts)).toEqual(places(english));
  });
});

it('hold every key that the sources use', () => {
  // The folder above this one, so the paths found below are relative to it and those of this
  // folder start with localization.
  const source = join(__dirname, '..');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$|^localization/.test(file),
  );
  // Sections count as keys as well: calls.chat.MissedCall adds calls, calls.chat and itself, since
  // code may ask for a whole section.
  const keys = new Set(
    english.flatMap(([key]) => key.split('.').map((_, n, names) => names.slice(0, n + 1).join('.'))),
  );
  // Limits the search outside t(…) to strings that start with a known section; otherwise other
  // dotted strings, such as file names, would count as keys.
  const sections = Object.keys(en).join('|');
  // What stands in t(…), and whatever else looks like a key of a known section: keys travel as values too.
  const usedKey = new RegExp(
    `\\bt(?:<\\w+>)?\\(\\s*(['"\`])([\\w.\${}]+?)\\1|(['"\`])((?:${sections})\\.[A-Za-z][\\w.\${}]+)\\3`,
    'g',
  );
  // The key is in the second group for a call of t and in the fourth for any other string. The
  // first and third only hold the quote that has to close it.
  const missing = files.flatMap((file) =>
    [...readFileSync(join(source, file), 'utf8').matchAll(usedKey)]
      .map((match) => match[2] ?? match[4] ?? '')
      .filter((key) => {
        // A key with a filled part is known only up to that part: `calls.${kind}` gives 'calls.',
        // and one known key with that start is enough. A key that begins with the filled part has
        // an empty start, which fits them all.
        const [start = '', ...rest] = key.split('${');
        return rest.length > 0 ? ![...keys].some((known) => known.startsWith(start)) : !keys.has(key);
      })
      .map((key) => `${file}: ${key}`),
  );
  // Without files there would be no missing keys either, and the test would pass without having
  // looked at anything.
  expect(files.length).toBeGreaterThan(10);
  expect(missing).toEqual([]);
});
