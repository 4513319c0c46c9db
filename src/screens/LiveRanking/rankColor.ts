import { theme } from '@/theme/theme';

const { liveRankingGold, liveRankingSilver, liveRankingBronze, quorelPurple } = theme.colors;

/** Of a rank's medal; all further ones are purple. */
export const rankColor = (rank: number): string =>
  ([liveRankingGold, liveRankingSilver, liveRankingBronze][rank - 1] ?? quorelPurple).hex;
