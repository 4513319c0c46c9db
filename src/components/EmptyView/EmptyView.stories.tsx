/*
 * Catalogue entries that draw the empty view with search texts, once with picture and button and
 * once with neither.
 */
import { View } from 'react-native';

import search from '@assets/icons/empty_view/search.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { EmptyView, type EmptyViewProps } from './EmptyView';

/**
 * The view's min-height of 100% needs a parent of definite height to resolve against, which 480
 * gives it here.
 */
const InList = (props: EmptyViewProps) => (
  <View style={{ height: 480 }}>
    <EmptyView {...props} />
  </View>
);

export const stories: Stories = {
  full: () => (
    <InList
      imageSource={search}
      title={t('emptyView.searchResult.Title')}
      caption={t('emptyView.searchResult.Caption')}
      buttonText={t('emptyView.searchResult.Button')}
    />
  ),
  'title and caption': () => (
    <InList title={t('emptyView.searchResult.Title')} caption={t('emptyView.searchResult.Caption')} />
  ),
};
