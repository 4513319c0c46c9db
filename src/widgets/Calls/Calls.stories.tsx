import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { baseInfoSucceeded, callConfirm, callSucceeded, incomingCallSet } from '@/features/calls/actions';
import type { CallObject, Calls as Call, IncomingCall } from '@/features/calls/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { fetchProfileSucceeded } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { t } from '@/localization/translate';
import { Layout } from '@/theme/layout';
import { useAppDispatch } from '@/store/hooks';

import { BelowCallBar } from './CallBar';
import { Calls } from './Calls';
import { IncomingCallNotification } from './IncomingCallNotification';
import { StartOfCallModal } from './StartOfCallModal';
import { VideoCall } from './VideoCall';

const call = (callObject: Partial<CallObject>, role: 'publisher' | 'subscriber' = 'publisher'): Call => ({
  callObject: {
    id: 1,
    callType: 'voice',
    userId: 1,
    targetUserId: 2,
    uniqueKey: 'call',
    startAt: '',
    endAt: '',
    oppositeUserName: '葵 Aoi',
    oppositeUserProfileImage: memberPicture(101).uri,
    ...callObject,
  },
  callConnection: { id: 1, role, appId: '', token: '' },
});

const incoming: IncomingCall = {
  room: '',
  callType: 'video',
  uniqueKey: 'call',
  enabled: true,
  profile: {
    userId: 2,
    name: '葵 Aoi',
    gender: 'female',
    age: 27,
    profAddress: null,
    height: null,
    profJob: null,
    online: true,
    profileImage: null,
  },
};

const styles = StyleSheet.create({
  screen: { ...Layout.screen, marginLeft: -12, overflow: 'hidden' },
  part: { height: 240, overflow: 'hidden' },
});

const screen = (view: ReactNode) => () => <View style={styles.screen}>{view}</View>;

const prices = {
  agora: { appId: '' },
  callerInfo: { preparationTime: 10, chargeIntervalTime: 60, voiceCallCoin: 100, videoCallCoin: 200 },
};

function Incoming() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(fetchMyProfileSuccess({ gender: Gender.Man, coin: 1250 } as MyProfile));
    dispatch(baseInfoSucceeded(prices));
  }, [dispatch]);
  return (
    <View style={styles.part}>
      <TextButton text={t('common.SeeMore')} onPress={() => dispatch(incomingCallSet(incoming))} />
      <IncomingCallNotification />
    </View>
  );
}

function Question() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(fetchProfileSucceeded({ userId: 2, name: '葵 Aoi' } as Profile));
  }, [dispatch]);
  return (
    <View style={styles.screen}>
      <TextButton text={t('common.SeeMore')} onPress={() => dispatch(callConfirm('voice', 2))} />
      <StartOfCallModal />
    </View>
  );
}

function BehindTheLock() {
  const dispatch = useAppDispatch();
  return (
    <View style={styles.part}>
      <BelowCallBar isOverOthers={false}>
        <TextButton text={t('common.SeeMore')} onPress={() => dispatch(callSucceeded(call({})))} />
      </BelowCallBar>
    </View>
  );
}

export const stories: Stories = {
  'an incoming call': Incoming,
  'the question before a call': Question,
  'calling somebody': screen(<Calls call={call({})} isStarted={false} />),
  'a voice call, without a picture': screen(
    <Calls call={call({ oppositeUserProfileImage: '' })} isStarted />,
  ),
  'a video call that is being answered': screen(
    <Calls call={call({ callType: 'video' }, 'subscriber')} isStarted={false} />,
  ),
  'a video call': screen(<VideoCall call={call({ callType: 'video' })} />),
  'behind the passcode': BehindTheLock,
};
