/*
 * Lets a member manage whose lives he is notified of: one switch for all of them, and a list of
 * the casters he follows. Two fetches start at the opening, one for the settings and one for the
 * casters, and the screen draws whatever the store holds. Until a list of casters is there, it
 * shows a wait or a failure instead. An unfollowing starts in a row and comes back here as a flag
 * that has the list fetched again.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import emptyPicture from '@assets/images/livecast/livecast_notification_empty.webp';

import { EmptyView } from '@/components/EmptyView/EmptyView';
import { FailedView } from '@/components/EmptyView/FailedView';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { List } from '@/components/List/List';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsSwitch } from '@/components/SettingsSwitch/SettingsSwitch';
import { Text } from '@/components/Text/Text';
import { fetchLiveCastNotificationUserList } from '@/features/liveCastNotify/actions';
import type { LiveCastNotificationUser } from '@/features/liveCastNotify/records';
import {
  fetchFollowingLivecastFailedSelector,
  followingLivecastUsersSelector,
  unfollowLiveCastSucceededSelector,
} from '@/features/liveCastNotify/selectors';
import {
  fetchNotificationSettingsRequested,
  postNotificationSettingsRequested,
} from '@/features/notificationSettings/actions';
import { NotificationSettingsEnum } from '@/features/notificationSettings/records';
import { notificationSettingsSelector } from '@/features/notificationSettings/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FollowOutcome } from '@/widgets/LiveRanking/FollowOutcome';

import { FollowedCaster } from './FollowedCaster';
import { styles } from './styles';

/**
 * Shortens the keys: text('UserList') looks up 'liveCastNotificationUserList.UserList'.
 */
const text = (key: string) => t(`liveCastNotificationUserList.${key}`);

/** Whether the member hears of every live. A change that fails goes back by itself. */
function AllowAll() {
  const dispatch = useAppDispatch();
  // Undefined while no settings are held, which is neither on nor off. The switch shows what the
  // store says and keeps no copy here.
  const isEnabled = useAppSelector(notificationSettingsSelector)?.allowAllLivecastNotify;
  return (
    <View>
      <SettingsSwitch
        id={NotificationSettingsEnum.AllowAllLivecastNotify}
        label={text('AllowAllNotifications')}
        isEnabled={isEnabled}
        onToggleSwitchHandler={(option) =>
          dispatch(postNotificationSettingsRequested(option, NotificationSettingsEnum.AllowAllLivecastNotify))
        }
      />
      <Text style={styles.note}>{text('AllowAllNotificationsDescription')}</Text>
    </View>
  );
}

/**
 * Keys have to be strings, hence the conversion. Both this and renderItem stand outside the
 * component, so the list gets the same functions on each render.
 */
const keyExtractor = ({ userId }: LiveCastNotificationUser) => String(userId);
const renderItem = ({ item }: { item: LiveCastNotificationUser }) => <FollowedCaster caster={item} />;

/** The casters whose lives a man hears of. */
export function LiveCastNotificationUserList() {
  const dispatch = useAppDispatch();
  // A missing list and an empty one mean different things: the first leads to the wait or the
  // failure, the second to the invitation to look for casters.
  const casters = useAppSelector(followingLivecastUsersSelector);
  // Matters just while there is no list; once casters are held, a failed fetch leaves them on the
  // screen.
  const hasFailed = Boolean(useAppSelector(fetchFollowingLivecastFailedSelector));
  const isLetGo = useAppSelector(unfollowLiveCastSucceededSelector);
  // Asked for here and not in AllowAll, which is mounted anew when the casters change between none
  // and some.
  useEffect(() => void dispatch(fetchNotificationSettingsRequested()), [dispatch]);
  // isLetGo isn't read inside, but it is listed so that the list is fetched again when the flag
  // changes. Without it, a caster who was let go could stay in the list.
  useEffect(() => void dispatch(fetchLiveCastNotificationUserList()), [dispatch, isLetGo]);

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!casters) {
    return (
      <View style={styles.screen}>
        {hasFailed ? (
          <FailedView onRetry={() => dispatch(fetchLiveCastNotificationUserList())} />
        ) : (
          <FooterActivityIndicator />
        )}
      </View>
    );
  }
  // The switch appears in both branches, since it can be set without following anybody. With
  // casters it scrolls along as part of the list's header; without them it stands below the
  // invitation.
  return (
    <View style={styles.screen}>
      {casters.length > 0 ? (
        <List
          data={casters}
          keyExtractor={keyExtractor}
          renderItem={renderItem}
          ListHeaderComponent={
            <>
              <AllowAll />
              <Text accessibilityRole="header" style={styles.heading}>
                {text('RegisteredUser')}
              </Text>
            </>
          }
        />
      ) : (
        <>
          <View style={styles.empty}>
            <EmptyView
              imageSource={emptyPicture}
              title={text('UserEmptyTitle')}
              caption={text('UserEmptyDescription')}
              buttonText={text('UserList')}
              onPress={() => navigateTo(RouteName.SearchResultWoman)}
            />
          </View>
          <AllowAll />
          <FootSpace />
        </>
      )}
      <FollowOutcome />
    </View>
  );
}

/**
 * Takes the translation key itself, not the text wrapper above, so the key is written out in full.
 */
export const LiveCastNotificationUserListOptions = settingsFormOptions(
  'liveCastNotificationUserList.ScreenHeaderName',
);
