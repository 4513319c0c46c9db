import line from '@assets/icons/friend-invites/line.webp';
import others from '@assets/icons/friend-invites/share.webp';
import twitter from '@assets/icons/friend-invites/twitter.webp';

import { friendInvitesSelector } from '@/features/friendInvites/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { canOpenLink, openLink } from '@/platform/links/links';
import { share } from '@/platform/share/share';
import { useAppSelector } from '@/store/hooks';

import { StyledButton, StyledImage, StyledText, StyledWrapper } from './styles';

async function openOrTell(link: string): Promise<void> {
  try {
    if (await canOpenLink(link)) return await openLink(link);
  } catch {
    // Told below, like a link that no app takes.
  }
  showAlert(t('netInfo.ErrorTitle'), t('netInfo.OfflineDescription'));
}

const shareOrTell = (message: string) =>
  share({ message }).catch((error: unknown) => showAlert(undefined, (error as Error).message));

/** Passes the member's invitation on to friends. */
export function ThirdPartyArea() {
  const { lineShareLink, twitterShareLink, otherShareLink } = useAppSelector(friendInvitesSelector);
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
