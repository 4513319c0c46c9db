/*
 * Fetches example profiles on mount and shows them as a two-column grid, or else a skeleton,
 * nothing or an empty view, depending on the welcome state. Tapping a profile, pulling to refresh
 * and scrolling to the end lead to `onInvite` rather than to a further request. The one other
 * request comes from the retry button after a failure.
 */
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';

import search from '@assets/icons/empty_view/search.webp';

import { Gender } from '@/api/gender';
import { EmptyView } from '@/components/EmptyView/EmptyView';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { List } from '@/components/List/List';
import type { UserListRow } from '@/features/searchResult/records';
import { exampleUserListRequest } from '@/features/welcome/actions';
import { exampleUsersSelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SearchResultMarginHorizontal } from '@/widgets/UserProfile/layout';
import { ofRow } from '@/widgets/UserProfile/ofRow';
import { UserGridSkeleton, UserProfile } from '@/widgets/UserProfile/UserProfile';
import { joined } from '@/workflow/pages';

import { StyledEmpty } from './styles';

const margins = { paddingHorizontal: SearchResultMarginHorizontal };

const Example = ({ profile, onPress }: { profile: UserListRow['profile']; onPress: () => void }) => (
  <UserProfile {...ofRow(profile)} profileImagePlaceholderGender={Gender.Woman} onPress={onPress} />
);

/** Women as a member would see them. Whatever a visitor does with them invites him to register. */
export function DummyUserInlineList({ onInvite }: { onInvite: () => void }) {
  const dispatch = useAppDispatch();
  const { profiles, isLoading, refreshing, isFinishedPaging, hasFetched, errorMessage } =
    useAppSelector(exampleUsersSelector);
  const rows = joined(profiles);
  // A list that fits the window has its end in sight before the visitor has done anything.
  const hasScrolled = useRef(false);
  // The `void` makes this return undefined: it is also used as an effect, and React takes an
  // effect's return value for its cleanup.
  const fetch = useCallback(() => void dispatch(exampleUserListRequest(Gender.Woman)), [dispatch]);
  useEffect(fetch, [fetch]);

  // Rows come first, so examples once loaded stay in sight whatever the loading and error flags
  // say.
  if (rows.length > 0) {
    return (
      <List
        data={rows}
        numColumns={2}
        keyExtractor={({ profile }) => String(profile.user_id)}
        renderItem={({ item }) => <Example profile={item.profile} onPress={onInvite} />}
        contentContainerStyle={margins}
        ListFooterComponent={!isFinishedPaging && hasFetched ? <FooterActivityIndicator /> : null}
        refreshing={refreshing}
        onRefresh={onInvite}
        onScroll={({ nativeEvent }) => {
          // The bounce of a pull to refresh reports a negative offset, which must not count as
          // scrolling.
          if (nativeEvent.contentOffset.y > 0) hasScrolled.current = true;
        }}
        onEndReachedThreshold={0.3}
        onEndReached={() => hasScrolled.current && onInvite()}
      />
    );
  }
  if (isLoading && !refreshing) {
    return (
      <View style={margins}>
        <UserGridSkeleton />
      </View>
    );
  }
  // With no rows, a refresh draws neither skeleton nor empty view.
  if (refreshing) return null;
  // A visitor without a connection must not read that there are no women here.
  const section = errorMessage === undefined ? 'emptyView.searchResult' : 'searchResult.failed';
  // `errorMessage` picks text and action together: undefined means an empty answer, whose button
  // invites, and anything else means a failure, whose button fetches again.
  return (
    <StyledEmpty>
      <EmptyView
        imageSource={search}
        title={t(`${section}.Title`)}
        caption={t(`${section}.Caption`)}
        buttonText={t(`${section}.Button`)}
        onPress={errorMessage === undefined ? onInvite : fetch}
      />
    </StyledEmpty>
  );
}
