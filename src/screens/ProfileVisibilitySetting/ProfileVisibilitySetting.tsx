/*
 * Connects the age grid to the store: it loads the stored ages, opens them in a sheet and sends
 * the new choice. Members who lack the needed plan can open the sheet as well, but Save shows them
 * an alert that leads to billing instead. Visibility of the sheet is derived from what was asked
 * for, what is loaded and how the last save ended, so it can appear or return without another
 * press.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { NextButton } from '@/components/NextButton/NextButton';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchBlacklistAgesRequest,
  setBlacklistAgesRequest,
} from '@/features/profileVisibilitySetting/actions';
import {
  blacklistAgesSelector,
  isFetchBlacklistAgesRequestingSelector,
  isFetchBlacklistAgesSucceededSelector,
  isSetBlacklistAgesRequestingSelector,
  isSetBlacklistAgesSucceededSelector,
} from '@/features/profileVisibilitySetting/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, openBilling } from '@/routes/billingPages';
import { staticPicture } from '@/routes/staticPicture';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

import type { Chosen } from './ages';
import { AgeSelection } from './AgeSelection';
import { missingPlan } from './plan';

const styles = StyleSheet.create({
  content: { paddingTop: 10 * unit, paddingBottom: 20 * unit },
  foot: { paddingVertical: 5 * unit, paddingHorizontal: 8 * unit },
});

const text = (key: string) => t(`settings.profileVisibilitySetting.${key}`);

/** Where members choose the ages to which their profile isn't shown. */
export function ProfileVisibilitySetting() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(myProfileSelector);
  const missing = profile && missingPlan(profile);
  // `missing` is undefined both while there is no profile and when no plan is lacking, so the
  // profile is checked as well.
  const mayHide = profile !== undefined && !missing;

  const stored = useAppSelector(blacklistAgesSelector);
  const isLoading = useAppSelector(isFetchBlacklistAgesRequestingSelector);
  const isLoaded = useAppSelector(isFetchBlacklistAgesSucceededSelector) ?? false;
  const isSaving = useAppSelector(isSetBlacklistAgesRequestingSelector);
  const isSaved = useAppSelector(isSetBlacklistAgesSucceededSelector);

  // Runs again when `mayHide` turns true, as when the profile arrives after the screen or a plan
  // has been bought.
  useEffect(() => {
    if (mayHide) dispatch(fetchBlacklistAgesRequest());
  }, [dispatch, mayHide]);

  const [isOpen, setOpen] = useState(false);
  // While it is true, the sheet gets no `onDismiss`, so a finger drawn down over the ages can't
  // close it.
  const [isDragging, setDragging] = useState(false);
  /** Sent, and offered again if the service didn't take it. */
  const [sent, setSent] = useState<Chosen>();
  // Only a result of exactly false brings the sent ages back; they then take precedence over the
  // stored ones as the grid's start.
  const unsaved = isSaved === false ? sent : undefined;
  // Saved from a grid that doesn't hold what is stored, the profile would be shown to whom it was hidden from.
  const isKnown = isLoaded || !mayHide;
  const { height } = useWindowDimensions();

  // The wish to open is kept even when the ages aren't known. The sheet stays hidden until a load
  // succeeds and then appears by itself; after a failed one, the next press tries again.
  function open() {
    setOpen(true);
    if (!isKnown) dispatch(fetchBlacklistAgesRequest());
  }
  // Forgetting `sent` matters after a refused save: otherwise `unsaved` would keep the sheet
  // visible although `isOpen` is false.
  function close() {
    setOpen(false);
    setSent(undefined);
  }
  function save(ages: Chosen) {
    // Nothing is sent and the sheet stays open behind the alert, so its Close button returns to
    // the grid.
    if (missing) {
      const { title, message, page } = missing;
      // Closes the sheet first, so that it isn't still open when the member comes back from
      // billing.
      const seeMore = () => {
        close();
        openBilling(page, AccessFrom.BlacklistAges);
      };
      return showAlert(text(`alert.${title}`), text(`alert.${message}`), [
        { text: text('alert.Close'), style: 'cancel' },
        { text: text('alert.SeeMore'), onPress: seeMore },
      ]);
    }
    // The sheet closes before the answer is there. `sent` keeps the choice meanwhile: if the
    // service refuses, `unsaved` shows it again; if it accepts, the toast appears.
    setOpen(false);
    setSent(ages);
    dispatch(setBlacklistAgesRequest(ages));
    return undefined;
  }

  return (
    <SettingsMainContainer>
      <ScrollView contentContainerStyle={styles.content}>
        <FullWidthImage
          source={staticPicture('profile_visibility_setting', 'profile_visibility_setting_content')}
        />
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.foot}>
        <NextButton disabled={!profile} loading={isLoading || isSaving} onPress={open}>
          {text('MakeSettings')}
        </NextButton>
      </SafeAreaView>
      <BottomSheet
        name={text('AgeToHide')}
        isVisible={isKnown && (isOpen || unsaved !== undefined)}
        height={0.8 * height}
        onDismiss={isDragging ? undefined : close}
      >
        <AgeSelection initial={unsaved ?? stored} onSave={save} onDragging={setDragging} />
      </BottomSheet>
      <ToastWhenDone isDone={isSaved === true} message={text('Saved')} />
    </SettingsMainContainer>
  );
}

export const ProfileVisibilitySettingOptions = settingsFormOptions(
  'settings.profileVisibilitySetting.ScreenHeaderName',
);
