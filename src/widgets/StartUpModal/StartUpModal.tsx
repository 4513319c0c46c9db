import { ModalImage } from '@/components/ModalImage/ModalImage';
import {
  isForcePrivacyPolicySelector,
  isForceTermsOfServiceSelector,
  isForceUpdateSelector,
  loginBonusImageSelector,
} from '@/features/foregroundValidation/selectors';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';

import { Agreements } from './Agreements';
import { ForcedUpdate } from './ForcedUpdate';

const bonusWidth = Layout.screen.width - 78;

/** The one thing that the service demands or gives at the start, most pressing first. */
export function StartUpModal() {
  const isForceUpdate = useAppSelector(isForceUpdateSelector);
  const isForcePrivacyPolicy = useAppSelector(isForcePrivacyPolicySelector);
  const isForceTermsOfService = useAppSelector(isForceTermsOfServiceSelector);
  const loginBonusImage = useAppSelector(loginBonusImageSelector);

  if (isForceUpdate) return <ForcedUpdate />;
  if (isForcePrivacyPolicy || isForceTermsOfService) return <Agreements />;
  if (!loginBonusImage) return null;
  return <ModalImage visible image={loginBonusImage} width={bonusWidth} height={bonusWidth * 0.6} />;
}
