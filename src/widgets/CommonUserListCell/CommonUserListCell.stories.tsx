import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';

import { CommonUserListCell } from './CommonUserListCell';

const member = {
  userId: 1,
  name: '葵 Aoi',
  gender: 'female',
  age: 27,
  city: '東京都 Tokyo',
  height: 160,
  job: '看護師 Nurse',
  profileImageUrl: memberPicture(1).uri,
} as const;
const tweet = '週末はカフェめぐりをしています。おすすめがあれば教えてください！ '.repeat(5);

export const stories: Stories = {
  member: () => <CommonUserListCell profile={member} />,
  'with a tweet': () => <CommonUserListCell profile={{ ...member, tweet, likeRate: 2 }} />,
  'without a picture': () => (
    <CommonUserListCell profile={{ ...member, profileImageUrl: null, outgoingSuperLike: true }} />
  ),
  'has left': () => <CommonUserListCell profile={{ ...member, isDeletedUser: true }} />,
  'yellow card': () => <CommonUserListCell profile={{ ...member, isYellowcard: true }} />,
};
