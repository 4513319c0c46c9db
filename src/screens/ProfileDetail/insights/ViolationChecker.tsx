import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import plusIcon from '@assets/icons/quorel_plus_icon.webp';

import { LinkText } from '@/components/LinkText/LinkText';
import { Pressable } from '@/components/Pressable/Pressable';
import { useReducedMotion } from '@/components/useReducedMotion';
import { isPlanUnsureSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { fetchSafetyCheckRequest } from '@/features/profileDetail/actions';
import { SafetyCheckTerm } from '@/features/profileDetail/safetyCheckTerm';
import {
  profileSelector,
  safetyCheckExpireAtSelector,
  safetyCheckRequestingSelector,
  safetyCheckSelector,
} from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Closed } from './Closed';
import {
  linkText,
  StyledArrow,
  StyledCard,
  StyledLine,
  StyledNote,
  StyledNotes,
  StyledPlus,
  StyledPlusIcon,
  StyledPlusText,
  StyledTitle,
} from './styles';
import { ViolationCheckerThreeModal } from './ViolationCheckerThreeModal';
import { ViolationCategory } from './Violations';

const { SafetyCheckOneMonth, SafetyCheckThreeMonth, SafetyCheckQuorelPlus } = SafetyCheckTerm;

/** The categories appear one after the other; the last two together, however many there are. */
const appearance = { steps: 5, delay: 10, duration: 4000 };

function useAppearance(term: string | null | undefined) {
  const [progress] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  useEffect(() => {
    progress.setValue(isStill ? appearance.steps : 0);
    if (isStill) return undefined;
    const fade = Animated.timing(progress, {
      toValue: appearance.steps,
      delay: appearance.delay,
      duration: appearance.duration,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start();
    return () => fade.stop();
  }, [progress, isStill, term]);
  return (index: number) => {
    const step = Math.min(index, appearance.steps - 1);
    return progress.interpolate({
      inputRange: [step, step + 1],
      outputRange: [0, 1],
      extrapolate: 'clamp',
    });
  };
}

const text = (key: string, params?: Record<string, string | number>) => t(`violationCheck.${key}`, params);

const monthsOf: Partial<Record<string, number>> = {
  [SafetyCheckOneMonth]: 1,
  [SafetyCheckThreeMonth]: 3,
  [SafetyCheckQuorelPlus]: undefined,
};

const openPlus = () => openBilling(BillingWebPageDictionary.PurchaseQuorelPlus);

/** What the plus membership has to do with it: it pays for the check, or it would. */
function PlusLine({ isMember }: { isMember: boolean }) {
  const line = (label: string, end?: ReactNode) => (
    <>
      <StyledPlusIcon source={plusIcon} />
      <StyledPlusText>{text(label)}</StyledPlusText>
      {end}
    </>
  );
  if (isMember) return <StyledPlus>{line('QuorelPlusApplying')}</StyledPlus>;
  return (
    <Pressable accessibilityRole="link" onPress={openPlus}>
      <StyledPlus>{line('QuorelPlusSubscription', <StyledArrow source={arrow} />)}</StyledPlus>
    </Pressable>
  );
}

/** What other members reported about a man, for a woman who has bought a term of it. */
export function ViolationChecker({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const isPlusMember = useAppSelector(myProfileSelector)?.quorelPlusMember ?? false;
  const held = useAppSelector(profileSelector(userId))?.safetyCheckReason;
  const safetyCheck = useAppSelector(safetyCheckSelector(userId));
  const expireAt = useAppSelector(safetyCheckExpireAtSelector(userId));
  const isRequesting = useAppSelector(safetyCheckRequestingSelector(userId));
  const isPlanUnsure = useAppSelector(isPlanUnsureSelector);
  const [isExtending, setExtending] = useState(false);
  const opacityOf = useAppearance(held);

  const term = isPlusMember ? SafetyCheckQuorelPlus : (held as SafetyCheckTerm | null | undefined);
  // Without a term it would be a purchase.
  const fetch = () => void (term && dispatch(fetchSafetyCheckRequest(userId, term)));
  const arrive = useEffectEvent(fetch);
  useEffect(() => arrive(), []);
  // The plus membership shows more. Nothing is asked for when one ends: that could be a purchase.
  const [wasPlusMember] = useState(isPlusMember);
  useEffect(() => {
    if (isPlusMember && !wasPlusMember) arrive();
  }, [isPlusMember, wasPlusMember]);

  if (!safetyCheck) {
    return <Closed text={t('profileDetail.failed.Retry')} isOpening={isRequesting} onPress={fetch} />;
  }
  const month = isPlusMember ? 3 : monthsOf[held ?? ''];
  return (
    <>
      {safetyCheck.length > 0 && (
        <StyledCard>
          <StyledLine>
            <StyledTitle>{text('Title')}</StyledTitle>
            {month && <StyledNote>{text('Near', { month })}</StyledNote>}
          </StyledLine>
          {safetyCheck.map(({ name, user_violation_info_detail: details }, index) => (
            <Animated.View key={name} style={{ opacity: opacityOf(index) }}>
              <ViolationCategory
                name={name}
                findings={details.map((detail) => `${detail.name} ${text('Case', { count: detail.count })}`)}
                none={text('NoViolation')}
              />
            </Animated.View>
          ))}
          {!isPlusMember && held === SafetyCheckOneMonth && (
            <LinkText style={linkText} onPress={() => setExtending(true)}>
              {text('MoreThreeMonth')}
            </LinkText>
          )}
          <PlusLine isMember={isPlusMember} />
        </StyledCard>
      )}
      <StyledNotes>
        {expireAt ? <StyledNote>{`${text('ExpireDate')} : ${expireAt}`}</StyledNote> : null}
        <StyledNote>{text('Caption')}</StyledNote>
      </StyledNotes>
      <ViolationCheckerThreeModal
        // Whoever has got the plus membership meanwhile has nothing to pay.
        visible={isExtending && !isPlusMember}
        isBusy={isRequesting || isPlanUnsure}
        onPressLaterButton={() => setExtending(false)}
        onPressUseButtonHandler={() =>
          dispatch(
            fetchSafetyCheckRequest(
              userId,
              SafetyCheckThreeMonth,
              (succeeded) => succeeded && setExtending(false),
            ),
          )
        }
      />
    </>
  );
}
