import type { CountryCode } from '@/api/servers';

import { currentLocale } from './currentLocale';

// Pictures with words in them. The language is the one of the start: a picture doesn't change while it is shown.
const language = currentLocale();
const inJapanese = language === 'ja';

export const ageCertificationAgePartSource: number = inJapanese
  ? require('@assets/backgrounds/age_certification/age_part.jpg')
  : require('@assets/backgrounds/age_certification/en/age_part.webp');
export const ageCertificationAgeTopSource: number = inJapanese
  ? require('@assets/backgrounds/age_certification/top.webp')
  : require('@assets/backgrounds/age_certification/en/top.webp');
export const selfCertificationTopSource: number = inJapanese
  ? require('@assets/backgrounds/self_certification/top.webp')
  : language === 'id'
    ? require('@assets/backgrounds/self_certification/id/top.webp')
    : require('@assets/backgrounds/self_certification/en/top.webp');
export const selfCertificationFemaleTopSource: number = inJapanese
  ? require('@assets/backgrounds/self_certification/female_top.webp')
  : language === 'id'
    ? require('@assets/backgrounds/self_certification/id/female_top.webp')
    : require('@assets/backgrounds/self_certification/en/female_top.webp');
export const onBoardingImages: readonly number[] = inJapanese
  ? [
      require('@assets/icons/genre/onboarding01.webp'),
      require('@assets/icons/genre/onboarding02.webp'),
      require('@assets/icons/genre/onboarding03.webp'),
      require('@assets/icons/genre/onboarding04.webp'),
    ]
  : [
      require('@assets/icons/genre/en/onboarding01.webp'),
      require('@assets/icons/genre/en/onboarding02.webp'),
      require('@assets/icons/genre/en/onboarding03.webp'),
      require('@assets/icons/genre/en/onboarding04.webp'),
    ];
export const genreRegisteredSource: number = inJapanese
  ? require('@assets/icons/genre/registered.webp')
  : require('@assets/icons/genre/en/registered.webp');
export const editProfileLearnMaleMainSource: number = inJapanese
  ? require('@assets/images/edit_profile/learn/male_main.webp')
  : require('@assets/images/edit_profile/learn/en/male_main.webp');
export const editProfileLearnFemaleMainSource: number = inJapanese
  ? require('@assets/images/edit_profile/learn/female_main.webp')
  : require('@assets/images/edit_profile/learn/en/female_main.webp');
export const editProfileLearnMaleSubSource: number = inJapanese
  ? require('@assets/images/edit_profile/learn/male_sub.webp')
  : require('@assets/images/edit_profile/learn/en/male_sub.webp');
export const editProfileLearnFemaleSubSource: number = inJapanese
  ? require('@assets/images/edit_profile/learn/female_sub.webp')
  : require('@assets/images/edit_profile/learn/en/female_sub.webp');
export const fevertimeComebackModaBgSource: number = inJapanese
  ? require('@assets/images/fevertime/fevertime_comeback_modal_bg_ja.webp')
  : require('@assets/images/fevertime/fevertime_comeback_modal_bg_en.webp');
export const fevertimeModalBgSource: number = inJapanese
  ? require('@assets/images/fevertime/fevertime_modal_bg_ja.webp')
  : require('@assets/images/fevertime/fevertime_modal_bg_en.webp');
export const goldMemberPrModalBackgroundSource: number = inJapanese
  ? require('@assets/images/my_page/gold_member_pr_modal/background.webp')
  : require('@assets/images/my_page/gold_member_pr_modal/en/background.webp');
export const goldMemberPrModalButtonSource: number = inJapanese
  ? require('@assets/images/my_page/gold_member_pr_modal/button.webp')
  : require('@assets/images/my_page/gold_member_pr_modal/en/button.webp');
export const pointPresent10ptSource: number = inJapanese
  ? require('@assets/images/point_present/point_present_10pt_ja.webp')
  : require('@assets/images/point_present/point_present_10pt_en.webp');
export const pointPresent50ptSource: number = inJapanese
  ? require('@assets/images/point_present/point_present_50pt_ja.webp')
  : require('@assets/images/point_present/point_present_50pt_en.webp');
export const free3daysProfileMovieSource: number = inJapanese
  ? require('@assets/images/profile_movie/free_3days_profile_movie.webp')
  : require('@assets/images/profile_movie/free_3days_profile_movie_en.webp');
export const friendIntoroductionFemaleToFemale29Source: number = inJapanese
  ? require('@assets/images/friend_introduction/female_to_female_29.webp')
  : require('@assets/images/friend_introduction/en/female_to_female_29.webp');
export const friendIntoroductionFemaleToFemale30Source: number = inJapanese
  ? require('@assets/images/friend_introduction/female_to_female_30.webp')
  : require('@assets/images/friend_introduction/en/female_to_female_30.webp');
export const friendIntoroductionFemaleToMale29Source: number = inJapanese
  ? require('@assets/images/friend_introduction/female_to_male_29.webp')
  : require('@assets/images/friend_introduction/en/female_to_male_29.webp');
export const friendIntoroductionFemaleToMale30Source: number = inJapanese
  ? require('@assets/images/friend_introduction/female_to_male_30.webp')
  : require('@assets/images/friend_introduction/en/female_to_male_30.webp');
export const friendIntoroductionMaleToFemaleSource: number = inJapanese
  ? require('@assets/images/friend_introduction/male_to_female.webp')
  : require('@assets/images/friend_introduction/en/male_to_female.webp');
export const friendIntoroductionMaleToMaleSource: number = inJapanese
  ? require('@assets/images/friend_introduction/male_to_male.webp')
  : require('@assets/images/friend_introduction/en/male_to_male.webp');
export const friendIntoroductionReceiveGiftButtonSource: number = inJapanese
  ? require('@assets/images/friend_introduction/receive_gift_button.webp')
  : require('@assets/images/friend_introduction/en/receive_gift_button.webp');
export const friendIntoroductionTitleSource: number = inJapanese
  ? require('@assets/images/friend_introduction/title.webp')
  : require('@assets/images/friend_introduction/en/title.webp');

type Country = { country_code?: CountryCode | null } | null | undefined;

/** Members in Indonesia sign up with their e-mail address, whatever language their phone speaks. */
const versionFor = (country: Country) =>
  country?.country_code === 'ID' ? 'id' : currentLocale() === 'ja' ? 'ja' : 'en';

const registrationStep3Headers: Record<'id' | 'ja' | 'en', number> = {
  id: require('@assets/images/registration/registration_step3_header_id.webp'),
  ja: require('@assets/images/registration/registration_step3_header_ja.webp'),
  en: require('@assets/images/registration/registration_step3_header_en.webp'),
};
export const registrationStep3HeaderSource = (country: Country) =>
  registrationStep3Headers[versionFor(country)];

/** By language, as Indonesians read English rather than Japanese. */
export const superLikePromotionHeaderSource: number = inJapanese
  ? require('@assets/images/likes/super_like_promotion_modal_header_ja.webp')
  : language === 'pt'
    ? require('@assets/images/likes/super_like_promotion_modal_header_pt.webp')
    : require('@assets/images/likes/super_like_promotion_modal_header_en.webp');
export const startInstantDateHeaderSource: number = inJapanese
  ? require('@assets/images/meetup/start-instant-date-modal-header-ja.webp')
  : language === 'pt'
    ? require('@assets/images/meetup/start-instant-date-modal-header-pt.webp')
    : require('@assets/images/meetup/start-instant-date-modal-header-en.webp');
export const instantDateFreeSource: number = inJapanese
  ? require('@assets/icons/meet-up-post/instant_date_free_ja.webp')
  : language === 'pt'
    ? require('@assets/icons/meet-up-post/instant_date_free_pt.webp')
    : require('@assets/icons/meet-up-post/instant_date_free_en.webp');
export const instantDateTitleSource: number = inJapanese
  ? require('@assets/images/meetup/instant-date-title-ja.webp')
  : language === 'pt'
    ? require('@assets/images/meetup/instant-date-title-pt.webp')
    : require('@assets/images/meetup/instant-date-title-en.webp');
/** How two members come to a date. */
export const appointmentHelpSource: number = inJapanese
  ? require('@assets/images/appointment/appointment_modal_ja.webp')
  : language === 'pt'
    ? require('@assets/images/appointment/appointment_modal_pt.webp')
    : require('@assets/images/appointment/appointment_modal_en.webp');
