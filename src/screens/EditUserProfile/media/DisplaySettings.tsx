/*
 * Lets the member choose who may see one of the sub images. The route names the picture by its
 * sort order; that number both finds it in the profile and addresses the update. A press only
 * dispatches the new role, and no choice is kept on the screen. The tick is drawn from the profile
 * in the store, so it moves when the picture there changes.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';
import styled from 'styled-components/native';

import tick from '@assets/icons/tick/tick.webp';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { Image } from '@/components/Image/Image';
import { updateProfileImageRole } from '@/features/editProfile/actions';
import { parseSubImage } from '@/features/editProfile/pictures';
import { myProfileSelector } from '@/features/editProfile/selectors';
import { ImageRole } from '@/features/profileDetail/imageRole';
import { t } from '@/localization/translate';
import type { ScreenProps } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { SavedToast } from '@/widgets/SavedToast/SavedToast';

import { editorHeader } from '../header';
import { SavingIndicator } from '../SavingIndicator';
import { StyledCaption, StyledRow, StyledRowText, StyledScreen, StyledSection } from '../styles';

export const TestId = { SubImageDisplaySettingWrapper: 'SubImageDisplaySettingWrapper' } as const;

/** In the order of the list; the numbers are the service's. */
const roleItems = [
  { id: 1, value: ImageRole.RelationUserOnly, name: 'RelationUserOnly' },
  { id: 2, value: ImageRole.MatchingUserOnly, name: 'MatchingUserOnly' },
  { id: 0, value: ImageRole.ShowPublic, name: 'ShowPublic' },
  { id: 3, value: ImageRole.ShowPrivate, name: 'ShowPrivate' },
] as const;

/**
 * The divider belongs to the row itself, so the last row has one as well.
 */
const StyledRole = styled(StyledRow)`
  min-height: ${26 * unit}px;
  border-bottom-width: 1px;
  border-bottom-color: ${theme.colors.dividerColor.hex};
`;

const StyledTick = styled(Image)`
  width: ${8 * unit}px;
  height: ${8 * unit}px;
`;

/**
 * Serves the role names as well as the caption, all below the same translation key.
 */
const text = (key: string) => t(`editUserProfile.subImage.displaySettings.${key}`);

/** Who may see a picture. The tick follows what the service says. */
export function DisplaySettings({ route }: ScreenProps<'SubImageDisplaySetting'>) {
  // A sort order is a place among the pictures, not an id: the screen shows whichever picture
  // holds that place now.
  const { targetSortOrder } = route.params;
  const dispatch = useAppDispatch();
  // Read from the store on each change rather than passed in by the route, so an updated role
  // reaches the tick.
  const picture = useAppSelector((state) =>
    parseSubImage(myProfileSelector(state)?.profileImages, targetSortOrder),
  );
  // Each row uses two forms of its role: the id is sent, the value is compared with the picture.
  // Pressing the third row, for example, sends 0, and its tick appears once the picture's role
  // equals ShowPublic. Without a picture at that place there are no rows, while the caption stays.
  return (
    <StyledScreen>
      <SavedToast />
      <View testID={TestId.SubImageDisplaySettingWrapper}>
        {picture &&
          roleItems.map(({ id, value, name }) => (
            <StyledRole
              key={id}
              accessibilityRole="radio"
              aria-checked={picture.imageRole === value}
              accessibilityLabel={text(`roles.${name}`)}
              onPress={() => dispatch(updateProfileImageRole(targetSortOrder, id))}
            >
              <StyledRowText>{text(`roles.${name}`)}</StyledRowText>
              {picture.imageRole === value && <StyledTick source={tick} resizeMode="contain" />}
            </StyledRole>
          ))}
      </View>
      <StyledSection>
        <StyledCaption>{text('Caption')}</StyledCaption>
      </StyledSection>
      <SavingIndicator />
    </StyledScreen>
  );
}

/**
 * Starts from the editors' common header and adds what this screen needs at the left.
 */
export const DisplaySettingsOptions = (): NativeStackNavigationOptions => ({
  ...editorHeader('editUserProfile.navigationHeaderTitle.SubImageDisplaySetting')(),
  // A close button takes the place of the usual way back.
  headerLeft: () => <GoBackCloseButton />,
});
