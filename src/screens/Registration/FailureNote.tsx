import { StyledFailure } from '@/components/FormMessage/FormMessage';
import { requestingSelector as profileLoadingSelector } from '@/features/mainUserProfile/selectors';
import { failureMessageSelector, isSignedUpSelector } from '@/features/register/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';

/** The account is there and its owner has a login, but the first look at their profile failed. */
const isProfileMissingSelector = (state: RootState) =>
  isSignedUpSelector(state) && !profileLoadingSelector(state);

/** What became of the last press of the button below it, until the next one. */
export function FailureNote() {
  const isProfileMissing = useAppSelector(isProfileMissingSelector);
  const failure = useAppSelector(failureMessageSelector);
  const message = isProfileMissing ? t('netInfo.OfflineDescription') : failure;
  return message ? <StyledFailure>{message}</StyledFailure> : null;
}
