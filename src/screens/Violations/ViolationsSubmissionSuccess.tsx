/*
 * Confirms to the member that a report was sent. The route parameters supply the reported member's
 * id, name and picture, while gender, age and the message text are read from the store; each of
 * those may be missing, and the screen still draws. The header has nothing on its left, so its
 * close button on the right is the way out, and the route's isDeletedUser decides how far that
 * button goes.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { HeaderTextButton } from '@/components/TextButton/HeaderTextButton';
import { KarteEvent } from '@/features/karte/events';
import { Karte } from '@/features/karte/karte';
import { profileSelector } from '@/features/profileDetail/selectors';
import { successMessageSelector } from '@/features/violationSubmission/selectors';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { useAppSelector } from '@/store/hooks';

import { Reported } from './parts';
import { content, StyledScene, StyledSubtitle, StyledText } from './styles';

/** The report has arrived. */
export function ViolationsSubmissionSuccess({
  route: { params },
}: ScreenProps<'ViolationsSubmissionSuccess'>) {
  const { userId, name, profileImageUrl } = params;
  const profile = useAppSelector(profileSelector(userId));
  const description = useAppSelector(successMessageSelector)?.description;
  // The empty dependency list sends the event once per mount. Without it, every render that
  // follows a change in the store would count as another report.
  useEffect(() => Karte.track(KarteEvent.sendViolation), []);
  return (
    <StyledScene contentContainerStyle={content}>
      <StyledSubtitle accessibilityRole="header">{t('violations.SuccessTitle')}</StyledSubtitle>
      <Reported
        userId={userId}
        name={name}
        profileImageUrl={profileImageUrl}
        gender={profile?.gender}
        age={profile?.age}
      />
      {Boolean(description) && <StyledText>{description}</StyledText>}
    </StyledScene>
  );
}

/** Back to the profile, if there still is one. */
function Close({ isDeletedUser = false }: { isDeletedUser?: boolean }) {
  const navigation = useNavigation();
  return (
    <HeaderTextButton
      text={t('common.Close')}
      onPress={() => (isDeletedUser ? navigation.dispatch(StackActions.popToTop()) : navigation.goBack())}
    />
  );
}

export const ViolationsSubmissionSuccessOptions = ({
  route: { params },
}: ScreenProps<'ViolationsSubmissionSuccess'>) => ({
  title: t('violations.ReportTitle'),
  headerBackVisible: false,
  headerLeft: () => null,
  // With isDeletedUser set, popToTop drops every screen above the first of the stack, the deleted
  // member's profile among them. Otherwise goBack removes this screen alone.
  headerRight: () => <Close isDeletedUser={params.isDeletedUser} />,
});
