import { View } from 'react-native';

import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { List } from '@/components/List/List';
import { Layout } from '@/theme/layout';

import { CommonUserListCell } from './CommonUserListCell';

const member = {
  userId: 1,
  name: '葵 Aoi',
  gender: 'female',
  age: 27,
  city: '東京都 Tokyo',
  height: 160,
  job: '看護師 Nurse',
  profileImageUrl: memberPicture(101).uri,
} as const;
const tweet = '週末はカフェめぐりをしています。おすすめがあれば教えてください！ '.repeat(5);

const photographed = [101, 102, 201, 202];

/** As many as a member's longest list may have: the benchmark scrolls through them. */
const members = Array.from({ length: 1000 }, (_, index) => ({
  ...member,
  userId: index,
  profileImageUrl: index % 5 ? memberPicture(photographed[index % photographed.length]!).uri : null,
  tweet: index % 3 ? null : tweet,
}));

const LongList = () => (
  <View style={{ height: Layout.screen.height * 0.9 }}>
    <List
      data={members}
      keyExtractor={({ userId }) => String(userId)}
      renderItem={({ item }) => <CommonUserListCell profile={item} />}
    />
  </View>
);

export const stories: Stories = {
  member: () => <CommonUserListCell profile={member} />,
  'with a tweet': () => <CommonUserListCell profile={{ ...member, tweet, likeRate: 2 }} />,
  'without a picture': () => (
    <CommonUserListCell profile={{ ...member, profileImageUrl: null, outgoingSuperLike: true }} />
  ),
  'has left': () => <CommonUserListCell profile={{ ...member, isDeletedUser: true }} />,
  'a thousand members': LongList,
  'yellow card': () => <CommonUserListCell profile={{ ...member, isYellowcard: true }} />,
};
