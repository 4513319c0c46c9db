/*
 * Draws four hundred invented members from a single seeded `Dice`. `seedMembers` goes through the
 * groups in `counts`, `createMember` draws one person, and the media functions complete the
 * result. Within a person, age, job and places come first, because the texts, the choices and the
 * membership must fit them. All draws share one sequence, so adding, removing or moving a draw
 * changes what comes after it. The given time only shifts dates and must not decide how many draws
 * are made.
 */
import { dateAreasOf, mastersOf } from '../masters/index.ts';
import type { Country } from '../masters/index.ts';
import { birthdayOf } from './birthday.ts';
import {
  chooseAge,
  chooseEducation,
  chooseHeight,
  chooseIncome,
  chooseJob,
  placeShares,
  studentJob,
} from './demography.ts';
import { Dice } from './dice.ts';
import { withEveryMedium, withMedia } from './media.ts';
import { interestKeys } from './types.ts';
import type { Member, MemberPicture, Membership, ProfileChoices, Sex } from './types.ts';
import { chooseName, writeTexts } from './writing.ts';

/**
 * Ids follow the order of the groups: 10001 to 10132 are Japanese women, 10133 to 10254 Japanese
 * men, 10255 to 10330 Indonesian women and 10331 to 10400 Indonesian men. The safety center panels
 * name some of these ids, so a change to the order or the counts puts other people there.
 */
const firstId = 10001;
const counts: [Country, Sex, number][] = [
  ['JP', 'female', 132],
  ['JP', 'male', 122],
  ['ID', 'female', 76],
  ['ID', 'male', 70],
];

const hour = 3_600_000;
const day = 24 * hour;

/** Times count back from the start of the hour, so that calls of one run agree. */
const startedAt = new Date(Math.floor(Date.now() / hour) * hour);

/**
 * Picture ids are the member's id with the index as last digit, such as 100012 for index 2 of
 * member 10001. That stays unique because there are at most five pictures. The first two are
 * always accepted, so the main picture never waits for review.
 */
function choosePictures(dice: Dice, memberId: number): MemberPicture[] {
  const count = dice.weighted([
    [3, 35],
    [4, 40],
    [5, 25],
  ]);
  // Only the last of four or five pictures can be a raw one.
  const lastIsRaw = count > 3 && dice.chance(0.6);
  return Array.from({ length: count }, (_, index) => ({
    id: memberId * 10 + index,
    index,
    main: index === 0,
    sortOrder: index,
    state: index > 1 && dice.chance(0.06) ? dice.pick(['pending', 'rejected'] as const) : 'accepted',
    role: lastIsRaw && index === count - 1 ? 'raw' : 'normal',
    audience: 'show_public',
  }));
}

/**
 * Draws one plan and derives the flags from it, so that they cannot contradict each other: `vip`
 * also sets `gold`, `premium` and `normal`. Women get `plus` or nothing, and of those without a
 * plan only men may have paid before.
 */
function chooseMembership(dice: Dice, sex: Sex): Membership {
  const plan =
    sex === 'female'
      ? dice.weighted([['none', 90] as const, ['plus', 10] as const])
      : dice.weighted([
          ['none', 38] as const,
          ['normal', 34] as const,
          ['gold', 14] as const,
          ['premium', 8] as const,
          ['vip', 6] as const,
        ]);
  const normal = plan !== 'none' && plan !== 'plus';
  return {
    everCharged: normal || plan === 'plus' || (sex === 'male' && dice.chance(0.3)),
    normal,
    gold: plan === 'gold' || plan === 'vip',
    premium: plan === 'premium' || plan === 'vip',
    plus: plan === 'plus',
    vip: plan === 'vip',
    vipBadgeDisplay: plan === 'vip' && dice.chance(0.8),
  };
}

function createMember(dice: Dice, id: number, country: Country, sex: Sex, now: Date): Member {
  const masters = mastersOf(country);
  const age = chooseAge(dice, sex);
  // The age is drawn and the birthday reckoned back from it and `now`, so the age stays the same
  // on whatever day the service starts.
  const birthday = birthdayOf(age, dice.whole(1, 364), now);
  const name = chooseName(dice, country, sex, age);
  const interests = dice.some(interestKeys, dice.whole(2, 4));
  const jobId = chooseJob(dice, country, sex, age);
  const student = jobId === studentJob[country];
  const addressId = dice.weighted(placeShares[country]);
  // More than 55 percent live where they were born, since the second draw can hit the same place
  // again.
  const birthPlaceId = dice.chance(0.55) ? addressId : dice.weighted(placeShares[country]);
  const hasChild = age > 29 && dice.chance(age > 40 ? 0.35 : 0.12);
  // The writer gets the real facts, even those that `maybe` later leaves out of the choices. A
  // text can thus speak of a job that the profile does not list.
  const writer = { country, sex, age, name, addressId, birthPlaceId, jobId, hasChild, student, interests };
  const texts = writeTexts(dice, writer);

  const option = (key: keyof typeof masters) => dice.pick(masters[key]).id;
  // The id is an argument and so is drawn before the chance decides whether to keep it. A withheld
  // choice therefore uses up the same draws as a shown one.
  const maybe = (share: number, id: number) => (dice.chance(share) ? id : null);
  // Needs the finished texts: somebody who writes about beer or sake gets a drinking habit from 2,
  // 3 and 5, not from the usual list.
  const likesDrinks =
    country === 'JP' && /ビール|お酒|日本酒|居酒屋|ハイボール/.test(Object.values(texts).join());
  // Areas are offered only for the prefecture of the address; without a group for it the list is
  // empty.
  const areas = dateAreasOf(country).find((group) => group.prefecture_id === addressId)?.children ?? [];
  // Repeated ids in the lists below are weights: for women, figure 3 stands three times among nine
  // entries and so comes up in a third of the picks.
  const choices: ProfileChoices = {
    addressId,
    birthPlaceId: maybe(0.85, birthPlaceId),
    figureId: maybe(
      0.9,
      dice.pick(sex === 'female' ? [1, 2, 2, 3, 3, 3, 5, 6, 7] : [1, 2, 3, 3, 3, 4, 4, 6]),
    ),
    annualIncomeId: maybe(sex === 'female' ? 0.4 : 0.92, chooseIncome(dice, country, jobId, age)),
    jobId: maybe(0.95, jobId),
    educationId: maybe(0.85, chooseEducation(dice, country, jobId, age)),
    haveChildId: maybe(0.85, hasChild ? dice.pick([2, 2, 3]) : 1),
    requestUntilMeetId: maybe(0.8, option('request_until_meet')),
    drinkingId: maybe(
      0.88,
      likesDrinks
        ? dice.pick([2, 3, 5])
        : country === 'JP'
          ? dice.pick([1, 3, 3, 4])
          : dice.pick([1, 1, 1, 4]),
    ),
    smokingId: maybe(0.9, dice.pick(sex === 'female' ? [1, 1, 1, 1, 1, 1, 3] : [1, 1, 1, 1, 2, 3, 4, 5])),
    holidayId: maybe(0.85, dice.pick([1, 1, 3, 3, 4, 5])),
    bloodId: maybe(0.7, option('blood')),
    visualTypeIds: dice.some(masters.visual_type, dice.whole(0, 3)).map((item) => item.id),
    personalityIds: dice.some(masters.personality, dice.whole(0, 5)).map((item) => item.id),
    dateConvenientDayIds: dice
      .some(masters.date_convenient_day, dice.whole(0, 4))
      .map((item) => item.id)
      .sort((one, other) => one - other),
    dateConvenientTimeId: maybe(0.7, option('date_convenient_time')),
    dateAreaIds: dice.some(areas, dice.whole(0, 3)).map((area) => area.id),
  };

  const online = dice.chance(0.15);
  // The third power crowds most sign-ins into the recent past: a draw of 0.5 gives 0.125 × 40 = 5
  // days, plus up to 20 hours.
  const quiet = online ? 0 : dice.next() ** 3 * 40 * day + dice.between(0.1, 20) * hour;
  // Days of membership before the last sign-in: 8 percent are newcomers with less than three days,
  // the others have at least four. A draw of 0.5 gives about 235.
  const since = dice.chance(0.08) ? dice.between(0.1, 2.8) : dice.next() ** 1.6 * 700 + 4;
  const signedInAt = now.getTime() - quiet;
  // The extra hour keeps the creation before the last sign-in, which `certifiedAt` relies on.
  const createdAt = signedInAt - since * day * (quiet > day ? 1 : 0.98) - hour;
  // Places a certification between 1 and 30 percent of the way from creation to last sign-in: for
  // 100 days, between day 1 and day 30.
  const certifiedAt = (share: number) =>
    dice.chance(share)
      ? new Date(createdAt + (signedInAt - createdAt) * dice.between(0.01, 0.3)).toISOString()
      : null;
  // A draw of 0.5 gives about 91 likes for a woman and 16 for a man; high numbers stay rare.
  const likes = sex === 'female' ? dice.next() ** 2.2 * 420 : dice.next() ** 2.5 * 90;

  // The properties draw in the order in which they are written, so moving one changes the seed.
  // Phone numbers are unique because they contain the id: 10001 becomes 08022230001 in Japan. The
  // hidden ages span 21 years from twelve above the member's own, but start no lower than 40 and
  // end at 80: a woman of 30 hides from 42 to 62, one of 60 from 72 to 80.
  return {
    id,
    sex,
    country,
    name,
    birthday,
    age,
    uniqueKey: Array.from({ length: 16 }, () => dice.pick([...'abcdefghjkmnpqrstuvwxyz23456789'])).join(''),
    email: `member${id}@example.${country === 'JP' ? 'jp' : 'id'}`,
    phone: country === 'JP' ? `080${id + 22220000}` : `0813${id + 22220000}`,
    password: `member${id}`,
    online,
    currentSignInAt: new Date(signedInAt).toISOString(),
    createdAt: new Date(createdAt).toISOString(),
    height: maybe(0.93, chooseHeight(dice, country, sex)),
    interests,
    choices,
    texts,
    membership: chooseMembership(dice, sex),
    certification: {
      ageConfirmedAt: certifiedAt(0.94),
      selfConfirmedAt: certifiedAt(0.6),
      selfConfirmedByRawCameraAt: sex === 'female' ? certifiedAt(0.55) : null,
      incomeConfirmedAt: sex === 'male' ? certifiedAt(0.35) : null,
    },
    pictures: choosePictures(dice, id),
    movies: [],
    points: dice.whole(0, 60) * 10,
    coins: dice.whole(0, 20) * 10,
    cash: sex === 'female' ? dice.whole(0, 40) * 100 : 0,
    remainingLikes: dice.whole(0, 30),
    likesThisMonth: Math.round(likes),
    yellowcard: dice.chance(0.015),
    isPrivate: dice.chance(0.03),
    voiceCallAllow: dice.chance(0.7),
    videoCallAllow: dice.chance(0.6),
    blacklistAges:
      sex === 'female' && dice.chance(0.12)
        ? Array.from({ length: 21 }, (_, index) => Math.max(age + 12, 40) + index).filter(
            (blocked) => blocked <= 80,
          )
        : [],
  };
}

/** The four hundred members of a fresh service, beside those that are ready to sign in as. */
export function seedMembers(now: Date = startedAt): Member[] {
  // A new `Dice` with the same number for each call is what makes every call yield the same
  // people.
  const dice = new Dice(20260401);
  const members: Member[] = [];
  for (const [country, sex, count] of counts) {
    for (let made = 0; made < count; made++) {
      const member = createMember(dice, firstId + members.length, country, sex, now);
      // The first member of each group, such as 10001 and 10133, goes through `withEveryMedium`.
      members.push(made === 0 ? withEveryMedium(member) : withMedia(member));
    }
  }
  return members;
}
