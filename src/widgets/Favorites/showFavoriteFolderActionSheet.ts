import type { FavoriteFolder } from '@/features/favoriteFolder/records';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';

/** Lets the member choose a folder by its place in the list, or make a new one where that is offered. */
export function showFavoriteFolderActionSheet(
  title: string | undefined,
  folders: readonly FavoriteFolder[],
  onSelect: (index: number) => void,
  onCreate?: () => void,
): void {
  const options = [
    ...folders.map(({ name }) => name),
    ...(onCreate ? [t('favoriteFolder.Create')] : []),
    t('menuList.Cancel'),
  ];
  showActionSheet({ title, options, cancelButtonIndex: options.length - 1 }, (index) => {
    if (index < folders.length) onSelect(index);
    else if (index < options.length - 1) onCreate?.();
  });
}
