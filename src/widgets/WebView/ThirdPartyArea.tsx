/*
 * Draws a row of buttons that hand the invitation links in the store over to other apps. Two open
 * the link meant for their service, the third gives its text to the platform's `share`.
 */
import line from '@assets/icons/friend-invites/line.webp';
import others from '@assets/icons/friend-invites/share.webp';
import twitter from '@assets/icons/friend-invites/twitter.webp';

import { friendInvitesSelector } from '@/features/friendInvites/selectors';
import { showAlert } from '@/platform/alert/alert';
import { share } from '@/platform/share/share';
import { openOrTell } from '@/routes/openOrTell';
import { useAppSelector } from '@/store/hooks';

import { StyledButton, StyledImage, StyledText, StyledWrapper } from './styles';

/**
 * Nobody awaits a press handler, so a failed share is caught here and its message shown without a
 * title; otherwise the rejection would go unhandled.
 */
const shareOrTell = (message: string) =>
  share({ message }).catch((error: unknown) => showAlert(undefined, (error as Error).message));

/** Passes the member's invitation on to friends. */
export function ThirdPartyArea() {
  const { lineShareLink, twitterShareLink, otherShareLink } = useAppSelector(friendInvitesSelector);
  // The label is the button's text, its accessible name and its React key at once, so no two may
  // be alike.
  const ways = [
    { label: 'LINE', icon: line, onPress: () => openOrTell(lineShareLink) },
    { label: 'Twitter', icon: twitter, onPress: () => openOrTell(twitterShareLink) },
    { label: 'その他', icon: others, onPress: () => shareOrTell(otherShareLink) },
  ];
  return (
    <StyledWrapper>
      {ways.map(({ label, icon, onPress }) => (
        <StyledButton key={label} accessibilityRole="button" accessibilityLabel={label} onPress={onPress}>
          <StyledImage source={icon} />
          <StyledText>{label}</StyledText>
        </StyledButton>
      ))}
    </StyledWrapper>
  );
}
