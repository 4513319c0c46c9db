import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom } from '@/routes/billingPages';
import { getState } from '@/store/instance';
import { offerPlans } from '@/widgets/offerPlans/offerPlans';

const pointNum = 3;
const text = (key: string) => t(`profileMovie.getProfileMovieAlert.${key}`, { pointNum });

interface Offer {
  title?: 'Title' | 'NextTitle' | 'PrevTitle';
  /** The member pays. */
  onSubmit: () => void;
  onClose?: () => void;
  /** Beside the points, the plans that need none. */
  hasPlans?: boolean;
}

/** Asks before a locked movie is paid for. */
export function offerMovie({ title = 'Title', onSubmit, onClose, hasPlans = true }: Offer): void {
  const submit = { text: text('Submit'), onPress: onSubmit };
  const close = { text: text('Close'), style: 'cancel', onPress: onClose } as const;
  const checkPlan = {
    text: text('CheckPlan'),
    onPress: () => {
      onClose?.();
      offerPlans(AccessFrom.ProfileVideos);
    },
  };
  // The plans are men's.
  const isOffered = hasPlans && myProfileGenderSelector(getState()) !== Gender.Woman;
  showAlert(text(title), text('Message'), isOffered ? [submit, checkPlan, close] : [close, submit], {
    cancelable: false,
  });
}
