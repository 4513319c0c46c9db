import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import chat from '@assets/icons/bottom_tab/message.webp';
import phone from '@assets/icons/chat/calls_phone_icon.webp';
import video from '@assets/icons/chat/calls_video_icon.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { callCancel, callRequest } from '@/features/calls/actions';
import { showCallNotAllowedAlert } from '@/features/calls/alerts';
import { checkCallsPermissions } from '@/features/calls/checkCallsPermissions';
import type { CallType } from '@/features/calls/records';
import {
  baseInfoSelector,
  hasCoinsForSelector,
  isCallConfirmVisibleForListSelector,
  targetUserMatchSelector,
} from '@/features/calls/selectors';
import { showPurchaseCoinAlert } from '@/features/chat/alerts';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import type { Matches } from '@/features/messages/records';
import { t } from '@/localization/translate';
import { dispatch, getState } from '@/store/instance';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { openListedMember } from '@/widgets/CommonUserListCell/openListedMember';
import { openChat } from '@/widgets/MessageListCell/openChat';

import { CoinPanel } from './CoinPanel';
import { ConfirmCard } from './ConfirmCard';

const white = theme.colors.white.hex;

const styles = StyleSheet.create({
  picture: { marginBottom: 4 * unit },
  subtitle: { marginTop: 2 * unit, color: white, fontSize: theme.fontSizes.small.pixels },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 5 * unit },
  button: {
    width: '33.3%',
    minHeight: 25 * unit,
    alignItems: 'center',
    gap: 2 * unit,
    paddingHorizontal: 4 * unit,
  },
  refused: { opacity: 0.3 },
  icon: { width: 13 * unit, height: 13 * unit, tintColor: white },
  label: {
    color: white,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

const takes = ({ voice_call_allow: voice, video_call_allow: video }: Matches, callType: CallType) =>
  callType === 'voice' ? voice : video;

async function placeCall(match: Matches, callType: CallType): Promise<void> {
  if (!(await checkCallsPermissions(callType))) return;
  // The question may have been closed while the phone asked its own.
  if (!isCallConfirmVisibleForListSelector(getState())) return;
  if (!hasCoinsForSelector(callType)(getState())) {
    dispatch(callCancel());
    void showPurchaseCoinAlert();
  } else if (takes(match, callType)) dispatch(callRequest(callType, match.profile.user_id));
  else showCallNotAllowedAlert(match.profile.name);
}

function chatInstead(match: Matches): void {
  dispatch(callCancel());
  openChat(match);
}

const onPressProfileImage = ({ profile }: Matches) =>
  openListedMember(
    {
      userId: profile.user_id,
      name: profile.name,
      age: profile.age,
      gender: profile.sex_enum,
      profileImageUrl: profile.profile_image,
    },
    {},
  );

interface ChoiceProps {
  icon: ImageSourcePropType;
  label: string;
  /** The other one doesn't take such calls. A press says so. */
  isRefused?: boolean;
  onPress: () => void;
}

const Choice = ({ icon, label, isRefused, onPress }: ChoiceProps) => (
  <Pressable
    accessibilityLabel={isRefused ? `${label}, ${t('calls.NotTaken')}` : label}
    onPress={onPress}
    style={[styles.button, isRefused && styles.refused]}
  >
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/** The question before a call from the Talk tab: how to reach the member who was chosen there. */
export function StartOfCallModalForList() {
  const isAsked = useAppSelector(isCallConfirmVisibleForListSelector);
  const match = useAppSelector(targetUserMatchSelector);
  const hasPrices = useAppSelector(baseInfoSelector) !== undefined;
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  if (!match) return null;
  const { name, age, sex_enum: gender, user_id: userId, profile_image: uri } = match.profile;
  return (
    <ConfirmCard
      isVisible={isAsked && hasPrices}
      title={t(`calls.callConfirm.${isMan ? 'CallMaleTitle' : 'CallFemaleTitle'}`, { name })}
      picture={
        <Pressable
          accessibilityLabel={name}
          onPress={() => onPressProfileImage(match)}
          style={styles.picture}
        >
          <Portrait side={50 * unit} imageUrl={{ uri }} gender={gender} age={age} userId={userId} />
        </Pressable>
      }
    >
      {isMan ? <CoinPanel /> : <Text style={styles.subtitle}>{t('calls.callConfirm.SubTitle')}</Text>}
      <View style={styles.buttons}>
        <Choice icon={chat} label={t('calls.ToChat')} onPress={() => chatInstead(match)} />
        <Choice
          icon={phone}
          label={t('calls.VoiceCall')}
          isRefused={!takes(match, 'voice')}
          onPress={() => void placeCall(match, 'voice')}
        />
        <Choice
          icon={video}
          label={t('calls.VideoCall')}
          isRefused={!takes(match, 'video')}
          onPress={() => void placeCall(match, 'video')}
        />
      </View>
    </ConfirmCard>
  );
}
