/*
 * Shows one followed caster with her portrait, a line about her and a button that dispatches the
 * unfollowing. Nothing is removed here: the row stays until the list that the parent reads from
 * the store no longer has her.
 */
import { View } from 'react-native';

import { Gender } from '@/api/gender';
import { balanced } from '@/components/balanced';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { unfollowLiveCastRequest } from '@/features/liveCastNotify/actions';
import type { LiveCastNotificationUser } from '@/features/liveCastNotify/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { styles } from './styles';

/** One caster whom the member follows, and the way to let her go. */
export function FollowedCaster({ caster }: { caster: LiveCastNotificationUser }) {
  const dispatch = useAppDispatch();
  // Without an image address the portrait gets no image, just the gender to go by.
  const { userId, mainImageUrl, name, age, place, height, job } = caster;
  // Empty parts are dropped before joining, so no stray blank remains. With a height and a job the
  // line reads as both with a blank between; with a job alone it is the job; with neither it is ''
  // and the line is left out below.
  const more = [height ? t('commonUserListCell.Height', { height }) : '', job].filter(Boolean).join(' ');
  return (
    <View style={styles.row}>
      <Portrait
        side={44 * unit}
        imageUrl={mainImageUrl ? { uri: mainImageUrl } : undefined}
        gender={Gender.Woman}
        userId={userId}
      />
      <View style={styles.texts}>
        <Text {...balanced} style={styles.name}>
          {memberLine({ name, age, city: place })}
        </Text>
        {more !== '' && <Text style={styles.more}>{more}</Text>}
        <TextButton
          text={t('liveCastNotificationUserList.UnsubscribeNotification')}
          onPress={() => dispatch(unfollowLiveCastRequest(userId))}
          style={styles.button}
        />
      </View>
    </View>
  );
}
