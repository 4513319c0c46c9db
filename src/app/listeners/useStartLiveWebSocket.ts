import { Gender } from '@/api/gender';
import { parseRecord } from '@/api/record';
import { fetchLiveCastsRequested, removeLiveCast } from '@/features/liveList/actions';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { announceLive } from '@/features/startLiveNotification/actions';
import { LiveNews } from '@/realtime/records';
import { useRoom } from '@/realtime/useRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Hears of lives that begin and end. Only men with a confirmed age may watch them, so only they are told. */
export function useStartLiveWebSocket(): void {
  const dispatch = useAppDispatch();
  const mayWatch = useAppSelector((state) => {
    const me = myProfileSelector(state);
    return me?.gender === Gender.Man && Boolean(me.ageConfirmedAt);
  });
  useRoom(mayWatch ? '_livecast_info' : undefined, {
    onMessage(message) {
      const { type, unique_key, profile } = parseRecord(LiveNews, message) ?? {};
      if (type !== 'start_livecast') {
        if (profile) dispatch(removeLiveCast(profile.user_id));
        return;
      }
      dispatch(fetchLiveCastsRequested());
      if (!profile || !unique_key) return;
      const { user_id: userId, name, age, prof_address: city } = profile;
      dispatch(announceLive({ userId, name, age, city, uniqueKey: unique_key }));
    },
    // What happened during a cut was told to nobody.
    onJoined(isAgain) {
      if (isAgain) dispatch(fetchLiveCastsRequested());
    },
  });
}
