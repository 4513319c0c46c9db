import { Gender } from '@/api/gender';
import {
  friendIntoroductionFemaleToFemale29Source as womanToWoman29,
  friendIntoroductionFemaleToFemale30Source as womanToWoman30,
  friendIntoroductionFemaleToMale29Source as womanToMan29,
  friendIntoroductionFemaleToMale30Source as womanToMan30,
  friendIntoroductionMaleToFemaleSource as manToWoman,
  friendIntoroductionMaleToMaleSource as manToMan,
} from '@/localization/localizedImages';

export interface Guides {
  /** What an introduction brings: of a friend of the member's own sex first. Texts are "friendIntroduction.<label>". */
  pictures: readonly { label: string; picture: number }[];
  /** The page's name on the help site. */
  help: string;
  /** The service thanks these members with gift tickets. */
  getsGifts: boolean;
}

const men = 'ForMaleIntroductions';
const women = 'ForFemaleIntroductions';

const guides = {
  man: {
    pictures: [
      { label: men, picture: manToMan },
      { label: women, picture: manToWoman },
    ],
    help: 'men',
    getsGifts: false,
  },
  womanUnder30: {
    pictures: [
      { label: women, picture: womanToWoman29 },
      { label: men, picture: womanToMan29 },
    ],
    help: 'women-under-30',
    getsGifts: true,
  },
  womanFrom30: {
    pictures: [
      { label: women, picture: womanToWoman30 },
      { label: men, picture: womanToMan30 },
    ],
    help: 'women',
    getsGifts: false,
  },
} satisfies Record<string, Guides>;

/** What introducing friends brings depends on who introduces them. */
export function guidesFor(gender: Gender, age: number): Guides {
  if (gender === Gender.Man) return guides.man;
  return age < 30 ? guides.womanUnder30 : guides.womanFrom30;
}
