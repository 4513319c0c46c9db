/*
 * Shows a tab's icon in front, at rest and with a badge, sized for a bar of six tabs.
 */
import home from '@assets/icons/bottom_tab/home.webp';
import message from '@assets/icons/bottom_tab/message.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { BottomBarIcon } from './BottomBarIcon';

/**
 * `label` is the key of a text here. The stories replace it after the spread with `t(talk.label)`,
 * so it is translated at each render.
 */
const talk = { imageSource: message, label: 'main.tab.Talk', tabCount: 6 };

export const stories: Stories = {
  'In front': () => <BottomBarIcon focused imageSource={home} label={t('main.tab.Home')} tabCount={6} />,
  'Not in front': () => <BottomBarIcon {...talk} label={t(talk.label)} focused={false} />,
  'With news': () => <BottomBarIcon {...talk} label={t(talk.label)} focused={false} badge="N" />,
  'Many unread': () => <BottomBarIcon {...talk} label={t(talk.label)} focused={false} badge="99+" />,
};
