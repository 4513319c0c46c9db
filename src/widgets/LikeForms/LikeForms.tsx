import { Suspense, useEffect, useState } from 'react';

import { lazyPart } from '@/components/lazyPart';
import { UnderWay } from '@/components/PlatformHosts/UnderWay';
import { changeLikeWithMessageFormVisible } from '@/features/like/actions';
import { visibleSelector as isMessageFormVisibleSelector } from '@/features/like/selectors';
import { changeLookAtMeFormVisible } from '@/features/lookAtMe/actions';
import { visibleSelector as isLookAtMeFormVisibleSelector } from '@/features/lookAtMe/selectors';
import { giveUpAwaited, isStillAwaited } from '@/routes/awaited';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const LikeWithMessageForm = lazyPart(async () => (await import('./LikeWithMessageForm')).LikeWithMessageForm);
const LookAtMeForm = lazyPart(async () => (await import('./LookAtMeForm')).LookAtMeForm);

function useOnceWanted(isWanted: boolean) {
  const [wasWanted, setWanted] = useState(isWanted);
  if (isWanted && !wasWanted) setWanted(true);
  return wasWanted;
}

/** A form whose code is on its way. Whoever has gone on by then gets none: it would take the keyboard from them. */
function Coming() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    let arrive = () => {};
    const code = new Promise<void>((resolve) => (arrive = resolve));
    giveUpAwaited();
    void isStillAwaited(code).then((isAwaited) => {
      if (isAwaited) return;
      dispatch(changeLikeWithMessageFormVisible());
      dispatch(changeLookAtMeFormVisible());
    });
    return arrive;
  }, [dispatch]);
  return <UnderWay />;
}

/**
 * The forms for likes with words. They stand once over all screens, and open for whoever
 * `changeLookAtMeFormVisible` or `changeLikeWithMessageFormVisible` names: no list or profile has one of its own.
 */
export function LikeForms() {
  const isMessageFormVisible = useAppSelector(isMessageFormVisibleSelector);
  const isLookAtMeFormVisible = useAppSelector(isLookAtMeFormVisibleSelector);
  const hasMessageForm = useOnceWanted(isMessageFormVisible);
  const hasLookAtMeForm = useOnceWanted(isLookAtMeFormVisible);
  return (
    <Suspense fallback={(isMessageFormVisible || isLookAtMeFormVisible) && <Coming />}>
      {hasMessageForm && <LikeWithMessageForm />}
      {hasLookAtMeForm && <LookAtMeForm />}
    </Suspense>
  );
}
