/*
 * Builds the fixed set of members that exist from the start, one woman and one man for each of two
 * countries. Three tables share the same keys: how a member signs in, which id they have, and who
 * they are. readyMember joins the three entries under one key and fills in the rest, much of it
 * depending on the sex. The joining runs once, when the module loads, so times taken from the
 * clock are those of the load.
 */
import type { Country } from './masters/index.ts';
import { birthdayOf } from './members/birthday.ts';
import type { InterestKey, Member, ProfileChoices, ProfileTexts, Sex } from './members/types.ts';

/** Members who are there from the start, for people who try the client and for scripts that sign in. */
export const readyLogins = {
  japaneseWoman: { country: 'JP', phone: '09011110001', email: 'misaki@example.com', password: 'quorel123' },
  japaneseMan: { country: 'JP', phone: '09011110002', email: 'daichi@example.com', password: 'quorel123' },
  indonesianWoman: {
    country: 'ID',
    phone: '081111110001',
    email: 'putri@example.com',
    password: 'quorel123',
  },
  indonesianMan: { country: 'ID', phone: '081111110002', email: 'bagas@example.com', password: 'quorel123' },
} as const satisfies Record<string, { country: Country; phone: string; email: string; password: string }>;

/**
 * The keys of the login table are the source for the other tables. A new login therefore does not
 * compile until readyIds and people have an entry under the same key.
 */
export type ReadyMember = keyof typeof readyLogins;

/**
 * The ids must stay distinct, which the type does not check. They also produce the picture ids, so
 * changing one here changes the ids of that member's pictures too.
 */
export const readyIds: Record<ReadyMember, number> = {
  japaneseWoman: 101,
  japaneseMan: 102,
  indonesianWoman: 201,
  indonesianMan: 202,
};

/**
 * The part of a ready member that is written by hand. Country and contact details come from
 * readyLogins, and everything else is set in readyMember.
 */
interface Person {
  name: string;
  /**
   * Decides more than the profile: membership, points, cash and likes of the month all follow from
   * it in readyMember.
   */
  sex: Sex;
  /**
   * The birthday is computed from this at load, so change the age here rather than a date.
   */
  age: number;
  height: number;
  interests: InterestKey[];
  /**
   * The ids are looked up together with the country, so they must suit the country of the login
   * under the same key. The number 13 as an address need not mean the same in both.
   */
  choices: ProfileChoices;
  /**
   * A text the member has not filled in is null, as jobName and schoolName are here.
   */
  texts: ProfileTexts;
}

/**
 * The interests, choices and texts are handed to the finished member by reference, not copied, so
 * a change to them there also changes this table.
 */
const people: Record<ReadyMember, Person> = {
  japaneseWoman: {
    name: '美咲',
    sex: 'female',
    age: 29,
    height: 159,
    interests: ['cafe', 'sweets', 'books'],
    choices: {
      addressId: 13,
      birthPlaceId: 22,
      figureId: 3,
      annualIncomeId: 3,
      jobId: 13,
      educationId: 3,
      haveChildId: 1,
      requestUntilMeetId: 5,
      drinkingId: 3,
      smokingId: 1,
      holidayId: 4,
      bloodId: 1,
      visualTypeIds: [4, 9],
      personalityIds: [2, 11, 17],
      dateConvenientDayIds: [6, 7],
      dateConvenientTimeId: 2,
      dateAreaIds: [1301, 1308],
    },
    texts: {
      tweet: '週末は谷根千をお散歩してます',
      introduction:
        'はじめまして。都内の病院で看護師をしています。お休みの日は喫茶店めぐりや、パン屋さん探しの散歩をしていることが多いです。まずは気軽にお茶からお話しできたらうれしいです。',
      dream: '海の見える町で暮らすこと',
      hobby: '喫茶店めぐり',
      datePlace: '水族館',
      goodPlace: '谷中',
      jobName: null,
      schoolName: null,
    },
  },
  japaneseMan: {
    name: '大地',
    sex: 'male',
    age: 33,
    height: 175,
    interests: ['hiking', 'cooking', 'cafe'],
    choices: {
      addressId: 13,
      birthPlaceId: 20,
      figureId: 3,
      annualIncomeId: 4,
      jobId: 6,
      educationId: 6,
      haveChildId: 1,
      requestUntilMeetId: 1,
      drinkingId: 3,
      smokingId: 1,
      holidayId: 1,
      bloodId: 3,
      visualTypeIds: [5, 16],
      personalityIds: [3, 5, 20],
      dateConvenientDayIds: [5, 6],
      dateConvenientTimeId: 4,
      dateAreaIds: [1302, 1312],
    },
    texts: {
      tweet: 'おいしいコーヒー屋さん教えてください',
      introduction:
        'アプリの開発をしています。長野の出身で、月に一度は山に登ります。平日の夜はよく自炊をしていて、最近はスパイスカレーに夢中です。落ち着いて話せる方と出会えたらと思っています。',
      dream: '小さな山小屋を持つこと',
      hobby: '登山とカレー作り',
      datePlace: '高尾山',
      goodPlace: '吉祥寺',
      jobName: null,
      schoolName: null,
    },
  },
  indonesianWoman: {
    name: 'Putri',
    sex: 'female',
    age: 28,
    height: 158,
    interests: ['art', 'movies', 'cafe'],
    choices: {
      addressId: 11,
      birthPlaceId: 15,
      figureId: 3,
      annualIncomeId: 3,
      jobId: 8,
      educationId: 5,
      haveChildId: 1,
      requestUntilMeetId: 5,
      drinkingId: 1,
      smokingId: 1,
      holidayId: 1,
      bloodId: 3,
      visualTypeIds: [9, 14],
      personalityIds: [2, 8, 13],
      dateConvenientDayIds: [6, 7],
      dateConvenientTimeId: 3,
      dateAreaIds: [1103, 1104],
    },
    texts: {
      tweet: 'Lagi cari tempat ngopi yang tenang',
      introduction:
        'Halo! Aku desainer grafis, lahir di Jogja dan sekarang tinggal di Jakarta. Akhir pekan biasanya ke pameran atau coba kafe baru. Senang ngobrol santai soal film, makanan, dan rencana liburan.',
      dream: 'Punya studio kecil sendiri',
      hobby: 'Menggambar dan film indie',
      datePlace: 'Kafe di Kemang',
      goodPlace: 'Taman Menteng',
      jobName: null,
      schoolName: null,
    },
  },
  indonesianMan: {
    name: 'Bagas',
    sex: 'male',
    age: 32,
    height: 172,
    interests: ['sports', 'cooking', 'sea'],
    choices: {
      addressId: 11,
      birthPlaceId: 13,
      figureId: 3,
      annualIncomeId: 5,
      jobId: 19,
      educationId: 5,
      haveChildId: 1,
      requestUntilMeetId: 1,
      drinkingId: 1,
      smokingId: 1,
      holidayId: 3,
      bloodId: 2,
      visualTypeIds: [5, 10],
      personalityIds: [3, 5, 18],
      dateConvenientDayIds: [6],
      dateConvenientTimeId: 4,
      dateAreaIds: [1101, 1105],
    },
    texts: {
      tweet: 'Siap sepedaan Minggu pagi',
      introduction:
        'Saya insinyur sipil dari Bandung. Hobi bersepeda, masak nasi goreng tengah malam, dan nonton bola. Mencari teman ngobrol yang nyambung, syukur-syukur bisa jadi serius.',
      dream: 'Keliling Nusantara naik sepeda',
      hobby: 'Bersepeda',
      datePlace: 'Kota Tua',
      goodPlace: 'GBK',
      jobName: null,
      schoolName: null,
    },
  },
};

/**
 * Joins the entries under one key into a full member. Men start with a normal plan, 120 points and
 * no cash, women with no plan, 20 points and 12,500 in cash. The picture ids are the member's id
 * times ten plus the index, so id 102 gets 1020, 1021 and 1022; more than ten pictures would run
 * into the range of id 103.
 */
function readyMember(key: ReadyMember): Member {
  const { name, sex, age, height, interests, choices, texts } = people[key];
  const { country, phone, email, password } = readyLogins[key];
  // Taken once, so that the birthday and the sign-in time rest on the same instant.
  const now = new Date();
  // Shared by the age and the identity confirmation; the raw camera and income confirmations stay
  // null.
  const confirmedAt = '2026-02-10T03:00:00.000Z';
  const man = sex === 'male';
  return {
    id: readyIds[key],
    sex,
    country,
    name,
    birthday: birthdayOf(age, 100, now),
    age,
    uniqueKey: `ready-${key}`,
    email,
    phone,
    password,
    online: true,
    currentSignInAt: now.toISOString(),
    createdAt: '2026-02-01T03:00:00.000Z',
    height,
    interests,
    choices,
    texts,
    membership: {
      everCharged: man,
      normal: man,
      gold: false,
      premium: false,
      plus: false,
      vip: false,
      vipBadgeDisplay: false,
    },
    certification: {
      ageConfirmedAt: confirmedAt,
      selfConfirmedAt: confirmedAt,
      selfConfirmedByRawCameraAt: null,
      incomeConfirmedAt: null,
    },
    pictures: [0, 1, 2].map((index) => ({
      id: readyIds[key] * 10 + index,
      index,
      main: index === 0,
      sortOrder: index,
      state: 'accepted',
      role: 'normal',
      audience: 'show_public',
    })),
    movies: [],
    points: man ? 120 : 20,
    coins: 300,
    cash: man ? 0 : 12_500,
    remainingLikes: 30,
    likesThisMonth: man ? 12 : 86,
    yellowcard: false,
    isPrivate: false,
    voiceCallAllow: true,
    videoCallAllow: true,
    blacklistAges: [],
  };
}

/**
 * Must stay below the three tables, because it reads them as soon as it runs. Object.keys gives
 * plain strings, hence the cast, and keeps the order in which people is written.
 */
export const readyMembers: Member[] = (Object.keys(people) as ReadyMember[]).map(readyMember);
