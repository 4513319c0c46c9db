import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import end from '@assets/icons/calls/end_of_call_button.webp';
import switchCamera from '@assets/icons/calls/switch_camera_button.webp';

import { DraggableView } from '@/components/DraggableView/DraggableView';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { useRtcEngine } from '@/features/calls/course';
import { hangUp } from '@/features/calls/hangUp';
import type { Calls } from '@/features/calls/records';
import { t } from '@/localization/translate';
import type { RealTimeEngine } from '@/platform/realTimeEngine/contract';
import { LocalVideo, RemoteVideo } from '@/platform/realTimeEngine/realTimeEngine';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import { CallButton } from './CallButton';
import { CallTime } from './CallTime';
import { useOtherParty } from './useOtherParty';

const { width, height } = Layout.screen;
const portraitSide = 0.4 * width;
const preview = { width: width / 4, height: width / 3 };
const nameHeight = 13 * unit;
const margin = 10 * unit;
const bounds = {
  initPosition: { x: margin, y: margin },
  minX: margin,
  maxX: width - preview.width - margin,
  minY: margin,
  maxY: height - preview.height - margin - nameHeight,
};

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: theme.colors.black.hex },
  root: { flex: 1 },
  connecting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.black.hex,
  },
  connectingText: { marginTop: 8 * unit, color: theme.colors.white.hex },
  preview: { width: preview.width, height: preview.height + nameHeight, alignItems: 'center' },
  ownPicture: {
    ...preview,
    overflow: 'hidden',
    borderRadius: 4 * unit,
    backgroundColor: theme.colors.black.hex,
  },
  name: {
    maxWidth: preview.width,
    marginTop: 2 * unit,
    paddingHorizontal: 3 * unit,
    borderRadius: 5 * unit,
    overflow: 'hidden',
    color: theme.colors.white.hex,
    backgroundColor: theme.colors.darkBlur.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    lineHeight: 10 * unit,
  },
  header: {
    position: 'absolute',
    top: margin,
    right: margin,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5 * unit,
  },
  // It has its place before there is a time to tell.
  time: {
    minWidth: 30 * unit,
    paddingHorizontal: 6 * unit,
    borderRadius: 12 * unit,
    overflow: 'hidden',
    color: theme.colors.blackPrimary.hex,
    backgroundColor: theme.colors.white.hex,
    fontSize: theme.fontSizes.small.pixels,
    fontVariant: ['tabular-nums'],
    lineHeight: 16 * unit,
    textAlign: 'center',
  },
  footer: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});

/** In the middle until the other one's first frame. */
function Connecting({ call }: { call: Calls }) {
  const { userId, gender, age, imageUrl } = useOtherParty(call);
  return (
    <View pointerEvents="none" style={styles.connecting}>
      <Portrait side={portraitSide} imageUrl={{ uri: imageUrl }} gender={gender} age={age} userId={userId} />
      <Text style={styles.connectingText}>{t('calls.Connecting')}</Text>
    </View>
  );
}

/** Both members see each other. The own picture can be dragged out of the way. */
export function VideoCall({ call }: { call: Calls }) {
  const { callObject, callConnection } = call;
  const engine = useRtcEngine();
  const [seen, setSeen] = useState<RealTimeEngine>();
  const { top, bottom } = useSafeAreaInsets();
  const { userId, targetUserId, oppositeUserName } = callObject;
  return (
    <View style={[styles.view, { paddingTop: top + 2 * unit }]}>
      <View style={styles.root}>
        {engine && (
          <RemoteVideo
            engine={engine}
            userId={callConnection.role === 'publisher' ? targetUserId : userId}
            onFirstFrame={() => setSeen(engine)}
            style={StyleSheet.absoluteFill}
          />
        )}
        {(!engine || seen !== engine) && <Connecting call={call} />}
        <DraggableView {...bounds} style={styles.preview}>
          <View style={styles.ownPicture}>
            {engine && <LocalVideo engine={engine} style={StyleSheet.absoluteFill} />}
          </View>
          <Text numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
            {oppositeUserName}
          </Text>
        </DraggableView>
        <View style={styles.header}>
          <CallButton
            source={switchCamera}
            size={24 * unit}
            label={t('calls.SwitchCamera')}
            isLabelHidden
            onPress={() => void engine?.switchCamera().catch(() => undefined)}
          />
          <CallTime style={styles.time} />
        </View>
        <View pointerEvents="box-none" style={[styles.footer, { bottom: bottom + margin }]}>
          <CallButton
            source={end}
            size={38 * unit}
            label={t('calls.EndOfCall')}
            isLabelHidden
            onPress={hangUp}
          />
        </View>
      </View>
    </View>
  );
}
