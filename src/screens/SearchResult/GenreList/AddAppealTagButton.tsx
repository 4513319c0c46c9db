import { FloatingPill } from '@/components/FloatingPill/FloatingPill';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';

/** Lies over the genres and leads to those of the member. */
export const AddAppealTagButton = () => (
  <FloatingPill text={t('genreList.SettingTag')} onPress={() => navigateTo(RouteName.EditAppealTag)} />
);
