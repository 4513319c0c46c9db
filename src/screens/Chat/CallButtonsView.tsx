import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import phone from '@assets/icons/chat/calls_phone_icon.webp';
import video from '@assets/icons/chat/calls_video_icon.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { callCancel, callConfirm } from '@/features/calls/actions';
import { showCallNotAllowedAlert } from '@/features/calls/alerts';
import { checkCallsPermissions } from '@/features/calls/checkCallsPermissions';
import type { CallType } from '@/features/calls/records';
import { callsSelector } from '@/features/calls/selectors';
import { setIsVisibleCallButtonsView } from '@/features/chat/actions';
import { isVisibleCallButtonsViewSelector } from '@/features/chat/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { ifStillHere } from '@/routes/navigationRef';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors } = theme;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 32 * unit,
    flexDirection: 'row',
    backgroundColor: colors.white.hex,
    boxShadow: theme.boxShadow.general,
    elevation: 10,
    zIndex: 1,
  },
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 * unit },
  refused: { opacity: 0.3 },
  icon: { width: 12 * unit, height: 12 * unit, tintColor: colors.quorelPurple.hex },
  refusedIcon: { tintColor: colors.darkGray.hex },
  label: { fontWeight: theme.fontWeights.bold.numerical },
});

interface ButtonProps {
  targetUserId: number;
  callType: CallType;
  icon: ImageSourcePropType;
  label: string;
}

function Button({ targetUserId, callType, icon, label }: ButtonProps) {
  const dispatch = useAppDispatch();
  const partner = useAppSelector(profileSelector(targetUserId));
  const isAllowed = Boolean(callType === 'voice' ? partner?.voiceCallAllow : partner?.videoCallAllow);

  async function ask() {
    const goOn = ifStillHere(() => {
      if (!isAllowed) return showCallNotAllowedAlert(partner?.name ?? '');
      Keyboard.dismiss();
      dispatch(callConfirm(callType, targetUserId));
    });
    if (await checkCallsPermissions(callType)) goOn();
  }
  return (
    <Pressable
      accessibilityLabel={isAllowed ? label : `${label}, ${t('calls.NotTaken')}`}
      onPress={() => void ask()}
      style={[styles.button, !isAllowed && styles.refused]}
    >
      <Image source={icon} style={[styles.icon, !isAllowed && styles.refusedIcon]} />
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/** The ways to call the partner, below the room's header, until a call goes on. */
export function CallButtonsView({ targetUserId }: { targetUserId: number }) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(isVisibleCallButtonsViewSelector);
  const isCalling = useAppSelector(callsSelector) !== undefined;
  useEffect(() => {
    if (isCalling) dispatch(setIsVisibleCallButtonsView(false));
  }, [dispatch, isCalling]);
  const { key } = useRoute();
  // A page that sells coins lies over the whole stack: whoever comes back from there finds the question again.
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  useEffect(() => {
    if (!isInFront) return undefined;
    // The question may still wait for its prices. A call that was placed goes on.
    return () => void dispatch(callCancel());
  }, [isInFront, dispatch]);
  if (!isVisible) return null;
  return (
    <View style={styles.bar}>
      <Button targetUserId={targetUserId} callType="voice" icon={phone} label={t('calls.VoiceCall')} />
      <Button targetUserId={targetUserId} callType="video" icon={video} label={t('calls.VideoCall')} />
    </View>
  );
}
