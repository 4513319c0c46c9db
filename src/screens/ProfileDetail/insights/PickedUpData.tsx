import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import attention from '@assets/icons/profile-detail/attention_pink.webp';

import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { fetchPickedUpDataRequested } from '@/features/pickedUpData/actions';
import type { PickedUpDataRecord } from '@/features/pickedUpData/records';
import {
  pickedUpDataSelector,
  requestingSelector,
  skipAlertPickupSelector,
} from '@/features/pickedUpData/selectors';
import { convertSecondToResponseTimeText, localizedFormat } from '@/features/pickedUpData/texts';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { askToOpen } from './askToOpen';
import { Caution } from './Caution';
import { Closed } from './Closed';
import { LineChart } from './LoginChart';
import {
  StyledCard,
  StyledLabel,
  StyledNote,
  StyledNotes,
  StyledRow,
  StyledTitle,
  StyledValue,
} from './styles';
import { UserCharacteristics } from './UserCharacteristics';
import { ViolationCategory } from './Violations';

const text = (key: string, params?: Record<string, string | number>) =>
  t(`profileDetail.pickedUpData.${key}`, params);

const styles = StyleSheet.create({ bar: { flex: 1 } });

interface RowProps {
  label: string;
  /** Nothing as long as the service can't tell. */
  value: string | null;
  /** Of a hundred, drawn as a bar. */
  rate?: number | null;
}

const Row = ({ label, value, rate }: RowProps) => (
  <StyledRow accessible>
    <StyledLabel>{text(label)}</StyledLabel>
    {typeof rate === 'number' && (
      <ProgressBar
        progress={rate / 100}
        height={4 * unit}
        unfilledColor={theme.colors.paleWhite.hex}
        style={styles.bar}
      />
    )}
    <StyledValue>{value ?? text('Aggregating')}</StyledValue>
  </StyledRow>
);

const said = <Value,>(value: Value | null, words: (value: Value) => string) =>
  value === null ? null : words(value);
const ratio = (rate: number) => text('Ratio', { ratio: rate });

function Report({ report, isVip }: { report: PickedUpDataRecord; isVip: boolean }) {
  const { userType, likeReplyRate, messageReplyRate, userScouter } = report;
  return (
    <>
      {isVip && userType && <UserCharacteristics {...userType} />}
      <StyledCard>
        <StyledTitle>{text('ChartTitle')}</StyledTitle>
        <LineChart loginCountPerHour={report.loginCountPerHour} />
      </StyledCard>
      <StyledCard>
        <StyledTitle>{text('Data')}</StyledTitle>
        <Row label="PeriodFromRegistrationDate" value={report.periodFromRegistrationDate} />
        <Row label="CurrentSignInAt" value={said(report.currentSignInAt, localizedFormat)} />
        <Row label="LikeReturnRatio" value={said(likeReplyRate, ratio)} rate={likeReplyRate} />
        <Row label="MessageReturnRatio" value={said(messageReplyRate, ratio)} rate={messageReplyRate} />
        <Row label="ActiveMsgDayOfTheWeek" value={report.activeMsgDayOfTheWeek} />
        <Row
          label="FirstMsgResAvgSec"
          value={said(report.firstMsgResAvgSec, convertSecondToResponseTimeText)}
        />
        <Row label="MeetUpPostCount" value={text('Times', { count: report.meetUpPostCount })} />
        <Row label="ScreenshotsCount" value={text('Times', { count: report.screenshotCount })} />
      </StyledCard>
      <StyledCard>
        <StyledTitle>{text('ViolationCheck')}</StyledTitle>
        {report.violationInfoList.map(({ name, violationInfoDetail }) => (
          <ViolationCategory
            key={name}
            name={name}
            findings={violationInfoDetail.map((detail) => text('ViolationInfoDetail', detail))}
            none={text('NoViolation')}
          />
        ))}
      </StyledCard>
      <StyledNotes>
        {!isVip && userScouter && (
          <StyledNote>{text('ViewUntil', { date: localizedFormat(userScouter) })}</StyledNote>
        )}
        <Caution icon={attention} color={theme.colors.paleRed.hex}>
          {text('Warning')}
        </Caution>
      </StyledNotes>
    </>
  );
}

interface PickedUpDataProps {
  userId: number;
  /** The viewer would rather not pay. */
  onLeave: () => void;
}

/** What the service has noticed about a woman, for the man who looks at her. It may cost points. */
export function PickedUpData({ userId, onLeave }: PickedUpDataProps) {
  const dispatch = useAppDispatch();
  const report = useAppSelector(pickedUpDataSelector(userId));
  const isRequesting = useAppSelector(requestingSelector(userId));
  const isOpened = useAppSelector(skipAlertPickupSelector(userId));
  // Only her profile says whether it costs anything.
  const isFree = useAppSelector(profileSelector(userId))?.pickedUpdataForFree;
  const isPriceKnown = isFree !== undefined;
  const isFocused = useIsFocused();
  const isVip = useAppSelector(myProfileSelector)?.isVip ?? false;

  const open = () => {
    const fetch = () => dispatch(fetchPickedUpDataRequested(userId));
    if (isFree || isOpened) fetch();
    else askToOpen({ onOpen: fetch, onLeave });
  };
  const arrive = useEffectEvent(() => isFocused && !report && !isRequesting && open());
  useEffect(() => {
    if (isPriceKnown) arrive();
  }, [isPriceKnown]);

  return (
    <View testID={TestId.PickedUpDataWrapper}>
      {report ? (
        <Report report={report} isVip={isVip} />
      ) : (
        <Closed text={text('alert.ConfirmText')} isOpening={isRequesting || !isPriceKnown} onPress={open} />
      )}
    </View>
  );
}
