import { useEffect, type ReactNode } from 'react';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import type { EditedProfile } from '@/features/editProfile/records';
import { editProfileFetchRequestingSelector, myProfileSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StyledScreen } from './styles';

/** What needs the profile. It is fetched where a link led past the editing home. */
export function WithProfile({ children }: { children: (profile: EditedProfile) => ReactNode }) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  const isFetching = useAppSelector(editProfileFetchRequestingSelector);
  const isMissing = profile === undefined;
  useEffect(() => {
    if (isMissing) dispatch(fetchMyProfileRequested());
  }, [isMissing, dispatch]);
  if (profile) return children(profile);
  return (
    <StyledScreen>
      <MissingOptions
        isLoading={isFetching}
        text={t('profileDetail.failed.Title')}
        onRetry={() => dispatch(fetchMyProfileRequested())}
      />
    </StyledScreen>
  );
}
