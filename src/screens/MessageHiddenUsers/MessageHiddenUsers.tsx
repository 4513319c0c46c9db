/*
 * Lists the members whose conversations are hidden and keeps that list fresh. It is loaded on each
 * focus, not just on the first opening, and both this and a pull to refresh pass `true` to the
 * request, while the next page passes nothing. Rows, paging and the sign that a member was brought
 * back all come from the store; the rows dispatch that request themselves, so no callback runs
 * from here to them.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import nobody from '@assets/icons/empty_view/block_list.webp';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { KarteView } from '@/features/karte/views';
import { fetchMessageHiddenUsersRequest, resetHiddenUsers } from '@/features/messageHiddenUsers/actions';
import type { HiddenMessageUser } from '@/features/messageHiddenUsers/records';
import { messageHiddenUsersSelector, unhideCompleteSelector } from '@/features/messageHiddenUsers/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { HiddenUsersItem } from './HiddenUsersItem';
import { TestId } from './testId';

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white.hex } });

/**
 * Defined once outside the component, so the list gets the same function on each render.
 */
const renderItem = ({ item }: { item: HiddenMessageUser }) => <HiddenUsersItem hiddenUser={item} />;

/** Whose conversations the member has taken out of the Talk tab. */
export function MessageHiddenUsers() {
  // A dependency of the focus callback below, which is memoized because useFocusEffect runs again
  // whenever it is given a new function; an inline one would send a request after every render.
  const dispatch = useAppDispatch();
  useKarteTracking(KarteView.undisplayMessageList);
  // Also on the way back from a room that was opened here.
  useFocusEffect(useCallback(() => void dispatch(fetchMessageHiddenUsersRequest(true)), [dispatch]));
  // Only the cleanup does anything. The list is cleared when the screen is unmounted, not when it
  // merely loses focus, so a visit to a chat above it in the stack does not empty it.
  useEffect(() => () => void dispatch(resetHiddenUsers()), [dispatch]);
  return (
    <View style={styles.screen} testID={TestId.Wrapper}>
      <ToastWhenDone isDone={useAppSelector(unhideCompleteSelector)} message={t('profileDetail.Unhided')} />
      <PagedList
        rows={useAppSelector(messageHiddenUsersSelector)}
        paging={useAppSelector((state) => state.messageHiddenUsers)}
        onNextPage={() => dispatch(fetchMessageHiddenUsersRequest())}
        onRefresh={() => dispatch(fetchMessageHiddenUsersRequest(true))}
        renderItem={renderItem}
        keyExtractor={({ userId }) => String(userId)}
        showsVerticalScrollIndicator={false}
        empty={{
          imageSource: nobody,
          title: t('emptyView.messageHiddenUsers.Title'),
          caption: t('emptyView.messageHiddenUsers.Caption'),
        }}
      />
    </View>
  );
}

/**
 * A function, so the title is translated when the options are asked for and not when the module
 * loads.
 */
export const MessageHiddenUsersOptions = (): NativeStackNavigationOptions => ({
  title: t('messageHiddenUsers.HeaderTitle'),
  headerBackButtonDisplayMode: 'minimal',
});
