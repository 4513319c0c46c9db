/*
 * Draws the screen on which a member passes on an invite code, and keeps the flag behind the
 * "copied" toast. On mount it dispatches the invite request whose results `Invitation` reads from
 * the store, so the two share data without props. The profile's gender and age go through
 * `guidesFor`, which decides the pictures, the help page and whether the gift button appears.
 * `Invitation` reports a copy through `onCopied`, which raises the toast, and the toast's
 * completion lowers it again. A press on the gift button is judged separately, against the store
 * at that moment.
 */
import { useCallback, useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import check from '@assets/icons/check/check.webp';

import { ReviewStatus } from '@/api/reviewStatus';
import { LinkText } from '@/components/LinkText/LinkText';
import { Toast } from '@/components/Toast/Toast';
import { fetchFriendInvitesRequested } from '@/features/friendInvites/actions';
import { mainImageStatusSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  friendIntoroductionReceiveGiftButtonSource,
  friendIntoroductionTitleSource,
} from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { settings } from '@/platform/settings/settings';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { ApplovinMaxBanner } from '@/widgets/ApplovinMaxBanner/ApplovinMaxBanner';
import { PositionType } from '@/widgets/ApplovinMaxBanner/positions';

import { guidesFor } from './guides';
import { GuideTabs } from './GuideTabs';
import { Invitation } from './Invitation';
import {
  StyledBanner,
  StyledGift,
  StyledGiftPicture,
  StyledHelp,
  StyledScreen,
  StyledScrollView,
  StyledTitle,
  StyledToastPlace,
} from './styles';

/** Gifts are for members whose age and main photo have been looked at. */
function receiveGift(): void {
  // Read with `getState()` at the press, not through hooks, since this function lives outside the
  // component. Both conditions must hold: with no profile loaded the optional chaining yields
  // undefined, which counts as not reviewed and leads to the alert.
  const isReviewed =
    Boolean(myProfileSelector(getState())?.ageConfirmedAt) &&
    mainImageStatusSelector(getState()) === ReviewStatus.Accepted;
  if (isReviewed) navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.GiftTicketsReceipt });
  else
    showAlert(
      t('friendIntroduction.receiveGiftAlert.Title'),
      t('friendIntroduction.receiveGiftAlert.Message'),
    );
}

/** The tab on which members introduce the client to their friends. */
export function FriendIntroduction() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  // True from a copy until the toast completes. A further copy in between sets the same value and
  // so changes nothing.
  const [isCopied, setCopied] = useState(false);
  // `void` drops what dispatch returns, because an effect may return nothing but a cleanup
  // function.
  useEffect(() => void dispatch(fetchFriendInvitesRequested()), [dispatch]);
  const onCopied = useCallback(() => setCopied(true), []);
  // Must stay below the hooks, which React needs to run in the same order at each render. The
  // invite request therefore goes out even while the profile is still missing.
  if (!profile) return null;

  // A woman of 29 gets the "women-under-30" page and the gift button; at 30 she gets "women" and
  // no button. A man gets "men" and no button at whatever age.
  const { pictures, help, getsGifts } = guidesFor(profile.gender, profile.age);
  return (
    <StyledScreen as={SafeAreaView} edges={['top']}>
      <StyledScrollView>
        <StyledTitle source={friendIntoroductionTitleSource} accessibilityLabel={t('main.tab.ReferFriend')} />
        <GuideTabs pictures={pictures} />
        {settings.INVITATION_HELP_URL !== '' && (
          <StyledHelp>
            <LinkText
              style={{ color: theme.colors.quorelPurple.hex }}
              onPress={() =>
                navigateTo(RouteName.WebPage, { url: `${settings.INVITATION_HELP_URL}/${help}` })
              }
            >
              {t('friendIntroduction.LinkToQuestion')}
            </LinkText>
          </StyledHelp>
        )}
        <Invitation onCopied={onCopied} />
        {getsGifts && (
          <StyledGift accessibilityLabel={t('friendIntroduction.ReceiveGift')} onPress={receiveGift}>
            <StyledGiftPicture source={friendIntoroductionReceiveGiftButtonSource} />
          </StyledGift>
        )}
      </StyledScrollView>
      <StyledBanner>
        <ApplovinMaxBanner positionType={PositionType.Invite} />
      </StyledBanner>
      {isCopied && (
        <StyledToastPlace>
          <Toast
            icon={check}
            message={t('friendIntroduction.CopiedInviteCode')}
            shownMs={500}
            onCompletion={() => setCopied(false)}
            style={{ width: 80 * unit }}
          />
        </StyledToastPlace>
      )}
    </StyledScreen>
  );
}
