import { Gender } from '@/api/gender';
import { changeLikeWithMessageFormVisible, likeRequested } from '@/features/like/actions';
import { likeWithMessageFormPropSelector, visibleSelector } from '@/features/like/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

import { MessageSheet } from './MessageSheet';
import { useMatchMeanwhile } from './useMatchMeanwhile';

const testIds = {
  input: TestId.LikeWithMessageFromInput,
  cancel: TestId.LikeWithMessageFromCancelButton,
  send: TestId.LikeWithMessageFromSubmitButton,
};

/** A first like that comes with a few words, for members who found each other by a post or a genre. */
export function LikeWithMessageForm() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(visibleSelector);
  const addressee = useAppSelector(likeWithMessageFormPropSelector);
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const close = () => void dispatch(changeLikeWithMessageFormVisible());
  useMatchMeanwhile(isVisible ? addressee?.userId : undefined, close);
  return (
    <MessageSheet
      isVisible={isVisible}
      section="likeWithMessage"
      description={t(`profileDetail.likeWithMessage.${isMan ? 'DescriptionMan' : 'DescriptionWoman'}`, {
        likeCount: 1,
        point: 3,
      })}
      addressee={addressee ?? {}}
      draftKey={`likeWithMessage/${addressee?.userId}`}
      color={theme.colors.quorelPink.hex}
      testIds={testIds}
      onClose={close}
      onSend={(message) => {
        if (addressee) dispatch(likeRequested(addressee.userId, message, addressee.genreId));
        close();
      }}
    />
  );
}
