import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { CountedInput } from '@/components/CountedInput/CountedInput';
import { NextButton } from '@/components/NextButton/NextButton';
import { TextButton } from '@/components/TextButton/TextButton';
import { changeBegContentFormVisible } from '@/features/live/actions';
import { begContentFormVisibleSelector } from '@/features/live/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

const maxLength = 30;
const text = (key: string, fields?: { count: number }) => t(`live.beg.contentForm.${key}`, fields);

const styles = StyleSheet.create({
  panel: { padding: 10 * unit },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 * unit, marginTop: 8 * unit },
  send: { flex: 1 },
});

interface BegContentFormProps {
  defaultValue?: string;
  onSubmit: (content: string) => void;
}

/** What the caster wishes for, in her words. What she has typed stays until the wish changes while the form is closed. */
export function BegContentForm({ defaultValue = '', onSubmit }: BegContentFormProps) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(begContentFormVisibleSelector);
  const [{ content, start }, setTyped] = useState({ content: defaultValue, start: defaultValue });
  // The answer to her last wish may come while she writes the next one.
  if (start !== defaultValue) {
    setTyped({ content: isVisible ? content : defaultValue, start: defaultValue });
  }
  const close = () => dispatch(changeBegContentFormVisible(false));
  const send = () => {
    onSubmit(content.trim());
    close();
  };
  return (
    <BottomSheet isVisible={isVisible} name={text('Title')} onDismiss={close} onPressBeside={null}>
      <View style={styles.panel}>
        <CountedInput
          title={text('Title')}
          value={content}
          onChangeText={(typed) => setTyped({ content: typed, start })}
          placeholder={text('Placeholder')}
          maxLength={maxLength}
          remaining={(count) => text('WordsRemaining', { count })}
          autoFocus
          multiline
        />
        <View style={styles.buttons}>
          <TextButton text={text('Cancel')} onPress={close} />
          <NextButton onPress={send} disabled={content.trim() === ''} style={styles.send}>
            {text('Send')}
          </NextButton>
        </View>
      </View>
    </BottomSheet>
  );
}
