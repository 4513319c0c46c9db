import bronze from '@assets/images/live_ranking/medal_bronze_rank.webp';
import gold from '@assets/images/live_ranking/medal_gold_rank.webp';
import purple from '@assets/images/live_ranking/medal_purple_rank.webp';
import silver from '@assets/images/live_ranking/medal_silver_rank.webp';

import { t } from '@/localization/translate';

const first = [gold, silver, bronze];

/** The medal of a rank; whoever holds none has to be left out by the caller. */
export const liveRankingMedal = (rank?: number) => first[(rank ?? 0) - 1] ?? purple;

/** What a medal says in words. */
export const liveRankName = (rank: number) => t('liveRanking.RankUnit', { rank });
