import { useCallback, useEffect } from 'react';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { MissingOptions } from '@/components/MissingOptions/MissingOptions';
import {
  fetchExampleSentencesRequested,
  useExampleSentence as chooseExample,
} from '@/features/exampleSentence/actions';
import { exampleSentencesSelector } from '@/features/exampleSentence/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  StyledBar,
  StyledExample,
  StyledExampleText,
  StyledScene,
  StyledScroller,
  StyledTitle,
  StyledUse,
  StyledUseText,
} from './styles';

/** Texts that a member may begin from. */
export function ExampleSentence({ route }: ScreenProps<'ExampleSentence'>) {
  const dispatch = useAppDispatch();
  const { exampleSentenceKind } = route.params;
  const examples = useAppSelector(exampleSentencesSelector);
  const { requesting, error } = useAppSelector((state) => state.exampleSentence);
  const ask = useCallback(
    () => void dispatch(fetchExampleSentencesRequested(exampleSentenceKind)),
    [dispatch, exampleSentenceKind],
  );
  useEffect(ask, [ask]);

  const take = (value: string) => {
    dispatch(chooseExample({ exampleSentenceKind, value }));
    goBackFrom(RouteName.ExampleSentence);
  };

  return (
    <StyledScene>
      <StyledBar>
        <GoBackCloseButton testID="CloseButton" />
      </StyledBar>
      <StyledScroller>
        <StyledTitle>{t(`exampleSentence.${exampleSentenceKind}Title`)}</StyledTitle>
        {(requesting || error) && <MissingOptions isLoading={requesting} onRetry={ask} />}
        {examples.map(({ value }) => (
          <StyledExample key={value}>
            <StyledExampleText>{value}</StyledExampleText>
            <StyledUse onPress={() => take(value)}>
              <StyledUseText>{t('exampleSentence.UseThisExample')}</StyledUseText>
            </StyledUse>
          </StyledExample>
        ))}
      </StyledScroller>
    </StyledScene>
  );
}
