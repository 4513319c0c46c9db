import { Gender } from '@/api/gender';

import { sectionsOf, type ToldProfile } from './sections';

jest.mock('@/localization/translate', () => ({ t: (key: string) => key.split('.').slice(2).join('.') }));

const told = (profile: ToldProfile, isOfficial = false) => {
  const { above, below } = sectionsOf(profile, isOfficial);
  return [...above, ...below].map(({ title, text, rows }) => [
    title.replace('titles.', ''),
    text ?? rows?.map(({ label }) => label.replace('subTitles.', '')),
  ]);
};

it('tells of a woman how she looks, of a man his figure among other things', () => {
  const figure = { height: 160, bodyShape: 'Slim', looksLikeList: ['Calm'] };
  expect(told({ ...figure, gender: Gender.Woman })).toEqual([
    ['Appearance', ['Height', 'BodyShape', 'LooksLike']],
  ]);
  expect(told({ ...figure, gender: Gender.Man })).toEqual([['BasicProfile', ['Height', 'BodyShape']]]);
});

it('leaves out what a member doesn’t tell', () => {
  expect(told({ height: 0, looksLikeList: [], selfIntroduction: '', futureDream: null })).toEqual([]);
});

it('tells when it suits a member only with where, or how', () => {
  const profDateConvenientDay = ['Mon', 'Sat'];
  expect(told({ profDateConvenientDay, dateArea: '' })).toEqual([]);
  const { below } = sectionsOf({ profDateConvenientDay, dateArea: 'Shibuya,Ebisu' });
  expect(below[0]?.rows?.map(({ value }) => value)).toEqual(['Shibuya\nEbisu', 'Mon, Sat']);
});

it('lets official accounts only introduce themselves', () => {
  expect(told({ selfIntroduction: 'Hello', occupation: 'Support' }, true)).toEqual([
    ['SelfIntroduction', 'Hello'],
  ]);
});
