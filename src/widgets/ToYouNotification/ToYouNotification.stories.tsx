/*
 * Shows the row of a received like in several states, and a thousand of them in one list. A single
 * factory derives the rows from a user id, so the number alone decides whether a row is unread,
 * has a photo or carries a message.
 */
import { View } from 'react-native';

import { Gender } from '@/api/gender';
import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { List } from '@/components/List/List';
import { Layout } from '@/theme/layout';

import { ToYouNotification } from './ToYouNotification';

const photographed = [101, 102, 201, 202];

/**
 * The id picks the variant: up to 5 is unread, a multiple of 5 has no photo, a multiple of 4 has a
 * message, and the like is that many hours old. Id 8 is therefore read, has a message, and shows
 * picture 101, as 8 % 4 is 0.
 */
const like = (userId: number, changes: object = {}) => ({
  displayDate: new Date(Date.now() - userId * 3_600_000).toISOString(),
  displayMessage: '葵 Aoi さんから「いいね！」が届きました',
  isRead: userId > 5,
  profile: {
    userId,
    name: '葵 Aoi',
    gender: Gender.Woman,
    age: 27,
    incomingLike: true,
    profileImageUrl: userId % 5 ? memberPicture(photographed[userId % 4]!).uri : null,
    incomingRelationMessage: userId % 4 ? null : '素敵なプロフィールですね。 Hello!',
    ...changes,
  },
});

/** The benchmark scrolls through them. */
const likes = Array.from({ length: 1000 }, (_, index) => like(index));

/**
 * The fixed height gives the list a window of its own to scroll in.
 */
const LongList = () => (
  <View style={{ height: Layout.screen.height * 0.9 }}>
    <List
      data={likes}
      keyExtractor={({ profile }) => String(profile.userId)}
      renderItem={({ item }) => <ToYouNotification {...item} />}
    />
  </View>
);

export const stories: Stories = {
  new: () => <ToYouNotification {...like(1)} />,
  'with a message': () => <ToYouNotification {...like(8)} />,
  // A room id takes the skip button away; 6 is neither a multiple of 4 nor below 6, so the row is
  // read and has no message.
  matched: () => <ToYouNotification {...like(6, { roomId: 'room' })} />,
  'a thousand likes': LongList,
};
