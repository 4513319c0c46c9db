import { Keyboard, StyleSheet } from 'react-native';

import ring from '@assets/icons/calls/callable_user_ring.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { callableUserChosen } from '@/features/calls/actions';
import type { Matches } from '@/features/messages/records';
import { dispatch } from '@/store/instance';
import { unit } from '@/theme/theme';

const styles = StyleSheet.create({
  item: { marginHorizontal: 4 * unit, width: 32 * unit, height: 32 * unit },
  ring: { position: 'absolute', width: 32 * unit, height: 32 * unit },
  picture: { position: 'absolute', top: 2 * unit, left: 2 * unit },
});

function choose(match: Matches): void {
  Keyboard.dismiss();
  dispatch(callableUserChosen(match));
}

/** A member who can be called. */
export function CallableListItem({ match }: { match: Matches }) {
  const { user_id: userId, name, sex_enum: gender, age, profile_image: uri } = match.profile;
  return (
    <Pressable
      testID="CallableListItem"
      accessibilityLabel={name}
      onPress={() => choose(match)}
      style={styles.item}
    >
      <Image source={ring} style={styles.ring} />
      <Portrait
        side={28 * unit}
        imageUrl={{ uri }}
        gender={gender}
        age={age}
        userId={userId}
        style={styles.picture}
      />
    </Pressable>
  );
}
