/*
 * Draws one pressable row for each entry of `components`, in the order that list already has. A
 * press hands the next screen the name alone, by which it finds the entry again.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { List } from '@/components/List/List';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

import { components } from './stories';

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
});

/** All components of the client by name. */
export function ComponentList() {
  // The type leaves screen names and params unchecked: 'Component' and `name` must match the
  // navigator and its linking path in `Root.tsx`.
  const navigation = useNavigation<{ navigate: (screen: string, params: object) => void }>();
  return (
    <List
      data={components}
      keyExtractor={({ name }) => name}
      renderItem={({ item: { name } }) => (
        <Pressable
          accessibilityRole="link"
          onPress={() => navigation.navigate('Component', { name })}
          style={styles.row}
        >
          <Text>{name}</Text>
        </Pressable>
      )}
    />
  );
}
