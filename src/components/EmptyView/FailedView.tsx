import { t } from '@/localization/translate';

import { EmptyView, type EmptyViewProps } from './EmptyView';

interface FailedViewProps extends Pick<EmptyViewProps, 'imageSource' | 'title' | 'caption'> {
  onRetry: () => void;
}

/** Stands where something couldn't be loaded, and tries again. */
export const FailedView = ({
  title = t('emptyView.failed.Title'),
  caption = t('emptyView.failed.Caption'),
  onRetry,
  ...picture
}: FailedViewProps) => (
  <EmptyView
    {...picture}
    title={title}
    caption={caption}
    buttonText={t('emptyView.failed.Button')}
    onPress={onRetry}
  />
);
