import { changeGiftFormVisible } from '@/features/live/actions';
import { giftsSelector, visibleGiftFormSelector } from '@/features/live/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GiftSheet } from '@/widgets/GiftSheet/GiftSheet';

import { GiftsOnTheirWay } from '../GiftsOnTheirWay';

/** The caster picks the gift that she wishes for. */
export function BegGiftForm({ onSubmit }: { onSubmit: (giftId: number) => void }) {
  const dispatch = useAppDispatch();
  const close = () => dispatch(changeGiftFormVisible(false));
  return (
    <GiftSheet
      isWish
      isVisible={useAppSelector(visibleGiftFormSelector)}
      name={t('live.beg.SelectGiftCaption')}
      gifts={useAppSelector(giftsSelector)}
      onChoose={(id) => {
        onSubmit(id);
        close();
      }}
      below={<GiftsOnTheirWay />}
      onDismiss={close}
    />
  );
}
