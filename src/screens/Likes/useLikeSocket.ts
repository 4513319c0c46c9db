import { useIsFocused } from '@react-navigation/native';

import type { LikesSection } from '@/features/likes/records';
import { uniqueKeySelector } from '@/features/login/selectors';
import { serviceTime } from '@/localization/timeAgo';
import type { LastMessage } from '@/realtime/records';
import { useWebSocket } from '@/realtime/useWebSocket';
import { useAppSelector } from '@/store/hooks';

/** The same room also tells of messages, visitors and notices. */
const isAboutLikes = ({ message, newRelation, newMessage, newVisitor, newNotification }: LastMessage) =>
  !message &&
  (newRelation !== undefined ||
    [newMessage, newVisitor, newNotification].every((count) => count === undefined));

const newestOf = (sections: readonly LikesSection[]) =>
  sections.reduce(
    (newest, { data }) =>
      data.reduce(
        (time, { displayDate }) => Math.max(time, displayDate ? serviceTime(displayDate) : 0),
        newest,
      ),
    0,
  );

/** Hears of likes that are newer than those on the screen, for as long as that is in front. */
export function useLikeSocket(sections: readonly LikesSection[], onNewLike: () => void): void {
  const isFocused = useIsFocused();
  const uniqueKey = useAppSelector(uniqueKeySelector);
  useWebSocket(isFocused ? uniqueKey : undefined, {
    onMessage(news) {
      // The service may repeat its last message to whoever joins.
      if (isAboutLikes(news) && news.timestamp * 1000 > newestOf(sections)) onNewLike();
    },
    onJoined(isAgain) {
      if (isAgain) onNewLike();
    },
  });
}
