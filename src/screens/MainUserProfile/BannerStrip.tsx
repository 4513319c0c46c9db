/*
 * Draws the banners from the store in their stored order, leaving out those without a picture. A
 * press hands the banner's link to openContentLink, marked as coming from My Page.
 */
import { BannerImageButton } from '@/components/BannerImageButton/BannerImageButton';
import { bannerSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { AccessFrom } from '@/routes/billingPages';
import { openContentLink } from '@/routes/openContentLink';
import { useAppSelector } from '@/store/hooks';

import { StyledBannerAreaWrapper } from './styles';
import { TestId } from './testId';

/** What the service wants members to see. */
export function BannerStrip() {
  // A banner without a link gets no press handler, and one without text is read out as "see more".
  // The index in the key keeps two banners with the same picture apart.
  const banners = useAppSelector(bannerSelector);
  return (
    <StyledBannerAreaWrapper testID={TestId.BannerArea}>
      {banners.map(({ image, text, link, useExternalBrowser }, index) =>
        image ? (
          <BannerImageButton
            key={`${index} ${image}`}
            imageSource={{ uri: image }}
            accessibilityLabel={text || t('common.SeeMore')}
            testID={TestId.BannerImageButton}
            onPress={
              link
                ? () => void openContentLink(link, AccessFrom.MypageBanners, { useExternalBrowser })
                : undefined
            }
          />
        ) : null,
      )}
    </StyledBannerAreaWrapper>
  );
}
