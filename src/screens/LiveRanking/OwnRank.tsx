import { View } from 'react-native';

import { balanced } from '@/components/balanced';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';
import { liveRankName } from '@/widgets/LiveRanking/liveRankingMedal';

import { rankColor } from './rankColor';
import { styles } from './styles';

interface OwnRankProps {
  /** None while the member isn't in the list. */
  rank?: number;
  isMan: boolean;
}

function levelOf(rank = Infinity): string {
  if (rank <= 3) return String(rank);
  return rank <= 10 ? '4_10' : 'Others';
}

/** Where the member stands this month, and what would bring them further. */
export function OwnRank({ rank, isMan }: OwnRankProps) {
  const isAmongBest = rank !== undefined && rank <= 10;
  const ground = isAmongBest ? rankColor(rank) : theme.colors.settingEmailTextInputBackground.hex;
  return (
    <View style={styles.own}>
      <View style={styles.ownRow}>
        <Text style={styles.ownTitle}>{t('liveRanking.RankingTitle')}</Text>
        <View style={[styles.badge, { backgroundColor: ground }]}>
          <Text style={[styles.badgeText, isAmongBest && styles.selectedText]}>
            {rank === undefined ? t('liveRanking.RankOthers') : liveRankName(rank)}
          </Text>
        </View>
      </View>
      <Text {...balanced} style={styles.ownDetail}>
        {t(`liveRanking.rankingDetail.${isMan ? 'male' : 'female'}.Rank${levelOf(rank)}`)}
      </Text>
      <FootSpace />
    </View>
  );
}
