/*
 * Shows the three kinds of tab label in the catalogue, each in a scrolling bar of the same
 * translated tabs with the first one focused.
 */
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { TabBarBottomLabel, TabBarBottomLineLabel, TabBarLabel, type TabBarLabelProps } from './TabBarLabels';

const tabs = ['Recommended', 'NewUsers', 'NewestLogin'];

/**
 * Takes the label as a parameter and returns a component, so all three stories share the same bar
 * and differ only in the label.
 */
const barOf = (Label: ComponentType<TabBarLabelProps>) =>
  function Bar() {
    return (
      <ScrollView horizontal>
        {tabs.map((tab, index) => (
          <View key={tab} style={{ minWidth: 76 }}>
            <Label label={t(`searchResult.SearchResultWoman${tab}`)} focused={index === 0} labelCount={4} />
          </View>
        ))}
      </ScrollView>
    );
  };

export const stories: Stories = {
  TabBarLabel: barOf(TabBarLabel),
  TabBarBottomLabel: barOf(TabBarBottomLabel),
  TabBarBottomLineLabel: barOf(TabBarBottomLineLabel),
};
