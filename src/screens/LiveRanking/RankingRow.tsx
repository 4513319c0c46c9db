import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Image, View } from 'react-native';

import eye from '@assets/icons/eye/private_mode_ranking_eye_icon.webp';
import notificationOff from '@assets/images/live_ranking/live_notification_off.webp';
import notificationOn from '@assets/images/live_ranking/live_notification_on.webp';

import { Gender } from '@/api/gender';
import { balanced } from '@/components/balanced';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { followLiveCastRequest, unfollowLiveCastRequest } from '@/features/liveCastNotify/actions';
import type { RankedUser } from '@/features/liveRanking/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { liveRankingMedal, liveRankName } from '@/widgets/LiveRanking/liveRankingMedal';

import { rankColor } from './rankColor';
import { styles } from './styles';

function askToFollow({ userId, isFollowing }: RankedUser): void {
  const text = (key: string) => t(`liveRanking.livecastNotificationAlert.${key}`);
  const way = isFollowing ? 'off' : 'on';
  showAlert(text(`${way}.Title`), text(`${way}.Message`), [
    { text: text('Cancel'), style: 'cancel' },
    {
      text: text(isFollowing ? 'Unfollow' : 'Follow'),
      onPress: () => void dispatch((isFollowing ? unfollowLiveCastRequest : followLiveCastRequest)(userId)),
    },
  ]);
}

const wideBlank = '\u3000';

/** Whoever ranks among the first three stands out. */
const isGreat = (ranking: number) => ranking <= 3;

interface RankingRowProps {
  user: RankedUser;
  isOwn: boolean;
  isSameSex: boolean;
  /** Keeps the profile from this viewer. */
  isHidden: boolean;
  gender: Gender;
}

function Avatar({ user, isHidden, gender }: Pick<RankingRowProps, 'user' | 'isHidden' | 'gender'>) {
  const { ranking, profileImage, age, userId } = user;
  const side = (isGreat(ranking) ? 44 : 32) * unit;
  const ring = isGreat(ranking)
    ? ([theme.colors.white.hex, rankColor(ranking)] as const)
    : ([theme.colors.generalAppBackground.hex, theme.colors.generalAppBackground.hex] as const);
  return (
    <LinearGradient colors={ring} style={styles.ring}>
      <Portrait
        side={side}
        imageUrl={isHidden || !profileImage ? undefined : { uri: profileImage }}
        gender={gender}
        age={age}
        userId={userId}
      />
      <Image
        source={liveRankingMedal(ranking)}
        style={isGreat(ranking) ? [styles.greatMedal, styles.atTop] : [styles.medal, styles.atBottom]}
      />
    </LinearGradient>
  );
}

export const RankingRow = memo(function RankingRow({
  user,
  isOwn,
  isSameSex,
  isHidden,
  gender,
}: RankingRowProps) {
  const { ranking, userId, name, age, profAddress, profileImage, isFollowing } = user;
  const line = isHidden
    ? t('liveRanking.ProfileIsPrivate')
    : memberLine({ name, age, city: profAddress }, wideBlank);
  const open = () =>
    navigateTo(RouteName.ProfileDetail, {
      userId,
      name,
      age,
      city: profAddress,
      gender,
      imageUrl: profileImage ? { uri: profileImage } : undefined,
    });
  return (
    <View style={[styles.row, isOwn && styles.ownGround, !isSameSex && isGreat(ranking) && styles.greatRow]}>
      <Pressable
        disabled={isSameSex || isHidden}
        accessibilityLabel={`${liveRankName(ranking)}, ${line}`}
        onPress={open}
        style={styles.who}
      >
        {(isSameSex || !isGreat(ranking)) && (
          <Text style={[styles.rank, { color: rankColor(ranking) }]}>
            {t('liveRanking.Rank', { rank: ranking })}
          </Text>
        )}
        {isSameSex ? (
          <Image
            source={liveRankingMedal(ranking)}
            style={isGreat(ranking) ? styles.greatMedal : [styles.medal, styles.inColumn]}
          />
        ) : (
          <Avatar user={user} isHidden={isHidden} gender={gender} />
        )}
        <Text {...balanced} numberOfLines={2} style={[styles.line, isHidden && styles.hidden]}>
          {line}
        </Text>
        {(user.isPrivate || user.blocked) && <Image source={eye} resizeMode="contain" style={styles.eye} />}
      </Pressable>
      {!isSameSex && gender === Gender.Woman && (
        <Pressable
          accessibilityLabel={t('liveRanking.Notify')}
          role="switch"
          aria-checked={isFollowing}
          onPress={() => askToFollow(user)}
          style={styles.bell}
        >
          <Image
            source={isFollowing ? notificationOn : notificationOff}
            resizeMode="contain"
            style={styles.bellIcon}
          />
        </Pressable>
      )}
    </View>
  );
});
