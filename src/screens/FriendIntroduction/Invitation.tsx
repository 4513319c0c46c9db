/*
 * Shows the invite code with a copy button, a share button and a row of links to other apps. Code
 * and links come from the friend invites state, which the parent screen asks for on mount; this
 * component requests them itself when the member retries after a failure. Copying and sharing both
 * end in `onCopied` when text has reached the clipboard, and a rejected promise is swallowed by
 * `quietly`.
 */
import instagram from '@assets/images/friend_introduction/instagram_button.webp';
import line from '@assets/images/friend_introduction/line_button.webp';
import shareIcon from '@assets/images/friend_introduction/share_button.webp';
import x from '@assets/images/friend_introduction/x_button.webp';

import { fetchFriendInvitesRequested } from '@/features/friendInvites/actions';
import { friendInvitesSelector } from '@/features/friendInvites/selectors';
import { t } from '@/localization/translate';
import { copyText } from '@/platform/clipboard/clipboard';
import { openLink } from '@/platform/links/links';
import { settings } from '@/platform/settings/settings';
import { share } from '@/platform/share/share';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledCode,
  StyledCopyButton,
  StyledHint,
  StyledRow,
  StyledShareButton,
  StyledShareIcon,
  StyledWay,
  StyledWayIcon,
  StyledWays,
  StyledWayText,
} from './styles';

/** Whether the other app is there, the member sees for themselves. */
const quietly = (work: Promise<unknown>) => void work.catch(() => undefined);

/** Nothing to press yet. */
const pale = { opacity: 0.4 };

/** The member's own code, and the ways to pass it on. */
export function Invitation({ onCopied }: { onCopied: () => void }) {
  const dispatch = useAppDispatch();
  const { inviteCode, lineShareLink, twitterShareLink, otherShareLink, requesting, error } =
    useAppSelector(friendInvitesSelector);
  // The retry button needs an error, no code and no running request. A failed refresh thus leaves
  // a code that is already there usable, and a retry hides the error while it runs.
  const hasFailed = !inviteCode && !requesting && error !== undefined;
  // A way without a link is pale and disabled. Instagram's link comes from the settings, so it
  // doesn't wait for the invites.
  const ways = [
    { name: 'LINE', icon: line, link: lineShareLink },
    { name: 'X', icon: x, link: twitterShareLink },
    { name: 'Instagram', icon: instagram, link: settings.INSTAGRAM_URL },
  ];
  const copy = async () => {
    // Awaited first, so a failed copy rejects before `onCopied` and no toast claims success.
    await copyText(inviteCode);
    onCopied();
  };
  const pass = async () => {
    // Sharing may resolve to 'copied', which gets the same toast as the copy button; other
    // outcomes stay silent.
    if ((await share({ message: otherShareLink })) === 'copied') onCopied();
  };
  return (
    <>
      <StyledRow>
        {hasFailed ? (
          <StyledCopyButton onPress={() => dispatch(fetchFriendInvitesRequested())}>
            <StyledHint>{t('emptyView.failed.Title')}</StyledHint>
            <StyledHint>{t('emptyView.failed.Button')}</StyledHint>
          </StyledCopyButton>
        ) : (
          <StyledCopyButton disabled={!inviteCode} onPress={() => quietly(copy())}>
            <StyledCode>{inviteCode || ' '}</StyledCode>
            <StyledHint style={!inviteCode && pale}>{t('friendIntroduction.CopyInviteCode')}</StyledHint>
          </StyledCopyButton>
        )}
        <StyledShareButton
          accessibilityLabel={t('friendIntroduction.Share')}
          disabled={!inviteCode}
          style={!inviteCode && pale}
          onPress={() => quietly(pass())}
        >
          <StyledShareIcon source={shareIcon} />
        </StyledShareButton>
      </StyledRow>
      <StyledWays>
        {ways.map(({ name, icon, link }) => (
          <StyledWay
            key={name}
            disabled={!link}
            style={!link && pale}
            onPress={() => quietly(openLink(link))}
          >
            <StyledWayIcon source={icon} />
            <StyledWayText>{name}</StyledWayText>
          </StyledWay>
        ))}
      </StyledWays>
    </>
  );
}
