import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import { fetchMyProfileRequested } from '@/features/editProfile/actions';
import type { EditedProfile } from '@/features/editProfile/records';
import {
  editProfileFetchRequestingSelector,
  isChangingSelector,
  isStaleSelector,
  myProfileSelector,
} from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StyledScreen } from './styles';

interface WithProfileProps {
  /** What is entered replaces what the profile holds: it begins only with the latest change in there. */
  isEditor?: boolean;
  children: (profile: EditedProfile) => ReactNode;
}

/** What needs the profile. It is fetched where a link led past the editing home, or where it didn't come after a change. */
export function WithProfile({ isEditor = false, children }: WithProfileProps) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  const isStale = useAppSelector(isStaleSelector) && isEditor;
  const isFetching = useAppSelector(editProfileFetchRequestingSelector);
  const isChanging = useAppSelector(isChangingSelector);
  const [hasBegun, setBegun] = useState(false);
  const isReady = profile !== undefined && (hasBegun || !isStale);
  if (isReady && !hasBegun) setBegun(true);

  const isOnItsWay = isFetching || isChanging;
  const fetchMissing = useEffectEvent(() => {
    if (!isReady && !isOnItsWay) dispatch(fetchMyProfileRequested());
  });
  useEffect(() => fetchMissing(), []);

  if (isReady) return children(profile);
  return (
    <StyledScreen>
      <MissingOptions
        isLoading={isOnItsWay}
        text={t('profileDetail.failed.Title')}
        onRetry={() => dispatch(fetchMyProfileRequested())}
      />
    </StyledScreen>
  );
}
