import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import arrow from '@assets/icons/arrow/arrow-angle-down-icon.webp';

import { Gender } from '@/api/gender';
import { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { CountedInput } from '@/components/CountedInput/CountedInput';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FailedView } from '@/components/EmptyView/FailedView';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { NextButton } from '@/components/NextButton/NextButton';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { SelectableList } from '@/components/SelectableList/SelectableList';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { Spinner } from '@/components/Spinner/Spinner';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchMemoCategoriesRequested,
  fetchMemoRequested,
  resetMemo,
  saveMemoRequested,
} from '@/features/memo/actions';
import type { MemoCategory } from '@/features/memo/records';
import {
  memoCategoriesSelector,
  memoStandingSelector,
  myMemoSelector,
  requestingSelector,
  saveSucceededSelector,
} from '@/features/memo/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { unit } from '@/theme/theme';
import { openPartner } from '@/widgets/ChatHeader/openPartner';

import {
  StyledArrow,
  StyledCategory,
  StyledCategoryName,
  StyledDescription,
  StyledMember,
  StyledName,
  StyledScreen,
  StyledScroller,
  StyledTitle,
} from './styles';
import { TestId } from './testId';

const longest = 500;
const pictureSide = 29.5 * unit;

type Params = ScreenProps<'Memo'>['route']['params'];

function Member({ userId, name, age, city, profileImageUrl, isDeletedUser }: Params) {
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const gender = isMan ? Gender.Woman : Gender.Man;
  const partner = { userId, userName: name, age, city, profileImageUrl, isDeletedUser, gender };
  return (
    <StyledMember accessibilityLabel={name ?? t('common.Photo')} onPress={() => openPartner(partner)}>
      <Portrait
        imageUrl={{ uri: profileImageUrl }}
        gender={gender}
        age={age}
        userId={userId}
        side={pictureSide}
      />
      <StyledName numberOfLines={1}>{name}</StyledName>
    </StyledMember>
  );
}

interface CategoryFieldProps {
  chosen: MemoCategory | undefined;
  onChoose: (category: MemoCategory) => void;
}

function CategoryField({ chosen, onChoose }: CategoryFieldProps) {
  const categories = useAppSelector(memoCategoriesSelector);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const name = chosen?.name ?? t('memo.SelectPlaceholder');
  return (
    <View>
      <StyledTitle>{t('memo.CategoryTitle')}</StyledTitle>
      <StyledCategory
        accessibilityLabel={`${t('memo.CategoryTitle')}: ${name}`}
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
        testID={TestId.CategorySelect}
      >
        <StyledCategoryName $isChosen={chosen !== undefined}>{name}</StyledCategoryName>
        <StyledArrow source={arrow} />
      </StyledCategory>
      <BottomPopUpModule
        isModalVisible={isOpen}
        menuTitle={t('memo.SelectMenuTitle')}
        isCancelButtonVisible
        onCancelModalHandler={close}
      >
        <SelectableList
          isSingleOption
          selectableListDataType={SelectableListDataType.Memo}
          data={categories.map((category) => ({ ...category, isSelected: category.id === chosen?.id }))}
          onValueChange={({ id, name: label }) => onChoose({ id, name: label })}
          onDoneModalHandler={close}
          testID={TestId.CategorySelectableList}
        />
      </BottomPopUpModule>
    </View>
  );
}

interface MemoDraft {
  typed?: string;
  chosen?: MemoCategory;
}

/** What the member writes stays until it is saved, whatever arrives meanwhile. */
function MemoForm({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const memo = useAppSelector(myMemoSelector);
  const categories = useAppSelector(memoCategoriesSelector);
  const isSaving = useAppSelector(requestingSelector);
  const isSaved = useAppSelector(saveSucceededSelector);
  const [draft] = useState(() => draftOf<MemoDraft>(`memo/${userId}`));
  const [typed, setTyped] = useState(draft?.typed);
  const [chosen, setChosen] = useState(draft?.chosen);

  const category = chosen ?? categories.find(({ id }) => id === memo?.categoryId);
  const body = typed ?? memo?.body ?? '';
  const isChanged =
    (typed !== undefined && typed !== memo?.body) || (chosen !== undefined && chosen.id !== memo?.categoryId);
  useKeepDraft<MemoDraft>(
    `memo/${userId}`,
    () => (isChanged && !isSaved ? { typed, chosen } : undefined),
    requestingSelector,
  );

  const save = () => {
    Keyboard.dismiss();
    dispatch(
      saveMemoRequested({
        saveType: memo ? 'update' : 'create',
        userId,
        memoId: memo?.id,
        // Also where the categories haven't come, or the stored one would be lost.
        categoryId: chosen?.id ?? memo?.categoryId ?? undefined,
        body,
      }),
    );
  };
  return (
    <>
      <CategoryField chosen={category} onChoose={setChosen} />
      <CountedInput
        multiline
        title={t('memo.BodyTitle')}
        value={body}
        onChangeText={setTyped}
        placeholder={t('memo.BodyPlaceholder', { count: longest })}
        maxLength={longest}
        remaining={(count) => t('memo.WordsRemaining', { count })}
        testID={TestId.BodyInput}
      />
      <StyledDescription>{t('memo.Description')}</StyledDescription>
      <NextButton disabled={!isChanged || isSaving || isSaved} onPress={save}>
        {t('common.Save')}
      </NextButton>
    </>
  );
}

function OpenMemo(member: Params) {
  const { userId } = member;
  const dispatch = useAppDispatch();
  const standing = useAppSelector(memoStandingSelector);
  const isSaving = useAppSelector(requestingSelector);
  const isSaved = useAppSelector(saveSucceededSelector);
  useEffect(() => {
    dispatch(fetchMemoRequested(userId));
    if (memoCategoriesSelector(getState()).length === 0) dispatch(fetchMemoCategoriesRequested());
    return () => void dispatch(resetMemo());
  }, [dispatch, userId]);

  return (
    <StyledScreen>
      <ToastWhenDone
        isDone={isSaved}
        message={t('memo.Saved')}
        onCompletion={() => goBackFrom(RouteName.Memo)}
      />
      {/* What would be added now is gone when the screen closes. */}
      <StyledScroller testID={TestId.Wrapper} pointerEvents={isSaved ? 'none' : 'auto'}>
        <Member {...member} />
        {standing === 'known' && <MemoForm userId={userId} />}
        {standing === 'fetching' && <Spinner />}
        {standing === 'failed' && <FailedView onRetry={() => dispatch(fetchMemoRequested(userId))} />}
      </StyledScroller>
      <FootSpace />
      <DarkIndicator loading={isSaving} />
    </StyledScreen>
  );
}

/** The one private memo about a member. */
export const Memo = ({ route: { params } }: ScreenProps<'Memo'>) => (
  <OpenMemo key={params.userId} {...params} />
);

export const MemoOptions = ({ route }: ScreenProps<'Memo'>): NativeStackNavigationOptions => ({
  title: route.params.name ?? '',
  headerBackButtonDisplayMode: 'minimal',
});
