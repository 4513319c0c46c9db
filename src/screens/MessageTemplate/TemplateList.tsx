import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CarouselPagination } from '@/components/CarouselPagination/CarouselPagination';
import { NextButton } from '@/components/NextButton/NextButton';
import { Pager } from '@/components/Pager/Pager';
import type { DraftKey } from '@/features/drafts/actions';
import { draftOf, useKeepDraft } from '@/features/drafts/useKeepDraft';
import { setInstantDateMessage } from '@/features/meetUp/offers/actions';
import { insertMessageTemplate, insertMessageTemplateRequested } from '@/features/messageTemplate/actions';
import type { MessageTemplate } from '@/features/messageTemplate/records';
import { requestingSelector } from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import type { RouteParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { afterTurning, listToSave, MaxSlideLength, slideOf, type Edits } from './slides';
import { TemplateForm } from './TemplateForm';
import { TestId } from './testId';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  button: { marginHorizontal: 10 * unit, marginTop: 2 * unit, marginBottom: 8 * unit },
});

const buttonTexts = { edit: 'Save', edit_and_insert: 'SavePush', readonly: 'UseTemplate' } as const;

interface TemplatesDraft {
  slide: number;
  edits: Edits;
}

interface TemplateListProps {
  type: NonNullable<RouteParams['MessageTemplate']['type']>;
  held: readonly MessageTemplate[];
  isSaved: boolean;
}

/** The member's templates side by side, with empty pages for new ones. What was typed stays on its page. */
export function TemplateList({ type, held, isSaved }: TemplateListProps) {
  const dispatch = useAppDispatch();
  const isReadOnly = type === 'readonly';
  // Only what is saved can be taken for an answer.
  const draftKey: DraftKey = isReadOnly ? 'messageTemplates/readonly' : 'messageTemplates';
  const [draft] = useState(() => draftOf<TemplatesDraft>(draftKey) ?? { slide: 0, edits: { texts: {} } });
  const [slide, setSlide] = useState(draft.slide);
  const [edits, setEdits] = useState(draft.edits);
  const isSaving = useAppSelector(requestingSelector);

  useKeepDraft<TemplatesDraft>(
    draftKey,
    () => (isSaved ? undefined : { slide, edits }),
    isReadOnly ? undefined : requestingSelector,
  );

  const { title, body, isAutoApplied } = slideOf(held, edits, slide);

  const press = () => {
    if (isReadOnly) {
      dispatch(setInstantDateMessage(body));
      goBackFrom(RouteName.MessageTemplate);
      return;
    }
    dispatch(insertMessageTemplateRequested(listToSave(held, edits, slide), body, isAutoApplied));
    if (type === 'edit_and_insert') dispatch(insertMessageTemplate(body));
  };

  return (
    // What would be added to a saved text is gone when the screen closes.
    <View style={styles.screen} pointerEvents={isSaved ? 'none' : 'auto'}>
      <Pager
        count={MaxSlideLength}
        initialPage={draft.slide}
        onNearChange={setSlide}
        onFrontChange={() => setEdits((now) => afterTurning(held, now))}
        renderPage={(page) => (
          <TemplateForm
            template={slideOf(held, edits, page)}
            isReadOnly={isReadOnly}
            onType={(text) =>
              setEdits(({ texts, turned }) => ({
                texts: { ...texts, [page]: { ...texts[page], ...text } },
                turned,
              }))
            }
            onTurn={(isOn) => setEdits(({ texts }) => ({ texts, turned: { slide: page, isOn } }))}
          />
        )}
      />
      <CarouselPagination
        dotsLength={MaxSlideLength}
        activeDotIndex={slide}
        inactiveDotColor={theme.colors.offlineDot.hex}
        inactiveDotOpacity={1}
      />
      <NextButton
        disabled={body === '' || (!isReadOnly && title === '') || isSaved}
        loading={isSaving}
        onPress={press}
        testID={isReadOnly ? undefined : TestId.SaveButton}
        style={styles.button}
      >
        {t(`settings.messageTemplateSetting.${buttonTexts[type]}`)}
      </NextButton>
    </View>
  );
}
