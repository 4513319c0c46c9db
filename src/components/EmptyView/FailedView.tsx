/*
 * Wraps the empty view with default texts and a default picture for a failed load, and makes its
 * button a retry.
 */
import search from '@assets/icons/empty_view/search.webp';

import { expectSecondPress } from '@/components/PressGuard/secondPress';
import { t } from '@/localization/translate';

import { EmptyView, type EmptyViewProps } from './EmptyView';

/**
 * The defaults step in only for undefined, so a null imageSource shows no picture and an empty
 * title no title.
 */
interface FailedViewProps extends Pick<EmptyViewProps, 'imageSource' | 'title' | 'caption'> {
  onRetry: () => void;
}

/** Stands where something couldn't be loaded, and tries again. */
export const FailedView = ({
  title = t('emptyView.failed.Title'),
  caption = t('emptyView.failed.Caption'),
  imageSource = search,
  onRetry,
}: FailedViewProps) => (
  <EmptyView
    imageSource={imageSource}
    title={title}
    caption={caption}
    buttonText={t('emptyView.failed.Button')}
    onPress={() => {
      expectSecondPress();
      onRetry();
    }}
  />
);
