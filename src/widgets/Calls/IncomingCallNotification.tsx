import { useEffect, useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import answerImage from '@assets/icons/calls/call_start_button.webp';
import rejectImage from '@assets/icons/calls/reject_incoming_calls_button.webp';

import { Gender } from '@/api/gender';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TopBanner } from '@/components/TopBanner/TopBanner';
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

const styles = StyleSheet.create({
  banner: { backgroundColor: colors.incomingCallBackground.hex },
  message: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  price: {
    marginTop: 2 * unit,
    color: colors.white.hex,
    fontSize: fontSizes.smaller.pixels,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 6 * unit },
  button: { width: '48%' },
  busy: { opacity: 0.5 },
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
    <View style={disabled && styles.busy}>
      <FullWidthImage source={source} />
    </View>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

const askForPrices = () => void dispatch(baseInfoRequest());

/** So long the newest prices are waited for; then those of earlier count, if there are any. */
const patienceMs = 5000;

/**
 * What calls cost at this moment. It is asked for until an answer comes: the prices may have changed since the last call,
 * and nobody pays one unseen.
 */
function useNewestPrices(isWanted: boolean) {
  const prices = useAppSelector(baseInfoSelector)?.callerInfo;
  const [earlier] = useState(prices);
  const [isLate, setLate] = useState(false);
  const isAsking = isWanted && prices === earlier;
  useEffect(() => {
    if (!isAsking) return undefined;
    askForPrices();
    const timer = setInterval(() => {
      setLate(true);
      askForPrices();
    }, patienceMs);
    return () => clearInterval(timer);
  }, [isAsking]);
  return isAsking && !isLate ? undefined : prices;
}

/** What is told of one call, and the two answers. */
function Ringing({ call, isOver }: { call: IncomingCall; isOver: boolean }) {
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const isAnswering = useAppSelector(isAnswerRequestingSelector);
  const prices = useNewestPrices(isMan && !isOver);
  const isBusy = isAnswering || isOver;
  return (
    <>
      <Text style={styles.message}>{messageOf(call)}</Text>
      {isMan && (
        <Text style={styles.price}>
          {prices
            ? t('calls.incomingCall.IncamingCallSupplement', {
                coin: coinsPerInterval(prices, call.callType),
                seconds: prices.chargeIntervalTime,
              })
            : t('calls.incomingCall.AskingForPrice')}
        </Text>
      )}
      <View style={styles.buttons}>
        <Button
          source={rejectImage}
          label={t('calls.incomingCall.Reject')}
          disabled={isBusy}
          onPress={() => reject(call)}
        />
        <Button
          source={answerImage}
          label={isAnswering ? t('calls.Connecting') : t('calls.incomingCall.Answer')}
          disabled={isBusy || (isMan && !prices)}
          onPress={() => void answer(call)}
        />
      </View>
    </>
  );
}

interface IncomingCallNotificationProps {
  /** Covered, it waits until it can be seen. */
  isInFront?: boolean;
}

/** Somebody calls: it comes down over whatever screen is open, and goes up again when it is over. */
export function IncomingCallNotification({ isInFront = true }: IncomingCallNotificationProps) {
  // The question before a call needs them, too.
  useEffect(askForPrices, []);
  const ringingCall = useAppSelector(ringingCallSelector);
  const ringing = isInFront ? ringingCall : undefined;
  useEffect(() => {
    if (ringing) announce(messageOf(ringing));
  }, [ringing]);
  return (
    <TopBanner news={ringing} style={styles.banner}>
      {(call) => <Ringing key={call.uniqueKey} call={call} isOver={!ringing} />}
    </TopBanner>
  );
}
