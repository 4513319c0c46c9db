/*
 * Shows one live to its caster or to a viewer, told apart by the gender in the own profile. Live
 * waits behind a spinner until that gender is known, then mounts Room. Room resets the live state,
 * joins as a viewer, obtains the video engine and draws the picture, the header and either
 * LiveReady or LiveStreaming. What it shows follows from the live state in the store together with
 * the engine's readiness. Its cleanup sends the leave, so unmounting Room by whatever route also
 * leaves the live.
 */
import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { KeyboardSpace } from '@/components/KeyboardSpace/KeyboardSpace';
import { useHoldingTurns } from '@/components/Overlay/OneAtATime';
import { Spinner } from '@/components/Spinner/Spinner';
import { useBackButton } from '@/components/useBackButton';
import {
  fetchGiftsRequested,
  joinLiveRequested,
  leaveLiveRequested,
  resetLive,
} from '@/features/live/actions';
import {
  isInOwnLiveSelector,
  liveCastSelector,
  requestingSelector,
  terminatedSelector,
} from '@/features/live/selectors';
import { liveCastsSelector } from '@/features/liveList/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { keepAwake } from '@/platform/keepAwake/keepAwake';
import type { RealTimeEngine } from '@/platform/realTimeEngine/contract';
import { LocalVideo, RemoteVideo } from '@/platform/realTimeEngine/realTimeEngine';
import type { ScreenProps } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { useDisableHTTPErrorAlerts } from '@/widgets/hooks/useDisableHTTPErrorAlerts';

import { AboutRankingMedalModal } from './AboutRankingMedalModal';
import { closeLive } from './closing';
import { LiveHeaderLeft } from './LiveHeaderLeft';
import { LiveHeaderRight } from './LiveHeaderRight';
import { LiveReady } from './LiveReady';
import { LiveStreaming } from './LiveStreaming';
import { useLiveEngine } from './useLiveEngine';

/** The room draws its own buttons over the picture. */
export const LiveOptions = { headerShown: false };

const { colors } = theme;

const styles = StyleSheet.create({
  room: { flex: 1, backgroundColor: colors.black.hex },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.darkBlur.hex,
  },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4 * unit,
    paddingHorizontal: 4 * unit,
  },
});

/** Whoever comes joins, and whoever goes leaves; a caster's leave ends her live. */
function useVisit(isCaster: boolean, uniqueKey: string | undefined): void {
  const dispatch = useAppDispatch();
  // The reset comes first, so that it cannot wipe what the join below brings. A caster joins
  // nothing here: her live begins with the start request from LiveReady.
  useEffect(() => {
    dispatch(resetLive());
    dispatch(fetchMyProfileRequested());
    dispatch(fetchGiftsRequested());
    if (!isCaster && uniqueKey) dispatch(joinLiveRequested(uniqueKey, closeLive));
    return () => {
      // Read straight from the store and before the reset. A value selected during render would be
      // as old as the effect, and as a dependency it would make the room reset and leave whenever
      // the live changed.
      const { liveCast, terminated } = getState().live;
      // A caster's key comes from the live she started, so if she goes before starting one there
      // is no key and no leave is sent. A viewer leaves with the key she or he came with.
      const key = isCaster ? liveCast?.uniqueKey : uniqueKey;
      dispatch(resetLive());
      // The flag is true only for a caster whose live is not yet marked terminated. A viewer sends
      // false, and so does a caster whose live has already ended.
      if (key) dispatch(leaveLiveRequested(key, isCaster && !terminated));
    };
  }, [dispatch, isCaster, uniqueKey]);
  // The function is the effect itself, so a function it returns is run by React when the room
  // unmounts. The empty list keeps it to one run per mount.
  useEffect(keepAwake, []);
}

/**
 * Cancel has no handler of its own, so the live goes on; only the second button closes it.
 */
const askToEnd = () =>
  showAlert(t('live.alerts.terminate.Title'), undefined, [
    { text: t('common.Cancel'), style: 'cancel' },
    { text: t('live.alerts.terminate.Confirm'), style: 'destructive', onPress: closeLive },
  ]);

/** While she casts, the back button asks as the cross does, and an iPhone's swipe leads nowhere. */
function useQuestionBeforeEnd(isCasting: boolean): void {
  useBackButton(isCasting ? askToEnd : undefined);
  // The room is the first screen of its stack: a swipe would close that one.
  const stack = use(NavigationContext)?.getParent();
  // Runs again when casting stops, so the swipe works once more as soon as the live is terminated.
  // Without a parent navigator nothing is set.
  useEffect(() => stack?.setOptions({ gestureEnabled: !isCasting }), [stack, isCasting]);
}

/**
 * Room passes isReady as false once the live is terminated, even if the engine still runs, so the
 * video goes away at the end.
 */
interface PictureProps {
  isCaster: boolean;
  engine?: RealTimeEngine;
  isReady: boolean;
  /** The caster's. */
  userId: number;
}

/** Her photo, blurred, from the first moment until her picture is there. */
function Blurred({ userId }: { userId: number }) {
  // Until the store holds a live, the entry with the same userId in the list lends its photo. Once
  // a live is there, only its own photo counts. Both selectors run on every render, as the
  // fallback chooses between their results and not between the calls.
  const known = useAppSelector(liveCastsSelector).find(({ profile }) => profile.userId === userId);
  const photo = (useAppSelector(liveCastSelector) ?? known)?.profile.profileImage;
  if (!photo) return null;
  return (
    <Image testID="CasterPhoto" source={{ uri: photo }} blurRadius={20} style={StyleSheet.absoluteFill} />
  );
}

/** The caster, over the whole screen. */
function Picture({ isCaster, engine, isReady, userId }: PictureProps) {
  const fill = StyleSheet.absoluteFill;
  // Holds the engine whose first frame came, not a mere yes. If engine A has shown a frame and B
  // replaces it, seen no longer equals engine and the photo returns until B's first frame.
  const [seen, setSeen] = useState<RealTimeEngine>();
  // Set during render, so React renders again before the old state reaches the screen. The check
  // for seen stops this from looping. Forgetting the engine brings the photo back for the next
  // wait, even with the same engine.
  if (!isReady && seen) setSeen(undefined);
  if (isCaster) return engine && isReady ? <LocalVideo engine={engine} style={fill} /> : null;
  return (
    <>
      {engine && isReady && (
        <RemoteVideo engine={engine} userId={userId} onFirstFrame={() => setSeen(engine)} style={fill} />
      )}
      {/* Above it: on Android, a video hides what lies below. */}
      {(!engine || seen !== engine) && <Blurred userId={userId} />}
    </>
  );
}

/**
 * Kept apart from Live so that its hooks first run when the gender is known; otherwise useVisit
 * could act for the wrong role.
 */
function Room({ isCaster, userId, uniqueKey }: { isCaster: boolean; userId: number; uniqueKey?: string }) {
  useVisit(isCaster, uniqueKey);
  const { engine, isReady } = useLiveEngine(isCaster);
  // The header is laid absolutely at this inset and takes no room in the layout. The height below
  // is therefore handed on as top padding; its 44 matches the minimum height of the header's
  // pills.
  const { top } = useSafeAreaInsets();
  // With some air.
  const headerHeight = top + 44 + 4 * unit;
  const gender = useAppSelector(myProfileGenderSelector);
  const liveCast = useAppSelector(liveCastSelector);
  const isTerminated = useAppSelector(terminatedSelector);
  const isRequesting = useAppSelector(requestingSelector);
  const [areMedalsExplained, setMedalsExplained] = useState(false);
  const explainMedals = () => setMedalsExplained(true);
  // A viewer always gets the streaming view. A caster gets it once her live exists, and keeps it
  // after the end even if liveCast is gone, instead of falling back to LiveReady.
  const isRunning = !isCaster || liveCast !== undefined || isTerminated;
  // Before the start and after the end this is false, so the cross closes at once; in between it
  // asks first.
  const isCasting = isCaster && isRunning && !isTerminated;
  useQuestionBeforeEnd(isCasting);
  useHoldingTurns(useAppSelector(isInOwnLiveSelector));
  // Later siblings lie above earlier ones, so the header stays within reach over the spinner's
  // cover. A failed camera switch is swallowed to avoid an unhandled rejection.
  return (
    <View testID="LiveContainer" style={styles.room}>
      <Picture isCaster={isCaster} engine={engine} isReady={isReady && !isTerminated} userId={userId} />
      <KeyboardSpace isOpen={useIsFocused()}>
        {isRunning ? (
          <LiveStreaming
            headerHeight={headerHeight}
            isCaster={isCaster}
            isReady={isReady}
            userId={userId}
            uniqueKey={isCaster ? liveCast?.uniqueKey : uniqueKey}
            onPressMedal={explainMedals}
          />
        ) : (
          <LiveReady headerHeight={headerHeight} />
        )}
      </KeyboardSpace>
      {(isRequesting || (isCaster && !isReady && !isTerminated)) && (
        <View style={styles.cover}>
          <Spinner color={colors.white.hex} />
        </View>
      )}
      <View pointerEvents="box-none" style={[styles.header, { top }]}>
        <LiveHeaderLeft
          isCaster={isCaster}
          onPressSwitchCameraButton={() => void engine?.switchCamera().catch(() => undefined)}
          onPressLeaveLive={isCasting ? askToEnd : closeLive}
        />
        {isRunning && <LiveHeaderRight isCaster={isCaster} userId={userId} onPressMedal={explainMedals} />}
      </View>
      <AboutRankingMedalModal
        visible={areMedalsExplained}
        gender={gender}
        onPressCloseButton={() => setMedalsExplained(false)}
      />
    </View>
  );
}

/** The live room: a woman casts from it, a man watches. */
export function Live({ route }: ScreenProps<'LiveBase'>) {
  const { userId, uniqueKey } = route.params;
  const gender = useAppSelector(myProfileGenderSelector);
  useDisableHTTPErrorAlerts();
  // Without the own profile nobody knows which of the two.
  if (!gender) {
    return (
      <View style={[styles.room, styles.cover]}>
        <Spinner color={colors.white.hex} />
      </View>
    );
  }
  // The key gives another live a fresh Room: the old one's cleanup leaves with the old uniqueKey,
  // and local state such as the open medal modal starts anew.
  return <Room key={uniqueKey} isCaster={gender === Gender.Woman} userId={userId} uniqueKey={uniqueKey} />;
}
