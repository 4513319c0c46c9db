import { MenuButton } from '@/components/MenuButton/MenuButton';
import { isProfileRefusedSelector, profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { ChatParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useBlockMenu } from '@/widgets/Block/useBlockMenu';
import { useFavoriteEntry } from '@/widgets/Favorites/useFavoriteEntry';

import { CallToggle } from './CallToggle';
import { usePartner } from './usePartner';

const nothing = () => undefined;
const dot = { backgroundColor: theme.colors.darkGray.hex };

/**
 * The way to call the partner, and the menu of the room, once the partner is known. Whom the service shows no more
 * can still be reported.
 */
export function ChatHeaderRight({ params }: { params: ChatParams }) {
  const partner = usePartner(params);
  const { userId = 0, userName: name, profileImageUrl, age, city, gender, isDeletedUser } = partner;
  const isKnown = useAppSelector((state) => profileSelector(userId)(state) !== undefined);
  const isRefused = useAppSelector(isProfileRefusedSelector(userId));
  const favorite = useFavoriteEntry(userId);
  const blocking = useBlockMenu(userId);
  if (!isKnown && !isDeletedUser && !isRefused) return null;

  const report = {
    name: t('chat.ReportViolation'),
    onPress: () => navigateTo(RouteName.Violations, { userId, name, profileImageUrl, isDeletedUser, gender }),
  };
  const memo = {
    name: t('menuList.Memo'),
    onPress: () => navigateTo(RouteName.Memo, { userId, profileImageUrl, name, age, city }),
  };
  const entries = isDeletedUser ? [report] : [favorite.entry, report, ...blocking, memo];
  return (
    <>
      {!isDeletedUser && !isRefused && <CallToggle />}
      <MenuButton actions={[...entries, { name: t('menuList.Cancel'), onPress: nothing }]} style={dot} />
      {favorite.dialog}
    </>
  );
}
