/*
 * Draws a title, a text input and, where asked for, a button that empties it and a line with the
 * room left. The text belongs to the caller: typing and clearing both go out through onChangeText,
 * and the count is worked out from the value that comes back. An editable field also gets a bar
 * above the keyboard, tied to it by an id. Props that aren't picked out by name go straight to the
 * input.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';

import closer from '@assets/icons/closer/closer.webp';

import { Image } from '@/components/Image/Image';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextInput } from '@/components/TextInput/TextInput';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The padding of withClear equals the width of clear, so long text doesn't run beneath the cross;
 * change the two together. The cross is small, but the pressable area fills the whole height of
 * the field.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 3 * unit, fontWeight: fontWeights.bold.numerical },
  input: {
    minHeight: 24 * unit,
    paddingHorizontal: 6 * unit,
    paddingVertical: 5 * unit,
    borderWidth: 1,
    borderRadius: 4 * unit,
    borderColor: colors.textBorder.hex,
  },
  lines: { minHeight: 70 * unit, lineHeight: 24, textAlignVertical: 'top' },
  withClear: { paddingRight: 22 * unit },
  clear: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 22 * unit,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { width: 8 * unit, height: 8 * unit },
  readOnly: { color: colors.greyText.hex, backgroundColor: colors.backgroundGray.hex },
  remaining: {
    marginTop: 2 * unit,
    color: colors.greyText.hex,
    fontSize: fontSizes.smaller.pixels,
    textAlign: 'right',
  },
});

interface CountedInputProps {
  /**
   * Seen above the field and also read out as its accessibility label.
   */
  title: string;
  /**
   * Counted by its length in UTF-16 units, so many an emoji takes two. With maxLength 18 and six
   * letters, remaining gets 12; a value that is already too long gives it a negative number.
   */
  value: string;
  /**
   * Also called with an empty text when the clear button is pressed.
   */
  onChangeText: (text: string) => void;
  placeholder?: string;
  /** The field takes no more. */
  maxLength: number;
  /** Says how much still fits; without it the field says nothing. */
  remaining?: (count: number) => string;
  multiline?: boolean;
  /**
   * When false, the field turns grey and the bar above the keyboard is left out.
   */
  editable?: boolean;
  /** One press empties it. */
  isClearable?: boolean;
  /** For one that the member has just asked for. */
  autoFocus?: boolean;
  testID?: string;
}

/** A titled field that tells how much can still be written into it. */
export function CountedInput({
  title,
  value,
  maxLength,
  remaining,
  multiline = false,
  editable = true,
  isClearable = false,
  ...input
}: CountedInputProps) {
  // Unique to this field, so that several on one screen don't share a bar.
  const accessoryId = useId();
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <View>
        <TextInput
          {...input}
          value={value}
          maxLength={maxLength}
          multiline={multiline}
          editable={editable}
          accessibilityLabel={title}
          inputAccessoryViewID={accessoryId}
          style={[
            styles.input,
            multiline && styles.lines,
            !editable && styles.readOnly,
            isClearable && styles.withClear,
          ]}
        />
        {isClearable && value !== '' && (
          <Pressable
            accessibilityLabel={t('modalPopUp.Reset')}
            onPress={() => input.onChangeText('')}
            style={styles.clear}
          >
            <Image source={closer} style={styles.cross} />
          </Pressable>
        )}
      </View>
      {remaining && <Text style={styles.remaining}>{remaining(maxLength - value.length)}</Text>}
      {editable && <KeyboardDoneBar nativeID={accessoryId} />}
    </View>
  );
}
