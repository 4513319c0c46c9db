import { Suspense, useState } from 'react';

import { lazyPart } from '@/components/lazyPart';
import { visibleSelector as isMessageFormVisibleSelector } from '@/features/like/selectors';
import { visibleSelector as isLookAtMeFormVisibleSelector } from '@/features/lookAtMe/selectors';
import { useAppSelector } from '@/store/hooks';

const LikeWithMessageForm = lazyPart(async () => (await import('./LikeWithMessageForm')).LikeWithMessageForm);
const LookAtMeForm = lazyPart(async () => (await import('./LookAtMeForm')).LookAtMeForm);

function useOnceWanted(isWanted: boolean) {
  const [wasWanted, setWanted] = useState(isWanted);
  if (isWanted && !wasWanted) setWanted(true);
  return wasWanted;
}

/**
 * The forms for likes with words. They stand once over all screens, and open for whoever
 * `changeLookAtMeFormVisible` or `changeLikeWithMessageFormVisible` names: no list or profile has one of its own.
 */
export function LikeForms() {
  const hasMessageForm = useOnceWanted(useAppSelector(isMessageFormVisibleSelector));
  const hasLookAtMeForm = useOnceWanted(useAppSelector(isLookAtMeFormVisibleSelector));
  return (
    <Suspense fallback={null}>
      {hasMessageForm && <LikeWithMessageForm />}
      {hasLookAtMeForm && <LookAtMeForm />}
    </Suspense>
  );
}
