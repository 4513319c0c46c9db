import { useCallback } from 'react';

import { Gender } from '@/api/gender';
import { FailedView } from '@/components/EmptyView/FailedView';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { List } from '@/components/List/List';
import { Text } from '@/components/Text/Text';
import { fetchLiveCastsRankingsRequest } from '@/features/liveRanking/actions';
import type { RankedUser } from '@/features/liveRanking/records';
import {
  failedSelector,
  liveRankingSelector,
  selectedRankingUserTypeSelector,
} from '@/features/liveRanking/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { OwnRank } from './OwnRank';
import { RankingRow } from './RankingRow';
import { styles } from './styles';

const keyExtractor = ({ livecastRankingId, ranking }: RankedUser) => `${livecastRankingId}-${ranking}`;

interface LiveRankingListProps {
  liveRankingMonth: 'lastMonth' | 'thisMonth';
}

/** One month's ranking. The member's own sex is a plain list of ranks; members of the other one can be opened. */
export function LiveRankingList({ liveRankingMonth }: LiveRankingListProps) {
  const dispatch = useAppDispatch();
  const userType = useAppSelector(selectedRankingUserTypeSelector);
  const rankings = useAppSelector(liveRankingSelector);
  const hasFailed = useAppSelector(failedSelector);
  const { userId, gender, age } = useAppSelector(myProfileSelector) ?? {};
  const isSameSex = userType === (gender === Gender.Man ? 'subscriber' : 'publisher');
  const renderItem = useCallback(
    ({ item }: { item: RankedUser }) => (
      <RankingRow
        user={item}
        isOwn={item.userId === userId}
        isSameSex={isSameSex}
        isHidden={item.isPrivate || item.blocked || (age !== undefined && item.blacklistAges.includes(age))}
        gender={userType === 'publisher' ? Gender.Woman : Gender.Man}
      />
    ),
    [age, isSameSex, userId, userType],
  );

  if (!rankings) {
    return hasFailed ? (
      <FailedView onRetry={() => dispatch(fetchLiveCastsRankingsRequest())} />
    ) : (
      <FooterActivityIndicator />
    );
  }
  const isThisMonth = liveRankingMonth === 'thisMonth';
  const rows = rankings[userType][isThisMonth ? 'currentMonth' : 'prevMonth'];
  return (
    <>
      <List
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        ListEmptyComponent={<Text style={styles.empty}>{t('liveRanking.Empty')}</Text>}
      />
      {isThisMonth && isSameSex && (
        <OwnRank rank={rows.find((row) => row.userId === userId)?.ranking} isMan={gender === Gender.Man} />
      )}
    </>
  );
}
