import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import attention from '@assets/icons/profile-detail/attention_pink.webp';
import question from '@assets/images/feedback/help.webp';

import { Gender } from '@/api/gender';
import { GradientText } from '@/components/GradientText/GradientText';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { skipAlertPickupSelector } from '@/features/pickedUpData/selectors';
import { openFeedbackStatisticRequested } from '@/features/profileDetail/actions';
import type { FeedbackStatistic as Statistic } from '@/features/profileDetail/records';
import { SafetyCheckTerm } from '@/features/profileDetail/safetyCheckTerm';
import {
  feedbackStatisticExpireDateSelector,
  feedbackStatisticsRequestingSelector,
  profileFeedbackStatisticSelector,
  profileSelector,
} from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { askToOpen } from './askToOpen';
import { Caution } from './Caution';
import { Closed } from './Closed';
import { FeedbackStatisticModal } from './FeedbackStatisticModal';
import { GoldPlan } from './GoldPlan';
import { scaleOf } from './scale';
import { StyledCard, StyledLine, StyledNote, StyledNotes, StyledTitle } from './styles';

const { colors, fontSizes, fontWeights } = theme;
const thumb = 11 * unit;

const styles = StyleSheet.create({
  help: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 11 * unit, height: 11 * unit },
  scale: { paddingVertical: 6 * unit },
  title: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  track: {
    justifyContent: 'center',
    height: thumb,
    marginTop: 4 * unit,
    marginHorizontal: thumb / 2,
  },
  line: { height: 2 * unit, borderRadius: unit, backgroundColor: colors.paleWhite.hex },
  thumb: {
    position: 'absolute',
    width: thumb,
    height: thumb,
    marginLeft: -thumb / 2,
    borderRadius: thumb / 2,
    borderWidth: 2,
    borderColor: colors.white.hex,
    backgroundColor: colors.quorelPink.hex,
    boxShadow: theme.boxShadow.general,
    elevation: 3,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 4 * unit, marginTop: 2 * unit },
  end: { flexShrink: 1, color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  fitting: { fontWeight: fontWeights.bold.numerical },
});

const gradient = [colors.quorelPurple.hex, colors.quorelPink.hex] as const;

/** One end of a scale; the answer that fits best shines. */
const End = ({ text, fits }: { text: string; fits: boolean }) =>
  fits ? (
    <GradientText colors={gradient} style={[styles.end, styles.fitting]}>
      {text}
    </GradientText>
  ) : (
    <Text style={styles.end}>{text}</Text>
  );

/** One question about dates with the member, and where the answers lie between its two ends. */
function Scale({ statistic }: { statistic: Statistic }) {
  const scale = scaleOf(statistic);
  if (!scale) return null;
  const { low, high, place, fits } = scale;
  const name = [statistic.title, fits.low && low, fits.high && high].filter(Boolean).join(', ');
  return (
    <View accessible accessibilityLabel={name} style={styles.scale}>
      <Text style={styles.title}>{statistic.title}</Text>
      <View style={styles.track}>
        <View style={styles.line} />
        <View style={[styles.thumb, { left: `${place * 100}%` }]} />
      </View>
      <View style={styles.ends}>
        <End text={low} fits={fits.low} />
        <End text={high} fits={fits.high} />
      </View>
    </View>
  );
}

interface FeedbackStatisticProps {
  userId: number;
  /** The viewer would rather not pay. */
  onLeave: () => void;
}

/** How dates with a member went. Men see it with the gold plan, and both ask before it costs points. */
export function FeedbackStatistic({ userId, onLeave }: FeedbackStatisticProps) {
  const dispatch = useAppDispatch();
  const me = useAppSelector(myProfileSelector);
  const statistics = useAppSelector(profileFeedbackStatisticSelector(userId));
  const expireDate = useAppSelector(feedbackStatisticExpireDateSelector(userId));
  const isRequesting = useAppSelector(feedbackStatisticsRequestingSelector(userId));
  const isOpened = useAppSelector(skipAlertPickupSelector(userId));
  const record = useAppSelector(profileSelector(userId));
  const [isExplained, setExplained] = useState(false);

  const isWoman = me?.gender === Gender.Woman;
  const maySee = isWoman || me?.goldChargingMember || me?.isVip;
  const open = () => {
    if (!maySee) return;
    const { SafetyCheckQuorelPlus, SafetyCheckOneMonth } = SafetyCheckTerm;
    const term = me?.quorelPlusMember ? SafetyCheckQuorelPlus : SafetyCheckOneMonth;
    const fetch = () => dispatch(openFeedbackStatisticRequested(userId, term));
    const holdsTerm = isWoman && (me.quorelPlusMember || record?.safetyCheckReason);
    if (record?.pickedUpdataForFree || isOpened || holdsTerm) fetch();
    else askToOpen({ onOpen: fetch, onLeave });
  };
  const arrive = useEffectEvent(() => !isRequesting && open());
  useEffect(() => void arrive(), []);

  if (!maySee) return <GoldPlan />;
  if (!statistics) {
    return (
      <Closed
        text={t('profileDetail.pickedUpData.alert.ConfirmText')}
        isOpening={isRequesting}
        onPress={open}
      />
    );
  }
  return (
    <>
      <StyledCard>
        <StyledLine>
          <StyledTitle>{t('feedbackCheck.Title')}</StyledTitle>
          <Pressable
            accessibilityLabel={t('feedbackCheck.modal.Title2')}
            style={styles.help}
            onPress={() => setExplained(true)}
          >
            <Image source={question} resizeMode="contain" style={styles.icon} />
          </Pressable>
        </StyledLine>
        {statistics.map((statistic) => (
          <Scale key={statistic.title} statistic={statistic} />
        ))}
      </StyledCard>
      <StyledNotes>
        {isWoman && expireDate ? (
          <StyledNote>{`${t('violationCheck.ExpireDate')} : ${expireDate}`}</StyledNote>
        ) : null}
        <Caution icon={attention} color={theme.colors.quorelPink.hex}>
          {t('feedbackCheck.Caption')}
        </Caution>
      </StyledNotes>
      <FeedbackStatisticModal visible={isExplained} onDismiss={() => setExplained(false)} />
    </>
  );
}
