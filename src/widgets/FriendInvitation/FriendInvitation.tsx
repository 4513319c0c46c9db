/*
 * Shows the question first and, if the member says yes, the code input in the same modal. Both
 * faces close it through the store, which reaches this component as `visible`; once the modal is
 * fully hidden, `goOn` leads to the next step of the registration.
 */
import { useState } from 'react';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { KarteView } from '@/features/karte/views';
import { goToNextStep } from '@/features/profileRegistration/actions';
import { Step } from '@/features/profileRegistration/steps';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { CodeFace } from './CodeFace';
import { QuestionFace } from './QuestionFace';
import { StyledCard, StyledMargin } from './styles';

/**
 * The owner decides on `visible`; the component never hides itself.
 */
export interface FriendInvitationProps {
  visible: boolean;
  /** The code that the input starts with. */
  defaultValue?: string;
  /** Begins with the code instead of the question. */
  inputOnly?: boolean;
}

/** Asks a new member once whether a friend invited them. Whatever the answer, their profile comes next. */
export function FriendInvitation({ visible, defaultValue, inputOnly = false }: FriendInvitationProps) {
  const dispatch = useAppDispatch();
  // `inputOnly` is read at mounting only; a later change of it has no effect.
  const [isEntering, setEntering] = useState(inputOnly);
  useKarteTracking(isEntering ? KarteView.friendInviteInput : KarteView.friendInviteTerminal, visible);

  // Runs after the fading, so the card doesn't switch back to the question while it can still be
  // seen.
  const goOn = () => {
    setEntering(false);
    dispatch(goToNextStep(Step.PointPresent, true));
  };
  return (
    <FadeModal
      name={t(`friendInvitation.${isEntering ? 'InputTitle' : 'MainText'}`)}
      isVisible={visible}
      onHidden={goOn}
      testID="FriendInvitation"
    >
      <StyledMargin>
        <StyledCard>
          {isEntering ? (
            <CodeFace defaultValue={defaultValue} />
          ) : (
            <QuestionFace onInvited={() => setEntering(true)} />
          )}
        </StyledCard>
      </StyledMargin>
    </FadeModal>
  );
}
