/*
 * Asks for one short text in a modal with a cancel and a submit button. The modal passes all its
 * props to a card, which keeps the typed text in its own state and hands it over only through
 * onSubmit. Whether the text counts as an answer is worked out on each render and governs the
 * button and the keyboard's done key alike. Showing and hiding are up to the caller, through
 * isVisible.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextInput, type InputHandle } from '@/components/TextInput/TextInput';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  card: {
    width: '86%',
    maxWidth: 312,
    padding: 8 * unit,
    borderRadius: 10 * unit,
    backgroundColor: colors.white.hex,
  },
  title: {
    marginTop: 4 * unit,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  input: {
    minHeight: 48,
    marginTop: 8 * unit,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.textBorder.hex,
    borderRadius: 8,
  },
  count: {
    marginTop: 2 * unit,
    color: colors.greyText.hex,
    fontSize: fontSizes.smallest.pixels,
    textAlign: 'right',
  },
  buttons: { flexDirection: 'row', gap: 4 * unit, marginTop: 6 * unit },
  button: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4 * unit,
    borderRadius: 24,
    backgroundColor: colors.backgroundGray.hex,
  },
  submit: { backgroundColor: colors.quorelPurple.hex },
  waiting: { opacity: 0.4 },
  cancelText: {
    color: colors.secondaryText.hex,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  submitText: { color: colors.white.hex, fontWeight: fontWeights.bold.numerical, textAlign: 'center' },
});

export interface PromptDialogProps {
  isVisible: boolean;
  title: string;
  /** What stands in the field at first. */
  initialText?: string;
  /**
   * Limits the field and is the second number of the counter below it, as in 4/12.
   */
  maxLength: number;
  submitText: string;
  /** An answer is being dealt with: a further press does nothing. */
  isBusy?: boolean;
  /**
   * Called by the cancel button and also when the modal itself is dismissed.
   */
  onCancel: () => void;
  /** Neither an empty text nor the one from the beginning is an answer. The caller closes the dialog. */
  onSubmit: (text: string) => void;
}

/**
 * A component of its own, so that the text and the first focus belong to the mounting of the
 * content inside the modal.
 */
function Card({
  title,
  initialText = '',
  maxLength,
  submitText,
  isBusy,
  onCancel,
  onSubmit,
}: PromptDialogProps) {
  // Reads initialText at mount only: a later change of that prop leaves the typed text as it is,
  // but isAnswer then compares with the new one.
  const [text, setText] = useState(initialText);
  const field = useRef<InputHandle>(null);
  // Runs once at mount; on every render it would pull the focus back from the buttons.
  useEffect(() => field.current?.focus(), []);
  // With "2026" at first, "2026" and an empty field are refused and "2027" is accepted. While
  // isBusy is true nothing is, which keeps one answer from being sent twice.
  const isAnswer = text !== '' && text !== initialText && !isBusy;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      <TextInput
        ref={field}
        accessibilityLabel={title}
        value={text}
        onChangeText={setText}
        maxLength={maxLength}
        returnKeyType="done"
        onSubmitEditing={() => isAnswer && onSubmit(text)}
        style={styles.input}
      />
      <Text style={styles.count}>{`${text.length}/${maxLength}`}</Text>
      <View style={styles.buttons}>
        <Pressable onPress={onCancel} style={styles.button}>
          <Text style={styles.cancelText}>{t('common.Cancel')}</Text>
        </Pressable>
        <Pressable
          aria-busy={isBusy}
          disabled={!isAnswer}
          onPress={() => onSubmit(text)}
          style={[styles.button, styles.submit, !isAnswer && styles.waiting]}
        >
          <Text style={styles.submitText}>{submitText}</Text>
        </Pressable>
      </View>
    </View>
  );
}

/** Asks for a short text. Phones have no such dialog in common. */
export const PromptDialog = (props: PromptDialogProps) => (
  <FadeModal isVisible={props.isVisible} name={props.title} onDismiss={props.onCancel} onPressBeside={null}>
    <Card {...props} />
  </FadeModal>
);
