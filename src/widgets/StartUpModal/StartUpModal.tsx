/*
 * Picks at most one dialog from three store values: a forced update hides an open agreement, and
 * that hides the login bonus. When a more pressing one is settled, the next appears by itself.
 */
import { ModalImage } from '@/components/ModalImage/ModalImage';
import { isAgreementOpenSelector } from '@/features/agreements/selectors';
import { isForceUpdateSelector, loginBonusImageSelector } from '@/features/foregroundValidation/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';

import { Agreements } from './Agreements';
import { ForcedUpdate } from './ForcedUpdate';

/**
 * Worked out once, when the module loads. A screen 390 wide gives a picture of 312 by 187.2.
 */
const bonusWidth = Layout.screen.width - 78;

/** The one thing that the service demands or gives at the start, most pressing first. */
export function StartUpModal() {
  // All three selectors run before the first return, so the hooks keep their order whichever
  // dialog is drawn.
  const isForceUpdate = useAppSelector(isForceUpdateSelector);
  const isAgreementOpen = useAppSelector(isAgreementOpenSelector);
  const loginBonusImage = useAppSelector(loginBonusImageSelector);

  if (isForceUpdate) return <ForcedUpdate />;
  if (isAgreementOpen) return <Agreements />;
  if (!loginBonusImage) return null;
  return (
    <ModalImage
      visible
      name={t('startUpModal.LoginBonus')}
      image={loginBonusImage}
      width={bonusWidth}
      height={bonusWidth * 0.6}
    />
  );
}
