/*
 * Checks the translations from the phone's preferred languages to the finished text: which
 * language is chosen, how places are filled, what a missing key gives and what is remembered
 * between calls. The state is shared by the cases, so each one sets its language first.
 */
import dayjs from 'dayjs';

import { phoneLanguages } from '@/platform/languages/languages';

import { currentLocale } from './currentLocale';
import { getLanguageTag, type Section, setI18nConfig, t } from './translate';

jest.mock('@/platform/languages/languages', () => ({ phoneLanguages: jest.fn(() => ['en-US']) }));

/**
 * The mock has to answer with the new tags before setI18nConfig runs, since that call takes the
 * language over.
 */
function phoneSpeaks(...languageTags: string[]) {
  jest.mocked(phoneLanguages).mockReturnValue(languageTags as [string]);
  setI18nConfig();
}

// The first tag with texts wins, wherever it stands: French has none, so Japanese is chosen, while
// currentLocale still says "fr". With no match the texts are English. The last two cases cover a
// tag with a script in it and one with an underscore.
it.each([
  [['fr-FR', 'ja-JP'], 'ja', 'fr'],
  [['fr-FR'], 'en', 'fr'],
  [['pt-BR', 'en-US'], 'pt', 'pt'],
  [['id-ID', 'ja-JP'], 'id', 'id'],
  [['zh-Hant-TW'], 'en', 'zh'],
  [['en_JP'], 'en', 'en'],
])('on a phone that prefers %j the texts are in "%s", and its own language is "%s"', (tags, chosen, own) => {
  phoneSpeaks(...tags);
  expect(getLanguageTag()).toBe(chosen);
  expect(dayjs.locale()).toBe(chosen);
  expect(currentLocale()).toBe(own);
});

// The date is month first in Japanese and day first in English. Passing day and month in either
// order must give the same text, as they are filled in by name.
it.each([
  ['ja-JP', '25歳', '8/5'],
  ['en-US', '25', '5/8'],
])('fills the places of a text in %s', (tag, age, date) => {
  phoneSpeaks(tag);
  expect(t('common.Age', { age: 25 })).toBe(age);
  expect(t('meetUp.MeetUpTimeFormat', { day: 5, month: 8 })).toBe(date);
  expect(t('meetUp.MeetUpTimeFormat', { month: 8, day: 5 })).toBe(date);
});

it('gives a section whole, its texts in the order of the screen', () => {
  phoneSpeaks('en-US');
  // This key leads to an object, not to a text; its values must keep the order in which the
  // dictionary lists them.
  const key = 'welcome.carousel.fifth.YouCanMeetIdealExample';
  expect(Object.values(t<Section>(key))).toEqual([
    'Height and shape',
    'Popular members',
    'New users',
    'Online now',
    'Places you want to go on a date',
    'Dreams for the future, etc...',
  ]);
  // Asking twice gives the very same object, not an equal copy.
  expect(t<Section>(key)).toBe(t<Section>(key));
});

// "common.Close" is asked for in both languages, so a text remembered from Japanese would show up
// in the second half.
it('forgets the texts of the former language', () => {
  phoneSpeaks('ja-JP');
  expect(t('common.Close')).toBe('閉じる');
  phoneSpeaks('en-US');
  expect(t('common.Close')).toBe('Close');
});

it('gives the key itself where a text is missing, and says so to the developer', () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  phoneSpeaks('en-US');
  // Every plain object inherits toString, so a careless lookup would find a function here instead
  // of a missing text.
  expect(t('common.toString')).toBe('common.toString');
  expect(complaint).toHaveBeenCalledWith('No text in "en": common.toString');
});

it('remembers a bounded number of texts, however long a countdown runs', () => {
  phoneSpeaks('en-US');
  // The memo isn't exported. The spy catches the first map that is written to during the loop and
  // takes that as the memo.
  const additions = jest.spyOn(Map.prototype, 'set');
  // Each number makes a different text, so 10,000 calls would leave 10,000 entries if nothing were
  // dropped.
  for (let timer = 0; timer < 10_000; timer++) t('instantDate.RemainWithTimer', { timer });
  const memo = additions.mock.contexts[0] as Map<string, unknown>;
  // Restoring also clears what the spy recorded, which is why the map is taken out beforehand.
  additions.mockRestore();
  expect(memo.size).toBeLessThanOrEqual(2000);
  // Dropping entries must not spoil the answers: the last timer still gives its own text.
  expect(t('instantDate.RemainWithTimer', { timer: 9_999 })).toBe('Left 9999');
});
