/*
 * Chooses, for each picture with words in it, the version in the member's language, and exports it
 * ready for use. The language is read once while the module loads; each export then passes its
 * four versions through the same helper, which falls back on English. So the exports are plain
 * constants: a later change of language doesn't reach them until the module is loaded again.
 * Japanese versions often lie at the root of a folder with the others in subfolders, but some sets
 * tell the languages apart by a suffix instead.
 */
import { currentLocale } from './currentLocale';

/**
 * The languages that have pictures. Since own takes a Record over this type, adding a language
 * here makes the compiler ask for its version in each call below. The phone's language may be
 * another one: for "fr" the lookup in own finds nothing and gives versions.en.
 */
type Language = 'ja' | 'en' | 'id' | 'pt';

// The language is the one of the start: a picture doesn't change while it is shown.
const language = currentLocale();

/** Of a picture with words in it, the version that the member can read. */
const own = <Picture>(versions: Record<Language, Picture>): Picture =>
  versions[language as Language] ?? versions.en;

/**
 * The paths here and below are written out in full because the bundler collects pictures from
 * literal require calls; a path put together from the language at run time would not be found. The
 * Japanese picture is a .jpg, the other three are .webp, so the extension can't be derived either.
 */
export const ageCertificationAgePartSource: number = own({
  ja: require('@assets/backgrounds/age_certification/age_part.jpg'),
  en: require('@assets/backgrounds/age_certification/en/age_part.webp'),
  id: require('@assets/backgrounds/age_certification/id/age_part.webp'),
  pt: require('@assets/backgrounds/age_certification/pt/age_part.webp'),
});
/**
 * Lies in the same folders as the age part above, but here the Japanese version is a .webp too.
 */
export const ageCertificationAgeTopSource: number = own({
  ja: require('@assets/backgrounds/age_certification/top.webp'),
  en: require('@assets/backgrounds/age_certification/en/top.webp'),
  id: require('@assets/backgrounds/age_certification/id/top.webp'),
  pt: require('@assets/backgrounds/age_certification/pt/top.webp'),
});
/**
 * The general top picture of the self certification; the one for women is an export of its own, so
 * the caller chooses between them and own decides the language alone.
 */
export const selfCertificationTopSource: number = own({
  ja: require('@assets/backgrounds/self_certification/top.webp'),
  en: require('@assets/backgrounds/self_certification/en/top.webp'),
  id: require('@assets/backgrounds/self_certification/id/top.webp'),
  pt: require('@assets/backgrounds/self_certification/pt/top.webp'),
});
/**
 * Has the same folders as the general top picture and differs from it in the file name.
 */
export const selfCertificationFemaleTopSource: number = own({
  ja: require('@assets/backgrounds/self_certification/female_top.webp'),
  en: require('@assets/backgrounds/self_certification/en/female_top.webp'),
  id: require('@assets/backgrounds/self_certification/id/female_top.webp'),
  pt: require('@assets/backgrounds/self_certification/pt/female_top.webp'),
});
/**
 * Here own chooses a whole list, so pages of two languages can't be mixed. The position in the
 * list is the page: index 0 is onboarding01 and index 3 is onboarding04. Keep the lists equally
 * long and in the same order, because the type number[] doesn't check either. The list is readonly
 * since its users share one array.
 */
export const onBoardingImages: readonly number[] = own({
  ja: [
    require('@assets/icons/genre/onboarding01.webp'),
    require('@assets/icons/genre/onboarding02.webp'),
    require('@assets/icons/genre/onboarding03.webp'),
    require('@assets/icons/genre/onboarding04.webp'),
  ],
  en: [
    require('@assets/icons/genre/en/onboarding01.webp'),
    require('@assets/icons/genre/en/onboarding02.webp'),
    require('@assets/icons/genre/en/onboarding03.webp'),
    require('@assets/icons/genre/en/onboarding04.webp'),
  ],
  id: [
    require('@assets/icons/genre/id/onboarding01.webp'),
    require('@assets/icons/genre/id/onboarding02.webp'),
    require('@assets/icons/genre/id/onboarding03.webp'),
    require('@assets/icons/genre/id/onboarding04.webp'),
  ],
  pt: [
    require('@assets/icons/genre/pt/onboarding01.webp'),
    require('@assets/icons/genre/pt/onboarding02.webp'),
    require('@assets/icons/genre/pt/onboarding03.webp'),
    require('@assets/icons/genre/pt/onboarding04.webp'),
  ],
});
/**
 * Shares its folders with the onboarding pages, with Japanese at the root of genre.
 */
export const genreRegisteredSource: number = own({
  ja: require('@assets/icons/genre/registered.webp'),
  en: require('@assets/icons/genre/en/registered.webp'),
  id: require('@assets/icons/genre/id/registered.webp'),
  pt: require('@assets/icons/genre/pt/registered.webp'),
});
/**
 * The main and sub pictures for men and women are four exports, because own knows the language but
 * not who is looking; the caller has to pick the right one.
 */
export const editProfileLearnMaleMainSource: number = own({
  ja: require('@assets/images/edit_profile/learn/male_main.webp'),
  en: require('@assets/images/edit_profile/learn/en/male_main.webp'),
  id: require('@assets/images/edit_profile/learn/id/male_main.webp'),
  pt: require('@assets/images/edit_profile/learn/pt/male_main.webp'),
});
/**
 * The counterpart of the male main picture, from the same four folders.
 */
export const editProfileLearnFemaleMainSource: number = own({
  ja: require('@assets/images/edit_profile/learn/female_main.webp'),
  en: require('@assets/images/edit_profile/learn/en/female_main.webp'),
  id: require('@assets/images/edit_profile/learn/id/female_main.webp'),
  pt: require('@assets/images/edit_profile/learn/pt/female_main.webp'),
});
/**
 * Goes with the male main picture; both use the language read at the start, so the pair can't
 * differ in language.
 */
export const editProfileLearnMaleSubSource: number = own({
  ja: require('@assets/images/edit_profile/learn/male_sub.webp'),
  en: require('@assets/images/edit_profile/learn/en/male_sub.webp'),
  id: require('@assets/images/edit_profile/learn/id/male_sub.webp'),
  pt: require('@assets/images/edit_profile/learn/pt/male_sub.webp'),
});
/**
 * Goes with the female main picture in the same way.
 */
export const editProfileLearnFemaleSubSource: number = own({
  ja: require('@assets/images/edit_profile/learn/female_sub.webp'),
  en: require('@assets/images/edit_profile/learn/en/female_sub.webp'),
  id: require('@assets/images/edit_profile/learn/id/female_sub.webp'),
  pt: require('@assets/images/edit_profile/learn/pt/female_sub.webp'),
});
/**
 * From here some sets keep their languages in one folder and mark them with a suffix, Japanese
 * included. A new version has to follow the pattern of its own set.
 */
export const fevertimeComebackModaBgSource: number = own({
  ja: require('@assets/images/fevertime/fevertime_comeback_modal_bg_ja.webp'),
  en: require('@assets/images/fevertime/fevertime_comeback_modal_bg_en.webp'),
  id: require('@assets/images/fevertime/fevertime_comeback_modal_bg_id.webp'),
  pt: require('@assets/images/fevertime/fevertime_comeback_modal_bg_pt.webp'),
});
/**
 * Differs from the comeback background by the missing "comeback" in the file name, so take care
 * not to swap the two when replacing files.
 */
export const fevertimeModalBgSource: number = own({
  ja: require('@assets/images/fevertime/fevertime_modal_bg_ja.webp'),
  en: require('@assets/images/fevertime/fevertime_modal_bg_en.webp'),
  id: require('@assets/images/fevertime/fevertime_modal_bg_id.webp'),
  pt: require('@assets/images/fevertime/fevertime_modal_bg_pt.webp'),
});
/**
 * Background and button of this modal are separate pictures. Both need a version for a new
 * language, or the compiler rejects the call that lacks one.
 */
export const goldMemberPrModalBackgroundSource: number = own({
  ja: require('@assets/images/my_page/gold_member_pr_modal/background.webp'),
  en: require('@assets/images/my_page/gold_member_pr_modal/en/background.webp'),
  id: require('@assets/images/my_page/gold_member_pr_modal/id/background.webp'),
  pt: require('@assets/images/my_page/gold_member_pr_modal/pt/background.webp'),
});
/**
 * Has the words of the button drawn into it, so a new wording means a new picture in four
 * languages, not a change in the dictionaries.
 */
export const goldMemberPrModalButtonSource: number = own({
  ja: require('@assets/images/my_page/gold_member_pr_modal/button.webp'),
  en: require('@assets/images/my_page/gold_member_pr_modal/en/button.webp'),
  id: require('@assets/images/my_page/gold_member_pr_modal/id/button.webp'),
  pt: require('@assets/images/my_page/gold_member_pr_modal/pt/button.webp'),
});
/**
 * The amount is part of the picture: this one is for 10 points, and another amount needs its own
 * set of four files.
 */
export const pointPresent10ptSource: number = own({
  ja: require('@assets/images/point_present/point_present_10pt_ja.webp'),
  en: require('@assets/images/point_present/point_present_10pt_en.webp'),
  id: require('@assets/images/point_present/point_present_10pt_id.webp'),
  pt: require('@assets/images/point_present/point_present_10pt_pt.webp'),
});
/**
 * The same set for 50 points. Nothing here ties the picture to the points really given, so the
 * caller must match them.
 */
export const pointPresent50ptSource: number = own({
  ja: require('@assets/images/point_present/point_present_50pt_ja.webp'),
  en: require('@assets/images/point_present/point_present_50pt_en.webp'),
  id: require('@assets/images/point_present/point_present_50pt_id.webp'),
  pt: require('@assets/images/point_present/point_present_50pt_pt.webp'),
});
/**
 * A mixed pattern: the Japanese file has no suffix, while the other three end in _en, _id and _pt.
 */
export const free3daysProfileMovieSource: number = own({
  ja: require('@assets/images/profile_movie/free_3days_profile_movie.webp'),
  en: require('@assets/images/profile_movie/free_3days_profile_movie_en.webp'),
  id: require('@assets/images/profile_movie/free_3days_profile_movie_id.webp'),
  pt: require('@assets/images/profile_movie/free_3days_profile_movie_pt.webp'),
});
/**
 * Lies in the same folder as the picture above, but here the Japanese file does carry its suffix,
 * _ja.
 */
export const appealMovieHelpSource: number = own({
  ja: require('@assets/images/profile_movie/upload_appeal_movie_modal_ja.webp'),
  en: require('@assets/images/profile_movie/upload_appeal_movie_modal_en.webp'),
  id: require('@assets/images/profile_movie/upload_appeal_movie_modal_id.webp'),
  pt: require('@assets/images/profile_movie/upload_appeal_movie_modal_pt.webp'),
});
/**
 * The pictures for introducing a friend are split by the sexes in their names, and those from a
 * woman also by 29 and 30. Which of them applies is for the caller to decide; here it is settled
 * only in which language it is shown.
 */
export const friendIntoroductionFemaleToFemale29Source: number = own({
  ja: require('@assets/images/friend_introduction/female_to_female_29.webp'),
  en: require('@assets/images/friend_introduction/en/female_to_female_29.webp'),
  id: require('@assets/images/friend_introduction/id/female_to_female_29.webp'),
  pt: require('@assets/images/friend_introduction/pt/female_to_female_29.webp'),
});
/**
 * The 30 counterpart of the picture above, from the same folders.
 */
export const friendIntoroductionFemaleToFemale30Source: number = own({
  ja: require('@assets/images/friend_introduction/female_to_female_30.webp'),
  en: require('@assets/images/friend_introduction/en/female_to_female_30.webp'),
  id: require('@assets/images/friend_introduction/id/female_to_female_30.webp'),
  pt: require('@assets/images/friend_introduction/pt/female_to_female_30.webp'),
});
/**
 * From a woman to a man; like the pair above it comes as 29 and 30.
 */
export const friendIntoroductionFemaleToMale29Source: number = own({
  ja: require('@assets/images/friend_introduction/female_to_male_29.webp'),
  en: require('@assets/images/friend_introduction/en/female_to_male_29.webp'),
  id: require('@assets/images/friend_introduction/id/female_to_male_29.webp'),
  pt: require('@assets/images/friend_introduction/pt/female_to_male_29.webp'),
});
/**
 * The 30 counterpart of the picture above. The two differ in a single digit of the path, which is
 * easily missed when copying a block.
 */
export const friendIntoroductionFemaleToMale30Source: number = own({
  ja: require('@assets/images/friend_introduction/female_to_male_30.webp'),
  en: require('@assets/images/friend_introduction/en/female_to_male_30.webp'),
  id: require('@assets/images/friend_introduction/id/female_to_male_30.webp'),
  pt: require('@assets/images/friend_introduction/pt/female_to_male_30.webp'),
});
/**
 * From a man there is one picture for each sex of the friend, without the split into 29 and 30.
 */
export const friendIntoroductionMaleToFemaleSource: number = own({
  ja: require('@assets/images/friend_introduction/male_to_female.webp'),
  en: require('@assets/images/friend_introduction/en/male_to_female.webp'),
  id: require('@assets/images/friend_introduction/id/male_to_female.webp'),
  pt: require('@assets/images/friend_introduction/pt/male_to_female.webp'),
});
/**
 * Completes the pair for men.
 */
export const friendIntoroductionMaleToMaleSource: number = own({
  ja: require('@assets/images/friend_introduction/male_to_male.webp'),
  en: require('@assets/images/friend_introduction/en/male_to_male.webp'),
  id: require('@assets/images/friend_introduction/id/male_to_male.webp'),
  pt: require('@assets/images/friend_introduction/pt/male_to_male.webp'),
});
/**
 * A button with its words drawn in, so readers of the screen by voice need a label from elsewhere.
 */
export const friendIntoroductionReceiveGiftButtonSource: number = own({
  ja: require('@assets/images/friend_introduction/receive_gift_button.webp'),
  en: require('@assets/images/friend_introduction/en/receive_gift_button.webp'),
  id: require('@assets/images/friend_introduction/id/receive_gift_button.webp'),
  pt: require('@assets/images/friend_introduction/pt/receive_gift_button.webp'),
});
/**
 * The title is a picture too, and is chosen like the rest of this set by folder, with Japanese at
 * the root.
 */
export const friendIntoroductionTitleSource: number = own({
  ja: require('@assets/images/friend_introduction/title.webp'),
  en: require('@assets/images/friend_introduction/en/title.webp'),
  id: require('@assets/images/friend_introduction/id/title.webp'),
  pt: require('@assets/images/friend_introduction/pt/title.webp'),
});
/**
 * Marks the language by a suffix with an underscore, Japanese included.
 */
export const superLikePromotionHeaderSource: number = own({
  ja: require('@assets/images/likes/super_like_promotion_modal_header_ja.webp'),
  en: require('@assets/images/likes/super_like_promotion_modal_header_en.webp'),
  id: require('@assets/images/likes/super_like_promotion_modal_header_id.webp'),
  pt: require('@assets/images/likes/super_like_promotion_modal_header_pt.webp'),
});
/**
 * The files under meetup are written with hyphens, in the suffix as well: "-ja", not "_ja".
 */
export const startInstantDateHeaderSource: number = own({
  ja: require('@assets/images/meetup/start-instant-date-modal-header-ja.webp'),
  en: require('@assets/images/meetup/start-instant-date-modal-header-en.webp'),
  id: require('@assets/images/meetup/start-instant-date-modal-header-id.webp'),
  pt: require('@assets/images/meetup/start-instant-date-modal-header-pt.webp'),
});
/**
 * Belongs to the icons, not to meetup, and is written with underscores. For a phone in French it
 * is instant_date_free_en.webp.
 */
export const instantDateFreeSource: number = own({
  ja: require('@assets/icons/meet-up-post/instant_date_free_ja.webp'),
  en: require('@assets/icons/meet-up-post/instant_date_free_en.webp'),
  id: require('@assets/icons/meet-up-post/instant_date_free_id.webp'),
  pt: require('@assets/icons/meet-up-post/instant_date_free_pt.webp'),
});
/**
 * Back in the meetup folder, and so with hyphens again.
 */
export const instantDateTitleSource: number = own({
  ja: require('@assets/images/meetup/instant-date-title-ja.webp'),
  en: require('@assets/images/meetup/instant-date-title-en.webp'),
  id: require('@assets/images/meetup/instant-date-title-id.webp'),
  pt: require('@assets/images/meetup/instant-date-title-pt.webp'),
});
/** How two members come to a date. */
export const appointmentHelpSource: number = own({
  ja: require('@assets/images/appointment/appointment_modal_ja.webp'),
  en: require('@assets/images/appointment/appointment_modal_en.webp'),
  id: require('@assets/images/appointment/appointment_modal_id.webp'),
  pt: require('@assets/images/appointment/appointment_modal_pt.webp'),
});
/**
 * Chosen by folder, with the Japanese version at the root of lack_of_point_modal.
 */
export const pointPassModeHelpSource: number = own({
  ja: require('@assets/images/lack_of_point_modal/point_pass_mode_help.webp'),
  en: require('@assets/images/lack_of_point_modal/en/point_pass_mode_help.webp'),
  id: require('@assets/images/lack_of_point_modal/id/point_pass_mode_help.webp'),
  pt: require('@assets/images/lack_of_point_modal/pt/point_pass_mode_help.webp'),
});
