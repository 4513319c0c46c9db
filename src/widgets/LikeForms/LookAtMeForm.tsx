import {
  changeLookAtMeFormVisible,
  lookAtMeRequested,
  lookAtMeSummaryRequested,
} from '@/features/lookAtMe/actions';
import {
  lookAtMeFormPropSelector,
  lookAtMeSummaryFormPropSelector,
  visibleSelector,
} from '@/features/lookAtMe/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { MessageSheet } from './MessageSheet';
import { useMatchMeanwhile } from './useMatchMeanwhile';

const testIds = {
  input: TestId.LookAtMeFromInput,
  cancel: TestId.LookAtMeFromCancelButton,
  send: TestId.LookAtMeFromSubmitButton,
};

/** A like that stands out, for one member or for all that the service proposes. Those it proposes cost nothing. */
export function LookAtMeForm() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(visibleSelector);
  const one = useAppSelector(lookAtMeFormPropSelector);
  const several = useAppSelector(lookAtMeSummaryFormPropSelector);
  const isProposed = !one || one.from === 'super_like_promotion';
  const close = () => void dispatch(changeLookAtMeFormVisible());
  useMatchMeanwhile(isVisible && !isProposed ? one?.userId : undefined, close);
  return (
    <MessageSheet
      isVisible={isVisible}
      section="lookAtMeForm"
      description={
        isProposed
          ? t('profileDetail.lookAtMeForm.SuperLikeSummaryDesctiption')
          : t('profileDetail.lookAtMeForm.Description', { point: 5 })
      }
      addressee={one ?? { ...several, userId: several?.userIds[0] }}
      draftKey={one ? `lookAtMeForm/${one.userId}` : 'lookAtMeForm'}
      color={theme.colors.lookAtMeRed.hex}
      testIds={testIds}
      onClose={close}
      onSend={(message) => {
        if (one) dispatch(lookAtMeRequested(one.userId, message, one.genreId, one.from));
        else if (several) dispatch(lookAtMeSummaryRequested(several.userIds, message));
        close();
      }}
    />
  );
}
