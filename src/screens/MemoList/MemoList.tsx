/*
 * Lists the member's memos page by page, optionally narrowed to one category. The category is
 * local state: the filter in the navigation header sets it, and its id then goes into the first
 * load, the next page and the refresh alike, so that all three ask for the same selection. The
 * rows and the paging state come back through the store. Categories are fetched separately, once
 * on opening, and only if the store has none yet.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import note from '@assets/icons/empty_view/note.webp';

import { Gender } from '@/api/gender';
import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { fetchMemoCategoriesRequested } from '@/features/memo/actions';
import type { Memo, MemoCategory } from '@/features/memo/records';
import { memoCategoriesSelector } from '@/features/memo/selectors';
import { fetchMemoListRequested, refreshMemoList, resetMemoList } from '@/features/memoList/actions';
import { memoListSelector } from '@/features/memoList/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme } from '@/theme/theme';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

import { CategoryFilter } from './CategoryFilter';
import { MemoListItem } from './MemoListItem';
import { TestId } from './testId';

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white.hex } });

/**
 * Kept outside the component so that the list gets the same function on each render.
 */
const hiddenAges = ({ blacklistAges }: Memo) => blacklistAges;

/** All that the member has written down about others. */
export function MemoList() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [category, setCategory] = useState<MemoCategory>();
  // Undefined while no category is chosen, which is how the requests below are told to leave the
  // filter out.
  const categoryId = category?.id;
  const paging = useAppSelector((state) => state.memoList);
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  // A memo row gets no gender from the record, so it is taken as the opposite of the member's own.
  // Until the own gender is known, this gives Gender.Man.
  const gender = isMan ? Gender.Woman : Gender.Man;

  // The first callback is memoized on the category id, so the hook sees a new function when the
  // filter changes but not on an ordinary render.
  useListWhileOpen(
    useCallback(() => fetchMemoListRequested(categoryId), [categoryId]),
    resetMemoList,
  );
  useEffect(() => {
    // Read once through getState instead of a subscription: the effect then does not depend on the
    // categories, and an empty answer cannot set off another request.
    if (memoCategoriesSelector(getState()).length === 0) dispatch(fetchMemoCategoriesRequested());
  }, [dispatch]);
  // The header is drawn by the navigator, not by this component, so its options must be set again
  // for each new category; otherwise the button would go on showing the old name.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => <CategoryFilter chosen={category} onChoose={setCategory} />,
      }),
    [navigation, category],
  );

  return (
    <View style={styles.screen} testID={TestId.Wrapper}>
      <ToastWhenDone isDone={paging.hasDeleted} message={t('memo.Deleted')} />
      <PagedList
        rows={useAppSelector(memoListSelector)}
        paging={paging}
        onNextPage={() => dispatch(fetchMemoListRequested(categoryId))}
        onRefresh={() => dispatch(refreshMemoList(categoryId))}
        hiddenAges={hiddenAges}
        renderItem={({ item }) => <MemoListItem memo={item} gender={gender} />}
        keyExtractor={({ id }) => String(id)}
        showsVerticalScrollIndicator={false}
        empty={{ imageSource: note, title: t('emptyView.note.Title') }}
      />
    </View>
  );
}

export const MemoListOptions = (): NativeStackNavigationOptions => ({
  title: t('memoList.Title'),
  headerBackButtonDisplayMode: 'minimal',
});
