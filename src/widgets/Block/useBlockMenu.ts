import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import type { MenuAction } from '@/components/MenuButton/MenuButton';
import {
  fetchBlockCategoriesRequested,
  operateBlockRequested,
  Operator,
  resetBlock,
} from '@/features/block/actions';
import { blockCategoriesSelector } from '@/features/block/selectors';
import { profileErrorSelector, profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

/** The menu's entry that blocks a member, for a reason of the service's, or lifts the block. */
export function useBlockMenu(userId: number): MenuAction[] {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const reasons = useAppSelector(blockCategoriesSelector);
  const categories = reasons?.targetUserId === userId ? reasons.blockCategories : undefined;
  const isBlock = useAppSelector((state) => profileSelector(userId)(state)?.isBlock);

  // Whoever turns to somebody else, or leaves, has given up choosing; a block that is under way goes on.
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      const { requesting, reasons } = getState().block;
      const asked = reasons ?? (requesting?.operator ? undefined : requesting);
      if (asked?.targetUserId === userId) dispatch(resetBlock());
    };
  }, [isFocused, userId, dispatch]);
  useEffect(() => {
    if (!isFocused || !categories) return;
    const answer = (index?: number) => {
      // First, or the sheet would open again.
      dispatch(resetBlock());
      const chosen = index === undefined ? undefined : categories[index];
      if (chosen) dispatch(operateBlockRequested(Operator.Block, userId, chosen.id));
    };
    showActionSheet(
      {
        title: t('profileDetail.blockCategoriesOption.Title'),
        message: t('profileDetail.blockCategoriesOption.Message'),
        options: [...categories.map(({ name }) => name), t('menuList.Cancel')],
        cancelButtonIndex: categories.length,
      },
      answer,
      answer,
    );
  }, [categories, dispatch, isFocused, userId]);

  // Whose profile can't be had can still be blocked.
  const hasFailed = useAppSelector((state) => profileErrorSelector(userId)(state) !== undefined);
  if (isBlock === undefined && !hasFailed) return [];
  return [
    isBlock
      ? {
          name: t('menuList.Unblock'),
          onPress: () => dispatch(operateBlockRequested(Operator.Unblock, userId)),
        }
      : { name: t('menuList.Block'), onPress: () => dispatch(fetchBlockCategoriesRequested(userId)) },
  ];
}
