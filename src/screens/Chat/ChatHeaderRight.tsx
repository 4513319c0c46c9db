import { MenuButton, type MenuAction } from '@/components/MenuButton/MenuButton';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { isKnownRoute } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import type { ChatParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useBlockMenu } from '@/widgets/Block/useBlockMenu';
import type { Partner } from '@/widgets/ChatHeader/openPartner';
import { useFavoriteEntry } from '@/widgets/Favorites/useFavoriteEntry';

import { CallToggle } from './CallToggle';
import { usePartner } from './usePartner';

const nothing = () => undefined;
const dot = { backgroundColor: theme.colors.darkGray.hex };

/** The entries that lead to another screen. */
function waysOf({ userId = 0, userName: name, ...partner }: Partner) {
  const { profileImageUrl, age, city, gender, isDeletedUser } = partner;
  const entry = (text: string, route: RouteName, open: () => void): MenuAction[] =>
    isKnownRoute(route) ? [{ name: t(text), onPress: open }] : [];
  return {
    report: entry('chat.ReportViolation', RouteName.Violations, () =>
      navigateTo(RouteName.Violations, { userId, name, profileImageUrl, isDeletedUser, gender }),
    ),
    memo: entry('menuList.Memo', RouteName.Memo, () =>
      navigateTo(RouteName.Memo, { userId, profileImageUrl, name, age, city }),
    ),
  };
}

/**
 * The way to call the partner, and the menu of the room; not there while the partner isn't known, or there is nothing to choose. Who has left the
 * service has no profile any more, but can still be reported.
 */
export function ChatHeaderRight({ params }: { params: ChatParams }) {
  const partner = usePartner(params);
  const isKnown = useAppSelector((state) => Boolean(profileSelector(partner.userId ?? 0)(state)));
  const favorite = useFavoriteEntry(partner.userId ?? 0);
  const blocking = useBlockMenu(partner.userId ?? 0);
  const { report, memo } = waysOf(partner);
  const entries = partner.isDeletedUser ? report : [favorite.entry, ...report, ...blocking, ...memo];
  if (!(isKnown || partner.isDeletedUser) || entries.length === 0) return null;
  return (
    <>
      {!partner.isDeletedUser && <CallToggle />}
      <MenuButton actions={[...entries, { name: t('menuList.Cancel'), onPress: nothing }]} style={dot} />
      {favorite.dialog}
    </>
  );
}
