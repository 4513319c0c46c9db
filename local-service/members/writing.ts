/*
 * Gives members their names and writes their profile texts from the sentence pools of their
 * language. `writeTexts` settles a tone and draws each field, and `introduce` builds the
 * self-introduction out of several sentences. Students are kept from sentences that match
 * `grownUp`. Only `introduce` fills in blanks, so the pools for the other fields must not contain
 * any.
 */
import { masterName } from '../masters/index.ts';
import type { Country } from '../masters/index.ts';
import type { Dice } from './dice.ts';
import { indonesian } from './texts/indonesian.ts';
import { japanese } from './texts/japanese.ts';
import type { Language, Tone } from './texts/types.ts';
import type { InterestKey, ProfileTexts, Sex } from './types.ts';

/**
 * The facts that the texts must agree with. `jobId` and the places are the real ones, whether or
 * not the profile shows them.
 */
interface Writer {
  country: Country;
  sex: Sex;
  age: number;
  name: string;
  addressId: number;
  birthPlaceId: number;
  jobId: number;
  hasChild: boolean;
  student: boolean;
  interests: InterestKey[];
}

/** Sentences that only somebody with some years behind them would write. */
const grownUp =
  /結婚ラッシュ|年齢を過ぎ|孫の顔|長くなりました|[三四五八]年(に|目)|社会人|仕事|職場|通勤|出会いがなく|sejak lima tahun|kantor|bekerja|Kesibukan|Gajian|nikah/;

function languageOf(country: Country): Language {
  return country === 'JP' ? japanese : indonesian;
}

export function chooseName(dice: Dice, country: Country, sex: Sex, age: number): string {
  const { names, olderNames } = languageOf(country);
  const older = age >= 40;
  // From 40 on, names come from `olderNames`, below that from the rest. If no name of the wanted
  // kind is dealt, any name for the sex will do.
  return dice.deal(names[sex], (name) => olderNames.includes(name) === older) ?? dice.pick(names[sex]);
}

/** A place as people say it, without the ending of its official name. */
function spokenPlace(country: Country, id: number): string {
  const name = masterName(country, 'prefecture', id) ?? '';
  // 東京都 becomes 東京 and 京都府 becomes 京都, while 北海道 stays whole because 道 is not among the endings.
  // "DKI Jakarta" becomes "Jakarta".
  return country === 'JP' ? name.replace(/(?<=..)[都府県]$/, '') : name.replace(/^D(KI|I) /, '');
}

function introduce(dice: Dice, writer: Writer, tone: Tone): string {
  const language = languageOf(writer.country);
  const voice = language.voices[tone];
  const fits = (text: string) => !writer.student || !grownUp.test(text);
  // A missing pool, such as that of a job nobody speaks of, or one without a fitting sentence
  // gives an empty text, which is dropped when the parts are joined.
  const one = (pool: string[] | undefined) => (pool && dice.deal(pool, fits)) ?? '';

  const aboutLife = [
    dice.chance(0.75) ? one(voice.job[writer.jobId]) : '',
    dice.chance(0.6) ? one(writer.addressId === writer.birthPlaceId ? voice.home : voice.moved) : '',
  ];
  const aboutLikes = writer.interests
    .slice(0, dice.whole(1, 3))
    .map((key) => one(language.interests[key][tone]));
  const paragraphs = [
    [one(voice.open), ...aboutLife],
    aboutLikes,
    [writer.hasChild && dice.chance(0.7) ? one(voice.child) : '', dice.chance(0.75) ? one(voice.wish) : ''],
    [dice.chance(0.85) ? one(voice.close) : ''],
  ];

  const joint = tone === 'lively' && dice.chance(0.5) ? '\n' : ' ';
  const gap = dice.chance(0.6) ? '\n\n' : '\n';
  // Empty sentences go first and then empty paragraphs, so that nothing left out shows as a double
  // space or gap. The blanks are filled last, in the joined text.
  return (
    paragraphs
      .map((sentences) => sentences.filter(Boolean).join(joint))
      .filter(Boolean)
      .join(gap)
      // Japanese leaves no blank after a full stop.
      .replace(/。 /g, '。')
      .replaceAll('{name}', writer.name)
      .replaceAll('{place}', spokenPlace(writer.country, writer.addressId))
      .replaceAll('{birth}', spokenPlace(writer.country, writer.birthPlaceId))
  );
}

export function writeTexts(dice: Dice, writer: Writer): ProfileTexts {
  const language = languageOf(writer.country);
  // The share of lively writers is 70 percent below 27, 42 percent from 27 to 37 and 14 percent
  // from 38 on.
  const tone: Tone = dice.chance(writer.age < 27 ? 0.7 : writer.age < 38 ? 0.42 : 0.14) ? 'lively' : 'calm';
  const fits = (text: string) => !writer.student || !grownUp.test(text);
  const likes = (field: 'hobby' | 'tweet' | 'datePlace' | 'goodPlace') =>
    dice.deal(language.interests[dice.pick(writer.interests)][field], fits) ?? null;
  // Takes a function, so that a field left out draws no sentence at all.
  const maybe = (share: number, text: () => string | null | undefined) =>
    dice.chance(share) ? (text() ?? null) : null;

  // The order of the properties is the order of the draws. Students always name a school, others
  // in a quarter of the cases.
  return {
    introduction: maybe(0.93, () => introduce(dice, writer, tone)),
    tweet: maybe(0.85, () => (dice.chance(0.6) ? likes('tweet') : dice.deal(language.tweets, fits))),
    hobby: maybe(0.8, () => likes('hobby')),
    dream: maybe(0.6, () => dice.deal(language.dreams, fits)),
    datePlace: maybe(0.7, () => likes('datePlace')),
    goodPlace: maybe(0.6, () => likes('goodPlace')),
    jobName: null,
    schoolName: writer.student || dice.chance(0.25) ? dice.pick(language.schools) : null,
  };
}
