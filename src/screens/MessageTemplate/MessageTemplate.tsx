import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FailedView } from '@/components/EmptyView/FailedView';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { FootSpace } from '@/components/KeyboardSpace/FootSpace';
import { Spinner } from '@/components/Spinner/Spinner';
import { useNews } from '@/components/useNews';
import { fetchListMessageTemplateRequested } from '@/features/messageTemplate/actions';
import {
  failedSelector,
  isListStaleSelector,
  messageTemplatesSelector,
  requestingSelector,
  succeededSelector,
} from '@/features/messageTemplate/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';

import { TemplateList } from './TemplateList';
import { TestId } from './testId';

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    borderTopWidth: 1,
    borderTopColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
  waiting: { flex: 1 },
});

/** The texts that a member keeps for messages, to be written, or to be taken for an answer. */
export function MessageTemplate({ route }: ScreenProps<'MessageTemplate'>) {
  const dispatch = useAppDispatch();
  const templates = useAppSelector(messageTemplatesSelector);
  const hasFailed = useAppSelector(failedSelector);
  const isSaved = useNews(useAppSelector(succeededSelector));
  const isStale = useAppSelector(isListStaleSelector);
  const [hasBegun, setBegun] = useState(false);
  if (templates && !isStale && !hasBegun) setBegun(true);
  const isSaving = useAppSelector(requestingSelector);
  const fetch = () => void dispatch(fetchListMessageTemplateRequested());

  const fetchMissing = useEffectEvent(() => {
    if (!hasBegun) fetch();
  });
  useEffect(() => {
    if (!isSaving) fetchMissing();
  }, [isSaving]);

  return (
    <View style={styles.screen} testID={TestId.Wrapper}>
      <ToastWhenDone
        isDone={isSaved}
        message={t('settings.messageTemplateSetting.Saved')}
        onCompletion={() => goBackFrom(RouteName.MessageTemplate)}
      />
      {templates && hasBegun ? (
        <TemplateList type={route.params?.type ?? 'edit'} held={templates} isSaved={isSaved} />
      ) : hasFailed ? (
        <FailedView onRetry={fetch} />
      ) : (
        <Spinner style={styles.waiting} />
      )}
      <FootSpace />
      <DarkIndicator loading={isSaving} />
    </View>
  );
}

export const MessageTemplateOptions = (): NativeStackNavigationOptions => ({
  ...commonNavigatorScreenOption(),
  headerShown: true,
  headerTitleAlign: 'center',
  title: t('settings.messageTemplateSetting.ScreenHeaderName'),
  headerLeft: () => <GoBackCloseButton testID={TestId.CloseMessageTemplateCrossButton} />,
});
