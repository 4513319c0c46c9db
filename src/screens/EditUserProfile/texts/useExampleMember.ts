import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { fetchExampleUsersProfileRequested, resetProfile } from '@/features/profileDetail/actions';
import { exampleUserProfilesSelector, profileErrorSelector } from '@/features/profileDetail/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Any of `count` places, but not the last one again where there is another. */
export function anyBut(last: number | undefined, count: number, chance = Math.random()): number {
  const place = Math.floor(chance * count);
  return count > 1 && place === last ? (place + 1) % count : place;
}

/** The service chooses the example, so that its failure stands under no member's id. */
const nobody = -1;

/** Opens members who introduce themselves well, another one each time. */
export function useExampleMember() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const examples = useAppSelector(exampleUserProfilesSelector);
  const hasFailed = useAppSelector(profileErrorSelector(nobody)) !== undefined;
  const [isWanted, setWanted] = useState(false);
  const last = useRef<number>(undefined);

  // Whoever has gone on meanwhile wants none any more.
  if (isWanted && !isFocused) setWanted(false);
  // Each visit brings one more to choose from.
  useEffect(() => void dispatch(fetchExampleUsersProfileRequested()), [dispatch, isFocused]);

  const open = useEffectEvent(() => {
    const place = anyBut(last.current, examples.length);
    const { userId, name, age, city, images } = examples[place] ?? {};
    if (userId === undefined) return;
    last.current = place;
    navigateTo(RouteName.ExampleUserProfileDetail, {
      userId,
      name,
      age,
      city,
      imageUrl: images?.find(({ main }) => main)?.imageUrl,
      transitionSource: TransitionSource.Default,
      isExampleUser: true,
    });
  });
  const hasExamples = examples.length > 0;
  useEffect(() => {
    if (!isWanted) return;
    if (hasExamples) open();
    else if (hasFailed) showAlert(undefined, t('common.crash.Message'));
  }, [isWanted, hasExamples, hasFailed]);

  const showExample = () => {
    if (!hasExamples) {
      dispatch(resetProfile(nobody));
      dispatch(fetchExampleUsersProfileRequested());
    }
    setWanted(true);
  };
  return { showExample, isWaiting: isWanted && !hasExamples && !hasFailed };
}
