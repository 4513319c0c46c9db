import { useEffect, useState } from 'react';

import alert from '@assets/icons/alert/alert.webp';

import { t } from '@/localization/translate';
import { announce } from '@/platform/announce/announce';

import { StyledAlertImage, StyledAlertText, StyledAlertWrapper } from './styles';

const noticeMs = 3000;

/** For a row of a list in which only some may be ticked: whether its notice shows, and what shows it for a while. */
export function useLimitNotice(isBlocked: boolean) {
  const [notice, setNotice] = useState({ shown: false, isBlocked });
  if (notice.isBlocked !== isBlocked) setNotice({ shown: false, isBlocked });
  useEffect(() => {
    if (!notice.shown) return undefined;
    const timer = setTimeout(() => setNotice((last) => ({ ...last, shown: false })), noticeMs);
    return () => clearTimeout(timer);
  }, [notice.shown]);
  return [notice.shown, () => setNotice({ shown: true, isBlocked })] as const;
}

/** Says how many may be ticked; laid over the right end of the box that holds it. */
export function LimitNotice({ count }: { count: number | undefined }) {
  const text = t('common.alert.YouCanSelectUpTo', { count });
  // Its row has a name of its own, which phones read in place of what stands in it.
  useEffect(() => announce(text), [text]);
  return (
    <StyledAlertWrapper testID="AlertIcon" pointerEvents="none">
      <StyledAlertImage source={alert} resizeMode="contain" />
      <StyledAlertText>{text}</StyledAlertText>
    </StyledAlertWrapper>
  );
}
