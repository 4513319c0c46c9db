/*
 * Finds a catalogue entry by the name in the route and draws its stories below each other, each
 * under its own name.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { theme } from '@/theme/theme';

import { components } from './stories';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.backgroundColor.hex },
  content: { padding: 16, paddingBottom: 48 },
  name: { marginTop: 16, marginBottom: 6, color: theme.colors.greyText.hex, fontSize: 12 },
  state: { padding: 12, borderRadius: 12, backgroundColor: theme.colors.white.hex },
});

/** One component in all its states. */
export function ComponentScreen({ route }: { route: { params?: object } }) {
  const name = route.params && 'name' in route.params ? route.params.name : undefined;
  // An unknown or absent name gives an empty record, and so an empty screen instead of an error.
  // `load` runs again at each render, but a module is evaluated once, so the stories stay the same
  // components and keep their state.
  const stories = components.find((component) => component.name === name)?.load() ?? {};
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {Object.entries(stories).map(([state, Story]) => (
        <View key={state}>
          <Text style={styles.name}>{state}</Text>
          <View style={styles.state} testID={state}>
            <Story />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}
