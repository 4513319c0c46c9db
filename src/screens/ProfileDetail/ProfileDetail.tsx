import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { Pager, type PagerHandle } from '@/components/Pager/Pager';
import { CalmContext } from '@/components/Pressable/CalmRows';
import { selectProfiles, type ListedMember } from '@/features/profileDetail/lists';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { navigateTo } from '@/routes/navigateTo';
import type { ProfileDetailParams, ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { FirstLikePrompt } from '@/widgets/PromoteNotificationModal/FirstLikePrompt';

import { HeaderLeft } from './HeaderLeft';
import { HeaderRight } from './HeaderRight';
import { ProfilePage } from './ProfilePage';
import { StyledHeader, StyledWrapper } from './styles';

/** The screen draws its own buttons over the photo. */
export const ProfileDetailOptions = { headerShown: false };

/** Everything else stays as it was for the member who was tapped. */
const paramsOf = (opened: ProfileDetailParams, member: ListedMember): ProfileDetailParams => ({
  ...opened,
  userId: member.userId,
  name: member.name,
  age: member.age,
  city: member.city,
  isOnline: member.isOnline,
  tweet: member.tweet,
  gender: member.gender,
  imageUrl: member.profileImageUrl ? { uri: member.profileImageUrl } : getDefaultAvatarIcon(member),
  incomingRelationMessage: member.incomingRelationMessage ?? null,
});

/** A member's profile. Opened from a list, it swipes on through the members that the list held then. */
export function ProfileDetail({ route }: ScreenProps<'ProfileDetail'>) {
  // A link from outside names the member by a text.
  const params = useMemo(() => ({ ...route.params, userId: Number(route.params.userId) }), [route.params]);
  const { searchResultsReducerKey: key, targetUserId, userId } = params;
  const pager = useRef<PagerHandle>(null);
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  // The screen may be gone back to with somebody else.
  const list = `${key} ${targetUserId} ${userId}`;
  const [opened, setOpened] = useState({ list: '', pages: [params], front: 0 });
  if (opened.list !== list) {
    const listed = selectProfiles(getState(), key, targetUserId).map((member) => paramsOf(params, member));
    const front = listed.findIndex((page) => page.userId === userId);
    setOpened(front < 0 ? { list, pages: [params], front: 0 } : { list, pages: listed, front });
  }
  const { pages, front } = opened;

  // A menu that opens in the middle of a turn would be the former member's, over the next one.
  const calmUntil = useRef(0);
  const turnTo = useCallback(
    (next: number) => {
      const page = pages.findIndex((one) => one.userId === next);
      if (page < 0) return;
      // The pager tells of its move a moment later.
      calmUntil.current = Date.now() + 200;
      pager.current?.turnTo(page);
    },
    [pages],
  );

  const isFocused = useIsFocused();
  const [isPinched, setPinched] = useState(false);
  const goBack = () =>
    params.transitionSource === TransitionSource.DailyPickup
      ? navigateTo(RouteName.DailyPickup, { refresh: false })
      : navigation.goBack();

  return (
    <StyledWrapper>
      <Pager
        key={list}
        ref={pager}
        count={pages.length}
        initialPage={front}
        onNearChange={(page) => setOpened((last) => ({ ...last, front: page }))}
        onMove={(isMoving) => (calmUntil.current = isMoving ? Infinity : 0)}
        onFrontChange={(page) => navigation.setParams({ frontUserId: pages[page]?.userId })}
        renderPage={(page, isInFront) => (
          <ProfilePage
            params={pages[page] ?? params}
            isInFront={isInFront}
            onTurnTo={turnTo}
            onPinchChange={setPinched}
          />
        )}
      />
      {!isPinched && (
        <StyledHeader $top={top} pointerEvents="box-none">
          <HeaderLeft onPress={goBack} />
          <CalmContext value={calmUntil}>
            <HeaderRight params={pages[front] ?? params} />
          </CalmContext>
        </StyledHeader>
      )}
      {/* One that closes by itself after the like leaves the question to the list below it. */}
      <FirstLikePrompt isActive={isFocused && params.transitionSource !== TransitionSource.ForceRecommend} />
    </StyledWrapper>
  );
}
