import banner from '@assets/banner/mypage_live_banner.webp';

import type { Stories } from '@/catalogue/stories';

import { BannerImageButton } from './BannerImageButton';

export const stories: Stories = { Banner: () => <BannerImageButton imageSource={banner} /> };
