import { useEffect, useEffectEvent } from 'react';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { requestViolations, saveRouteParams } from '@/features/violations/actions';
import {
  failedSelector,
  isRequestingViolationsSelector,
  violationsSelector,
} from '@/features/violations/selectors';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { navigateToMenu } from './menu';
import { Reasons, Reported, Rules } from './parts';
import {
  content,
  StyledBox,
  StyledCaption,
  StyledScene,
  StyledSubtitle,
  StyledText,
  StyledWarning,
} from './styles';

/** Begins a report: what it is for, about whom, and of what kind. */
export function Violations({ route: { params } }: ScreenProps<'Violations'>) {
  const { userId, name, profileImageUrl, gender, searchResultsReducerKey, isDeletedUser } = params;
  const dispatch = useAppDispatch();
  const violations = useAppSelector(violationsSelector);
  const isRequesting = useAppSelector(isRequestingViolationsSelector);
  const hasFailed = useAppSelector(failedSelector);
  const profile = useAppSelector(profileSelector(userId));

  const begin = useEffectEvent(() => {
    const { isOnline, city, age, isVip, isYellowcard } = profile ?? {};
    dispatch(requestViolations());
    dispatch(
      saveRouteParams({
        name,
        imageUrl: profileImageUrl ? { uri: profileImageUrl } : undefined,
        isOnline,
        city,
        age,
        isVip,
        isYellowcard,
        searchResultsReducerKey,
      }),
    );
  });
  // The screen may be gone back to for somebody else.
  useEffect(() => begin(), [userId]);

  return (
    <>
      <StyledScene testID="Wrapper" contentContainerStyle={content}>
        <StyledBox>
          <StyledCaption>{t('violations.CaptionTitle')}</StyledCaption>
          <StyledText>{t('violations.Description')}</StyledText>
          <StyledWarning>{t('violations.DescriptionList')}</StyledWarning>
        </StyledBox>
        <StyledSubtitle accessibilityRole="header">{t('violations.UserTitle')}</StyledSubtitle>
        <Reported
          userId={userId}
          name={name}
          profileImageUrl={profileImageUrl}
          gender={gender}
          age={profile?.age}
        />
        <StyledSubtitle accessibilityRole="header">{t('violations.ReasonsTitle')}</StyledSubtitle>
        {violations.length === 0 && hasFailed && (
          <MissingOptions isLoading={isRequesting} onRetry={() => dispatch(requestViolations())} />
        )}
        <Reasons
          violations={violations}
          onChoose={(violation) =>
            navigateToMenu(violation, { userId, name, profileImageUrl, isDeletedUser })
          }
        />
        <Rules />
      </StyledScene>
      <DarkIndicator loading={isRequesting && violations.length === 0} />
    </>
  );
}

export const ViolationsOptions = settingsFormOptions('violations.ReportTitle');
