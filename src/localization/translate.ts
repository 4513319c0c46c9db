import dayjs from 'dayjs';
import 'dayjs/locale/id';
import 'dayjs/locale/ja';
import 'dayjs/locale/pt';

import { phoneLanguages } from '@/platform/languages/languages';

import { languages } from './languages';

/** A text, or a section: its texts and sub-sections in the order in which screens show them. */
export interface Section {
  readonly [name: string]: string | Section;
}
export type TextParams = Readonly<Record<string, string | number | null | undefined>>;

type LanguageTag = keyof typeof languages;

/** Countdowns look up a new text every second: beyond this many the remembered ones start anew. */
const mostRemembered = 2000;

const remembered = new Map<string, string | Section>();
let language: LanguageTag = 'en';
let dictionary: Section = {};

const isLanguageTag = (language: string): language is LanguageTag => Object.hasOwn(languages, language);

/** The first of the phone's preferred languages that the client speaks. */
export function getLanguageTag(): LanguageTag {
  // Taken from the tag: some Android versions name Indonesian "in" in the field of its own.
  return phoneLanguages().map(languageOf).find(isLanguageTag) ?? 'en';
}

/** The language of a locale identifier: "ja" of "ja-JP" and "ja_JP". */
export const languageOf = (locale: string) => locale.split(/[-_]/, 1)[0] ?? '';

/**
 * Chooses the language anew, for texts and for the names of days and months. Where its texts have to be fetched first,
 * it gives the promise of them.
 */
export function setI18nConfig(): void | Promise<void> {
  const chosen = getLanguageTag();
  const texts: Section | Promise<Section> = languages[chosen]();
  if (!(texts instanceof Promise)) return speak(chosen, texts);
  return texts.then((arrived) => speak(chosen, arrived));
}

function speak(chosen: LanguageTag, texts: Section): void {
  language = chosen;
  dictionary = texts;
  remembered.clear();
  dayjs.locale(language);
  // Browsers choose the shapes of Chinese characters, line breaks and the reading voice by it.
  if (typeof document !== 'undefined') document.documentElement.lang = language;
}

function lookUp(key: string, params: TextParams): string | Section {
  let found: string | Section | undefined = dictionary;
  for (const name of key.split('.')) {
    found = typeof found === 'object' && Object.hasOwn(found, name) ? found[name] : undefined;
  }
  if (found === undefined) {
    // oxlint-disable-next-line no-console -- a member would see the bare key
    if (__DEV__) console.error(`No text in "${language}": ${key}`);
    return key;
  }
  if (typeof found === 'object') return found;
  return found.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(params[name] ?? ''));
}

/**
 * The text of a dotted key in the member's language, its `{{name}}` places filled from `params`.
 * A key that names a section gives the section: `t<Section>('welcome.carousel')`.
 */
export function t<Found extends string | Section = string>(key: string, params?: TextParams): Found {
  const memoKey = params ? key + JSON.stringify(params) : key;
  let found = remembered.get(memoKey);
  if (found === undefined) {
    found = lookUp(key, params ?? {});
    if (remembered.size >= mostRemembered) remembered.clear();
    remembered.set(memoKey, found);
  }
  return found as Found;
}

// In browsers the start waits for the texts.
if (process.env.EXPO_OS !== 'web') void setI18nConfig();
