import { FailedView } from '@/components/EmptyView/FailedView';
import { Spinner } from '@/components/Spinner/Spinner';
import { fetchGiftsRequested } from '@/features/live/actions';
import { giftsFailedSelector, giftsSelector } from '@/features/live/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Stands in a picker until the gifts are there. */
export function GiftsOnTheirWay() {
  const dispatch = useAppDispatch();
  const hasGifts = useAppSelector((state) => giftsSelector(state).length > 0);
  const failed = useAppSelector(giftsFailedSelector);
  if (hasGifts) return null;
  if (!failed) return <Spinner />;
  // A picker has no room for a picture.
  return <FailedView imageSource={null} onRetry={() => dispatch(fetchGiftsRequested())} />;
}
