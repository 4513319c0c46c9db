import { ScrollView, StyleSheet, View } from 'react-native';

import question from '@assets/icons/chat/message_template/question.webp';

import { balanced } from '@/components/balanced';
import { CountedInput } from '@/components/CountedInput/CountedInput';
import { Image } from '@/components/Image/Image';
import { fieldScroller } from '@/components/KeyboardSpace/fieldScroller';
import { Text } from '@/components/Text/Text';
import { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';
import type { TemplateDraft } from '@/features/messageTemplate/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { TestId } from './testId';

const styles = StyleSheet.create({
  content: { gap: 8 * unit, paddingHorizontal: 10 * unit, paddingVertical: 8 * unit },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 4 * unit },
  setting: { flex: 1, fontWeight: theme.fontWeights.bold.numerical },
  help: { flexDirection: 'row', gap: 3 * unit },
  icon: { width: 9 * unit, height: 9 * unit },
  helpText: {
    flex: 1,
    color: theme.colors.secondaryText.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    lineHeight: 1.5 * theme.fontSizes.smaller.pixels,
  },
});

const remaining = (count: number) => t('settings.messageTemplateSetting.WordsRemaining', { count });

interface TemplateFormProps {
  template: TemplateDraft;
  isReadOnly: boolean;
  onType: (text: { title: string } | { body: string }) => void;
  onTurn: (isOn: boolean) => void;
}

/** One template: its name, its text, and whether first messages begin with it. */
export const TemplateForm = ({ template, isReadOnly, onType, onTurn }: TemplateFormProps) => (
  <ScrollView {...fieldScroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    {!isReadOnly && (
      <View style={styles.line}>
        <Text {...balanced} style={styles.setting}>
          {t('settings.messageTemplateSetting.SettingText')}
        </Text>
        <ToggleSwitcher
          id="changeInsertMessageSetting"
          accessibilityLabel={t('settings.messageTemplateSetting.SettingText')}
          isEnabled={template.isAutoApplied}
          onToggleSwitchHandler={onTurn}
          testID={TestId.ToggleSwitch}
        />
      </View>
    )}
    <CountedInput
      title={t('settings.messageTemplateSetting.Titles.MessageTemplate')}
      value={template.title}
      onChangeText={(title) => onType({ title })}
      placeholder={t('settings.messageTemplateSetting.Placeholder.Title')}
      maxLength={18}
      remaining={isReadOnly ? undefined : remaining}
      editable={!isReadOnly}
      testID={TestId.MessageTemplateInput}
    />
    <CountedInput
      multiline
      title={t('settings.messageTemplateSetting.Titles.ContentTemplate')}
      value={template.body}
      onChangeText={(body) => onType({ body })}
      // Blanks around a break would indent the next line.
      placeholder={t('settings.messageTemplateSetting.Placeholder.Content').replace(/ ?\n ?/g, '\n')}
      maxLength={250}
      remaining={isReadOnly ? undefined : remaining}
      editable={!isReadOnly}
      testID={TestId.MessageTemplateContent}
    />
    {!isReadOnly && (
      <View style={styles.help}>
        <Image source={question} resizeMode="contain" style={styles.icon} />
        <Text style={styles.helpText}>{t('settings.messageTemplateSetting.DescriptionText')}</Text>
      </View>
    )}
  </ScrollView>
);
