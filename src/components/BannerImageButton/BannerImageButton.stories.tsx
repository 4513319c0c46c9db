/*
 * Shows a banner with a picture from the local service, which must be running for it to appear.
 */
import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { BannerImageButton } from './BannerImageButton';

export const stories: Stories = {
  Banner: () => (
    <BannerImageButton imageSource={memberPicture(101)} accessibilityLabel={t('likes.buttons.Match')} />
  ),
};
