import { useEffect, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import answerImage from '@assets/icons/calls/call_start_button.webp';
import rejectImage from '@assets/icons/calls/reject_incoming_calls_button.webp';

import { Gender } from '@/api/gender';
import { createStatelessAnimatableComponent } from '@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { answerRequest, baseInfoRequest, endOfCallRequest } from '@/features/calls/actions';
import { checkCallsPermissions } from '@/features/calls/checkCallsPermissions';
import { coinsPerInterval } from '@/features/calls/payments';
import type { IncomingCall } from '@/features/calls/records';
import {
  baseInfoSelector,
  isAnswerRequestingSelector,
  ringingCallSelector,
} from '@/features/calls/selectors';
import { showPurchaseCoinAlert } from '@/features/chat/alerts';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { announce } from '@/platform/announce/announce';
import { dispatch, getState } from '@/store/instance';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const AnimatedView = createStatelessAnimatableComponent(View);
const slideMs = 1000;

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 10 * unit,
    paddingBottom: 8 * unit,
    borderBottomLeftRadius: 10 * unit,
    borderBottomRightRadius: 10 * unit,
    backgroundColor: colors.incomingCallBackground.hex,
    boxShadow: theme.boxShadow.card,
    elevation: 12,
  },
  message: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  // It keeps its height until the price is known.
  price: {
    minHeight: 9 * unit,
    marginTop: 2 * unit,
    color: colors.white.hex,
    fontSize: fontSizes.smaller.pixels,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 * unit },
  button: { width: '48%' },
  label: {
    marginTop: 2 * unit,
    color: colors.white.hex,
    fontSize: fontSizes.smaller.pixels,
    textAlign: 'center',
  },
});

const messageOf = ({ callType, profile: { name } }: IncomingCall) =>
  t('calls.incomingCall.IncamingCallMessage', {
    name,
    callType: t(callType === 'voice' ? 'calls.VoiceCall' : 'calls.VideoCall'),
  });

const reject = ({ uniqueKey }: IncomingCall) => void dispatch(endOfCallRequest(uniqueKey));

async function answer(call: IncomingCall): Promise<void> {
  const { gender, coin = 0 } = myProfileSelector(getState()) ?? {};
  if (gender === Gender.Man && coin <= 0) {
    reject(call);
    return showPurchaseCoinAlert();
  }
  const isAllowed = await checkCallsPermissions(call.callType);
  // The caller may have given up while the phone asked its own questions.
  if (isAllowed && ringingCallSelector(getState())?.uniqueKey === call.uniqueKey) {
    dispatch(answerRequest(call.uniqueKey));
  }
  return undefined;
}

interface ButtonProps {
  source: ImageSourcePropType;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

const Button = ({ source, label, disabled, onPress }: ButtonProps) => (
  <Pressable accessibilityLabel={label} disabled={disabled} onPress={onPress} style={styles.button}>
    <FullWidthImage source={source} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/** What an answer costs a man. */
function Price({ callType }: Pick<IncomingCall, 'callType'>) {
  const callerInfo = useAppSelector(baseInfoSelector)?.callerInfo;
  return (
    <Text style={styles.price}>
      {callerInfo &&
        t('calls.incomingCall.IncamingCallSupplement', {
          coin: coinsPerInterval(callerInfo, callType),
          seconds: callerInfo.chargeIntervalTime,
        })}
    </Text>
  );
}

/** Somebody calls: it comes down over whatever screen is open, and goes up again when it is over. */
export function IncomingCallNotification() {
  useEffect(() => void dispatch(baseInfoRequest()), []);
  const ringing = useAppSelector(ringingCallSelector);
  const [shown, setShown] = useState(ringing);
  if (ringing && ringing !== shown) setShown(ringing);
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const isAnswering = useAppSelector(isAnswerRequestingSelector);
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    if (ringing) announce(messageOf(ringing));
  }, [ringing]);

  if (!shown) return null;
  const isBusy = isAnswering || !ringing;
  return (
    <AnimatedView
      accessibilityRole="alert"
      animation={ringing ? 'slideInDown' : 'slideOutUp'}
      duration={slideMs}
      useNativeDriver
      onAnimationEnd={() => !ringing && setShown(undefined)}
      style={[styles.banner, { paddingTop: top + 6 * unit }]}
    >
      <Text style={styles.message}>{messageOf(shown)}</Text>
      {isMan && <Price callType={shown.callType} />}
      <View style={styles.buttons}>
        <Button
          source={rejectImage}
          label={t('calls.incomingCall.Reject')}
          disabled={isBusy}
          onPress={() => reject(shown)}
        />
        <Button
          source={answerImage}
          label={t('calls.incomingCall.Answer')}
          disabled={isBusy}
          onPress={() => void answer(shown)}
        />
      </View>
    </AnimatedView>
  );
}
