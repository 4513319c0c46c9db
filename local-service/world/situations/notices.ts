import type { Situations } from './types.ts';

export const noticeSituations: Situations = {
  'update required': {
    about: 'this version of the client is too old',
    apply: (world) => void (world.notices.forceVersionUp = true),
  },
  'new terms': {
    about: 'the terms of service changed',
    apply: (world) => void (world.notices.forceTermsOfService = true),
  },
  'new privacy policy': {
    about: 'the privacy policy changed',
    apply: (world) => void (world.notices.forcePrivacyPolicy = true),
  },
  'login bonus': {
    about: 'the first visit of the day gives points',
    apply: (world) => void (world.notices.loginBonus = true),
  },
  advertised: {
    about: 'the service advertises between and above its members',
    apply: (world) => void (world.notices.advertisements = true),
  },
  'unread notice': {
    about: 'nobody has read the welcome yet',
    apply: (world) => void (world.notices.unread = true),
  },
  'premium look': {
    about: 'gold and VIP men see their home in its own colours',
    apply: (world) =>
      void world.notices.featureFlags.push({ name: 'user_list_gold_vip_color_enabled', enabled: true }),
  },
};
