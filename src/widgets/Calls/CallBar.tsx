import { useMemo, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Pressable/Pressable';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { Text } from '@/components/Text/Text';
import { hangUp } from '@/features/calls/hangUp';
import { callObjectSelector } from '@/features/calls/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { CallTime } from './CallTime';

const white = theme.colors.white.hex;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5 * unit,
    paddingHorizontal: 10 * unit,
    paddingBottom: 4 * unit,
    backgroundColor: theme.colors.callsBackground.hex,
  },
  kind: { flexShrink: 1, color: white, fontWeight: theme.fontWeights.bold.numerical },
  // With large letters, the kind of call is cut first.
  time: { flexShrink: 0, marginRight: 'auto', color: white, fontVariant: ['tabular-nums'] },
  end: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8 * unit,
    borderRadius: 22,
    backgroundColor: theme.colors.buttonRed.hex,
  },
  endText: { color: white, fontWeight: theme.fontWeights.bold.numerical },
});

interface BelowCallBarProps {
  /** Such a screen is a sheet on iPhones. */
  isOverOthers: boolean;
  children: ReactNode;
}

/**
 * For a screen that covers a running call: it can be ended there, and nobody reads with whom it is. The screen makes room,
 * so that its own header can be pressed, too.
 */
export function BelowCallBar({ isOverOthers, children }: BelowCallBarProps) {
  const callType = useAppSelector(callObjectSelector)?.callType;
  const insets = useSafeAreaInsets();
  // An iPhone's sheet begins below the notch.
  const top = Platform.OS === 'ios' && isOverOthers ? 0 : insets.top;
  const within = useMemo(() => ({ ...insets, top: callType ? 0 : top }), [insets, callType, top]);
  return (
    <>
      {callType && (
        <View style={[styles.bar, { paddingTop: top + 4 * unit }]}>
          <Text numberOfLines={1} style={styles.kind}>
            {callType === 'video' ? t('calls.VideoCall') : t('calls.VoiceCall')}
          </Text>
          <CallTime style={styles.time} />
          <Pressable onPress={hangUp} style={styles.end}>
            <Text style={styles.endText}>{t('calls.EndOfCall')}</Text>
          </Pressable>
          <PressGuard />
        </View>
      )}
      <SafeAreaInsetsContext value={within}>
        <View style={styles.fill}>{children}</View>
      </SafeAreaInsetsContext>
    </>
  );
}
