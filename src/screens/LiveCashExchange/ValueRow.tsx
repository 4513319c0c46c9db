import { Image, View, type TextInputProps } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextInput } from '@/components/TextInput/TextInput';

import { rowStyles } from './styles';

interface ValueRowProps {
  label: string;
  value?: string;
  /** The figure that counts. */
  isGreat?: boolean;
  /** Opens what the value is chosen from. */
  onPress?: () => void;
}

/** A name on the left and what it stands for on the right. */
export function ValueRow({ label, value = '', isGreat = false, onPress }: ValueRowProps) {
  const content = (
    <>
      <Text style={rowStyles.label}>{label}</Text>
      <Text style={[rowStyles.value, isGreat && rowStyles.great]}>{value}</Text>
      {onPress && <Image source={arrow} resizeMode="contain" style={rowStyles.arrow} />}
    </>
  );
  if (!onPress) return <View style={rowStyles.row}>{content}</View>;
  return (
    <Pressable accessibilityLabel={`${label}, ${value}`} onPress={onPress} style={rowStyles.row}>
      {content}
    </Pressable>
  );
}

/** Such a row whose right side is typed. */
export const InputRow = ({ label, ...input }: TextInputProps & { label: string }) => (
  <View style={rowStyles.row}>
    <Text style={rowStyles.label}>{label}</Text>
    <TextInput {...input} accessibilityLabel={label} style={[rowStyles.value, rowStyles.input]} />
  </View>
);
