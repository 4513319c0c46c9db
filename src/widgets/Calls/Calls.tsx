import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import end from '@assets/icons/calls/end_of_call_button.webp';
import frame from '@assets/icons/calls/calls_profile_image_bg.webp';
import speakerOff from '@assets/icons/calls/speaker_off.webp';
import speakerOn from '@assets/icons/calls/speaker_on.webp';

import { Image } from '@/components/Image/Image';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { toggleSpeaker, useIsSpeakerOn } from '@/features/calls/course';
import { hangUp } from '@/features/calls/hangUp';
import type { Calls as Call } from '@/features/calls/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { CallButton } from './CallButton';
import { CallTime } from './CallTime';
import { useOtherParty } from './useOtherParty';

/** A phone that was turned: the buttons stand side by side there. */
const lowWindow = 500;
const frameShare = 1.45;

/** Of the round frame: the button that ends the call is always within the window. */
const frameSideIn = ({ width, height }: { width: number; height: number }) =>
  Math.min(frameShare * 0.4 * width, height < lowWindow ? 0.36 * height : 0.85 * height - 160 * unit);

const styles = StyleSheet.create({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10 * unit,
    backgroundColor: theme.colors.callsBackground.hex,
  },
  title: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.large.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
  frame: { alignItems: 'center', justifyContent: 'center' },
  frameImage: { position: 'absolute', width: '100%', height: '100%' },
  name: {
    marginTop: 5 * unit,
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.larger.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
  // It keeps its height while it is empty.
  time: {
    height: 15 * unit,
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.medium.pixels,
    fontVariant: ['tabular-nums'],
    lineHeight: 15 * unit,
    textAlign: 'center',
  },
  buttons: { alignItems: 'center' },
  sideBySide: { flexDirection: 'row', alignItems: 'flex-end' },
});

function SpeakerButton() {
  const isOn = useIsSpeakerOn();
  return (
    <CallButton
      source={isOn ? speakerOn : speakerOff}
      size={25 * unit}
      label={t('calls.Speaker')}
      isOn={isOn}
      onPress={() => void toggleSpeaker()}
    />
  );
}

interface CallsProps {
  call: Call;
  /** The other one is there. */
  isStarted: boolean;
}

const titleOf = ({ call: { callObject, callConnection }, isStarted }: CallsProps) => {
  const isCalling = callConnection.role === 'publisher' && !isStarted;
  if (callObject.callType === 'video') return isCalling ? t('calls.VideoCalling') : t('calls.VideoCall');
  return isCalling ? t('calls.VoiceCalling') : t('calls.VoiceCall');
};

/** A voice call, and a video call until both can be seen. There is always a button to end it. */
export function Calls(props: CallsProps) {
  const { call } = props;
  const { userId, name, gender, age, imageUrl } = useOtherParty(call);
  const isVideo = call.callObject.callType === 'video';
  const isAnswering = call.callConnection.role === 'subscriber';
  const { top, bottom } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const isLow = window.height < lowWindow;
  const side = frameSideIn(window);
  /** None to waste in a low window. */
  const space = isLow ? 0 : window.height / 15;
  return (
    <View style={[styles.view, { paddingTop: top, paddingBottom: bottom }]}>
      <Text accessibilityRole="header" style={styles.title}>
        {titleOf(props)}
      </Text>
      <View style={[styles.frame, { width: side, height: side, marginTop: space }]}>
        <Image source={frame} style={styles.frameImage} />
        <Portrait
          side={side / frameShare}
          imageUrl={{ uri: imageUrl }}
          gender={gender}
          age={age}
          userId={userId}
        />
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <CallTime style={styles.time} otherwise={isAnswering ? t('calls.Connecting') : ''} />
      <View
        style={[
          styles.buttons,
          isLow && styles.sideBySide,
          { gap: isLow ? 20 * unit : 0.6 * space, marginTop: isVideo ? 1.3 * space : 4 * unit },
        ]}
      >
        {!isVideo && <SpeakerButton />}
        <CallButton source={end} size={38 * unit} label={t('calls.EndOfCall')} onPress={hangUp} />
      </View>
    </View>
  );
}
