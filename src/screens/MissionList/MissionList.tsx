/*
 * Shows the member's missions in a paged list that is filled by one request. Mounting dispatches
 * the request, the saga's outcome arrives through the selector, and its flags become the paging
 * state of the list. The list can ask again through the same action.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import notification from '@assets/icons/empty_view/notification.webp';

import { fetchUserMissionsRequested } from '@/features/missionList/actions';
import type { UserMissionRecord } from '@/features/missionList/records';
import { missionListSelector } from '@/features/missionList/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { MissionRowCell } from './MissionRowCell';

const renderItem = ({ item }: { item: UserMissionRecord }) => <MissionRowCell userMission={item} />;
/**
 * The position serves as the key, so a row's identity follows its place and not its mission.
 */
const keyExtractor = (_: UserMissionRecord, index: number) => String(index);

/** Every mission of the member. */
export function MissionList() {
  const dispatch = useAppDispatch();
  // A success also counts as the end of paging below: there is no further page to ask for.
  const { userMissions, requesting, failed, succeeded } = useAppSelector(missionListSelector);
  const fetch = () => void dispatch(fetchUserMissionsRequested());
  // The void keeps the effect from returning the dispatched value, which React would take for a
  // cleanup.
  useEffect(() => void dispatch(fetchUserMissionsRequested()), [dispatch]);
  return (
    <PagedList
      rows={userMissions}
      paging={{ requesting, failed, isFinishedPaging: succeeded }}
      onNextPage={fetch}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      empty={{ imageSource: notification, title: t('emptyView.mission.Title') }}
    />
  );
}

/**
 * A function, so the title is translated when the options are asked for and not when the module
 * loads.
 */
export const MissonListOptions = (): NativeStackNavigationOptions => ({
  title: t('mission.ScreenHeaderName'),
});
