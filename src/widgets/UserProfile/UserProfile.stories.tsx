/*
 * Shows grid cells in the states that change their marks and texts, mostly in pairs side by side.
 * Each story starts from one sample member and overrides only the facts it is about.
 */
import { StyleSheet, View } from 'react-native';

import { ReviewStatus } from '@/api/reviewStatus';
import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';

import type { UserProfileProps } from './props';
import { UserProfile } from './UserProfile';

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });

const member: UserProfileProps = {
  userId: 101,
  age: 27,
  city: '東京都',
  imageUrl: memberPicture(101),
  profileImagePlaceholderGender: 'female',
  isSearchResult: true,
  // Takes the place of the default press, which would open a profile and so need navigation.
  onPress: () => undefined,
};

/**
 * Returns a component rather than an element, since a story is rendered later. Facts are spread
 * after the sample member and win over it; the index will do as a key because the set never
 * changes.
 */
const grid = (...members: Partial<UserProfileProps>[]) =>
  function Grid() {
    return (
      <View style={styles.row}>
        {members.map((facts, index) => (
          <View key={index}>
            <UserProfile {...member} {...facts} />
          </View>
        ))}
      </View>
    );
  };

export const stories: Stories = {
  'online and new': grid({ isOnline: true }, { isNewUser: true }),
  'VIP and for gold members only': grid({ isVip: true }, { isOnlyForGoldMembers: true }),
  'with an income, proven': grid(
    { annualIncome: '600〜800万円' },
    { annualIncome: '600〜800万円', incomeCertificationStatus: ReviewStatus.Accepted },
  ),
  'without a photo, with a yellow card': grid({ imageUrl: null }, { isYellowcard: true }),
  'on its way': () => <UserProfile isLoading />,
};
