import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { hangUp } from '@/features/calls/hangUp';
import { callObjectSelector } from '@/features/calls/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { CallTime } from './CallTime';

const white = theme.colors.white.hex;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5 * unit,
    paddingHorizontal: 10 * unit,
    paddingBottom: 4 * unit,
    backgroundColor: theme.colors.callsBackground.hex,
  },
  kind: { flexShrink: 1, color: white, fontWeight: theme.fontWeights.bold.numerical },
  time: { flex: 1, color: white, fontVariant: ['tabular-nums'] },
  end: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8 * unit,
    borderRadius: 22,
    backgroundColor: theme.colors.buttonRed.hex,
  },
  endText: { color: white, fontWeight: theme.fontWeights.bold.numerical },
});

/** The running call behind the passcode: it can be ended there, and nobody reads with whom it is. */
export function CallBar() {
  const call = useAppSelector(callObjectSelector);
  const { top } = useSafeAreaInsets();
  if (!call) return null;
  return (
    <View style={[styles.bar, { paddingTop: top + 4 * unit }]}>
      <Text numberOfLines={1} style={styles.kind}>
        {call.callType === 'video' ? t('calls.VideoCall') : t('calls.VoiceCall')}
      </Text>
      <CallTime style={styles.time} />
      <Pressable onPress={hangUp} style={styles.end}>
        <Text style={styles.endText}>{t('calls.EndOfCall')}</Text>
      </Pressable>
    </View>
  );
}
