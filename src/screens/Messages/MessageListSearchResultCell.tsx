import { searchResultCount, type KeywordCount } from '@/features/messages/lists';
import type { Matches } from '@/features/messages/records';
import { t } from '@/localization/translate';
import { MessageListCell } from '@/widgets/MessageListCell/MessageListCell';
import { ofRow } from '@/widgets/MessageListCell/ofRow';

export const TestID = { MessageListCell: 'MessageSearchListCell' } as const;

interface MessageListSearchResultCellProps {
  row: Matches;
  searchKeywords: readonly string[];
  countKeyword?: KeywordCount;
  /** With one message that holds the keywords, and with several. */
  onPress: (hasSeveral: boolean) => void;
}

/** A conversation in which the keywords were found: the message that holds them, or how many do. */
export function MessageListSearchResultCell({
  row,
  searchKeywords,
  countKeyword,
  onPress,
}: MessageListSearchResultCellProps) {
  const count = searchResultCount(row.match, searchKeywords, countKeyword);
  const hasSeveral = count > 1;
  return (
    <MessageListCell
      {...ofRow(row)}
      {...(hasSeveral && {
        message: t('messages.SearchResultCount', { count }),
        date: '',
        isUncounted: true,
      })}
      testID={TestID.MessageListCell}
      onPress={() => onPress(hasSeveral)}
    />
  );
}
