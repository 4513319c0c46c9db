import { useController, type Control, type FieldValues } from 'react-hook-form';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import close from '@assets/icons/close_btn.webp';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { InputWithoutBorder, type InputProps } from '@/components/InputWithoutBorder/InputWithoutBorder';
import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    backgroundColor: theme.colors.searchTextInput.hex,
    borderRadius: 10 * unit,
  },
  // Round as the box around it, for the ring that browsers draw around the field in use.
  field: { paddingHorizontal: 10 * unit, borderRadius: 10 * unit },
  besideIcon: { paddingLeft: 20 * unit },
  besideButton: { paddingRight: 22 * unit },
  icon: { position: 'absolute', left: 7 * unit, pointerEvents: 'none' },
  iconImage: { width: 9 * unit, height: 9 * unit },
  button: { position: 'absolute', right: 0 },
  buttonArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  buttonImage: { width: 7 * unit, height: 7 * unit },
});

export interface SearchInputProps extends Omit<InputProps, 'style'> {
  /** Stands inside the field's left edge. */
  prefixImage?: ImageSourcePropType;
  /** Empties the field; without it there is no button for that. */
  onCancel?: () => void;
  /** Of the box that holds the field. */
  style?: StyleProp<ViewStyle>;
}

/** One line to search by, bound to a form. */
export function SearchInput({ prefixImage, onCancel, style, ...input }: SearchInputProps) {
  const { field } = useController<FieldValues>({ control: input.control as Control, name: input.name });
  return (
    <View style={[styles.box, style]}>
      <InputWithoutBorder
        {...input}
        style={[
          styles.field,
          prefixImage !== undefined && styles.besideIcon,
          onCancel && styles.besideButton,
        ]}
      />
      {prefixImage !== undefined && (
        <View style={styles.icon}>
          <Image source={prefixImage} resizeMode="contain" style={styles.iconImage} />
        </View>
      )}
      {onCancel && Boolean(field.value) && (
        <FadeInView duration={200} style={styles.button}>
          <Pressable accessibilityLabel={t('modalPopUp.Reset')} onPress={onCancel} style={styles.buttonArea}>
            <Image source={close} resizeMode="contain" style={styles.buttonImage} />
          </Pressable>
        </FadeInView>
      )}
    </View>
  );
}
