/*
 * Rolls the age, job, height, income and education of a member from weighted tables and bell
 * curves. The order matters: chooseJob needs the age, and chooseIncome and chooseEducation need
 * both the age and the job. All rolls come from the dice passed in, so one roll more or less
 * changes whatever is rolled after it from the same seed.
 */
import type { Country } from '../masters/index.ts';
import type { Dice } from './dice.ts';
import type { Sex } from './types.ts';

/**
 * Shares are weights within their own list, not percentages: those of the Japanese places add up
 * to 122.
 */
type Shares = readonly (readonly [id: number, share: number])[];

/** Shares of the places that members live in, roughly as people are spread over the country. */
export const placeShares: Record<Country, Shares> = {
  JP: [
    [13, 30],
    [14, 13],
    [27, 12],
    [11, 8],
    [12, 7],
    [23, 9],
    [40, 7],
    [28, 6],
    [1, 5],
    [26, 4],
    [22, 3],
    [34, 3],
    [4, 3],
    [47, 2],
    [17, 2],
    [43, 2],
    [20, 1],
    [15, 1],
    [33, 1],
    [46, 1],
    [2, 1],
    [38, 1],
  ],
  ID: [
    [11, 26],
    [13, 18],
    [16, 13],
    [12, 8],
    [14, 8],
    [15, 8],
    [17, 7],
    [2, 5],
    [29, 3],
    [7, 2],
    [23, 2],
    [3, 2],
    [10, 1],
  ],
};

/** Job ids of a sex; a share counts from the age at which people can have that job. */
const jobShares: Record<
  Country,
  Record<Sex, readonly (readonly [id: number, share: number, from: number])[]>
> = {
  JP: {
    female: [
      [1, 14, 22],
      [9, 13, 20],
      [13, 9, 22],
      [17, 6, 20],
      [21, 7, 19],
      [19, 4, 20],
      [20, 4, 20],
      [15, 4, 21],
      [16, 5, 19],
      [18, 4, 23],
      [2, 4, 22],
      [7, 4, 21],
      [6, 3, 22],
      [14, 3, 25],
      [22, 4, 18],
      [23, 3, 20],
      [24, 2, 22],
      [28, 3, 23],
      [5, 3, 26],
      [10, 3, 22],
      [12, 1, 27],
      [3, 1, 33],
    ],
    male: [
      [1, 16, 22],
      [6, 13, 22],
      [8, 9, 21],
      [2, 7, 20],
      [26, 8, 18],
      [25, 6, 22],
      [3, 4, 30],
      [4, 4, 28],
      [10, 4, 23],
      [11, 3, 24],
      [12, 2, 27],
      [18, 4, 23],
      [22, 5, 19],
      [27, 5, 20],
      [28, 3, 23],
      [7, 3, 22],
      [5, 3, 26],
      [19, 2, 21],
      [16, 2, 20],
      [29, 2, 26],
      [30, 2, 28],
      [23, 2, 20],
    ],
  },
  ID: {
    female: [
      [1, 16, 21],
      [16, 9, 22],
      [14, 7, 22],
      [10, 8, 20],
      [5, 7, 23],
      [9, 6, 21],
      [11, 6, 22],
      [8, 5, 21],
      [24, 4, 20],
      [25, 4, 18],
      [20, 4, 20],
      [2, 4, 23],
      [13, 2, 26],
      [15, 3, 24],
      [17, 2, 28],
      [27, 3, 22],
      [21, 2, 21],
      [6, 3, 23],
    ],
    male: [
      [1, 16, 21],
      [7, 10, 21],
      [4, 7, 26],
      [9, 7, 21],
      [19, 6, 23],
      [2, 5, 23],
      [3, 5, 24],
      [11, 5, 23],
      [22, 5, 19],
      [23, 4, 20],
      [18, 3, 25],
      [8, 4, 21],
      [6, 3, 23],
      [16, 4, 23],
      [20, 3, 20],
      [13, 2, 27],
      [28, 2, 27],
      [5, 4, 23],
    ],
  },
};

/**
 * These ids are missing from jobShares on purpose of the rolls: chooseJob hands them out by
 * itself, and income and education test for them.
 */
export const studentJob: Record<Country, number> = { JP: 31, ID: 30 };

/**
 * Two bells are mixed: 22% of the women and 30% of the men come from the older one. Dice.bell
 * rolls again when a value falls outside 18 to 59, so ages don't pile up at the limits.
 */
export function chooseAge(dice: Dice, sex: Sex): number {
  const settled = dice.chance(sex === 'female' ? 0.22 : 0.3);
  return sex === 'female'
    ? dice.bell(settled ? 43 : 27, settled ? 7 : 5, 18, 59)
    : dice.bell(settled ? 46 : 31, settled ? 7 : 6, 18, 59);
}

export function chooseJob(dice: Dice, country: Country, sex: Sex, age: number): number {
  // Four of five are students up to 20, and half of them at 21 and 22. The rest go on to the jobs
  // open at their age.
  if (age < 23 && dice.chance(age < 21 ? 0.8 : 0.5)) return studentJob[country];
  const open = jobShares[country][sex].filter(([, , from]) => age >= from);
  // Dice.weighted throws on an empty list, hence the fallback. It is reached by an Indonesian man
  // of 18, since the earliest job in his table starts at 19.
  return open.length > 0
    ? dice.weighted(open.map(([id, share]) => [id, share] as const))
    : studentJob[country];
}

export function chooseHeight(dice: Dice, country: Country, sex: Sex): number {
  const mean = sex === 'female' ? 158 : 171;
  // Dice.bell reaches at most three deviations from the mean, here 16.5, so a Japanese man comes
  // out between 155 and 187.
  return dice.bell(country === 'JP' ? mean : mean - 3, 5.5, 142, 192);
}

const wellPaid: Record<Country, number[]> = { JP: [3, 11, 12, 30], ID: [4, 13, 3, 28] };

/** Option ids of the income rise with the income, so better paid jobs and years move it up. */
export function chooseIncome(dice: Dice, country: Country, jobId: number, age: number): number {
  if (jobId === studentJob[country]) return 1;
  // Grows from 0 at 22 to its limit of 3 at 46, which adds at most 2.4 to the income below.
  const years = Math.min(3, Math.max(0, (age - 22) / 8));
  const start = wellPaid[country].includes(jobId) ? 4.5 : 1.8;
  // Job 3 in Japan at 38 has 2 steps of years: 4.5 + 1.6 is 6.1, and the roll moves it to between
  // 5.3 and 7, so the option is 5, 6 or 7.
  return Math.max(1, Math.min(9, Math.round(start + years * 0.8 + dice.between(-0.8, 0.9))));
}

/**
 * Job ids are numbered separately for each country, so the lists of ids here can't be shared
 * between the two branches.
 */
export function chooseEducation(dice: Dice, country: Country, jobId: number, age: number): number {
  if (jobId === studentJob[country] && age < 26) return country === 'JP' ? 5 : 4;
  if (country === 'JP') {
    if ([12, 14, 29, 30].includes(jobId)) return dice.pick([6, 7]);
    // An id that stands twice is twice as likely: 3 comes up in half of the rolls, 4 and 6 in a
    // quarter each.
    if ([13, 15, 17, 19].includes(jobId)) return dice.pick([3, 3, 4, 6]);
    return dice.weighted([
      [2, 20],
      [3, 14],
      [4, 8],
      [6, 50],
      [7, 8],
    ]);
  }
  if ([13, 17, 28].includes(jobId)) return dice.pick([5, 6, 6]);
  return dice.weighted([
    [2, 25],
    [3, 18],
    [5, 48],
    [6, 9],
  ]);
}
