/*
 * Lays out the menu as rows of three tiles. Which tiles there are, and in what order, comes from
 * menuRows, given the profile and the country; this component adds what changes while the page is
 * open. Each entry names the unread count it wants and whether it tells about lives, and the
 * values are looked up here from the store. A press runs the entry's own `open`, except for
 * appointments the member's plan doesn't include.
 */
import { useWindowDimensions } from 'react-native';

import { fittedWordSize } from '@/components/fittedFontSize';
import { MyMenuButton } from '@/components/MyMenuButton/MyMenuButton';
import { liveCastsSelector } from '@/features/liveList/selectors';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  unreadNotificationCountSelector,
  unreadVisitorCountSelector,
} from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { mayMakeAppointments } from '@/widgets/AppointmentAlert/AppointmentAlert';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { menuRows } from './menu';
import { StyledEmptyMenu, StyledMenuButton, StyledMenuSectionWrapper } from './styles';
import { TestId } from './testId';

/** Of a tile's words, beside what stands around and between the three of a row. */
const roomIn = (window: number) => (window - 20 * unit) / 3 - 20 * unit;

interface MenuGridProps {
  profile: MyProfile;
  /** The member's plan has no appointments. */
  onAppointmentsRefused: () => void;
}

/** The tiles that lead to everything that is the member's own. */
export function MenuGrid({ profile, onAppointmentsRefused }: MenuGridProps) {
  const rows = menuRows(profile, useUserCountry());
  // The keys are the values an entry may carry in `counts`. An entry without one gets undefined,
  // and so no count.
  const unread = {
    notices: useAppSelector(unreadNotificationCountSelector),
    visitors: useAppSelector(unreadVisitorCountSelector),
  };
  // The width for a tile's words, by which their letters are sized. A window of 200 units gives
  // (200 - 20) / 3 - 20 = 40 units.
  const room = roomIn(useWindowDimensions().width);
  const count = useAppSelector(liveCastsSelector).length;
  // With 3 lives the key is LiveStreamingCount and the text receives the 3; with none it is
  // LiveStreamingStandby and the tile has no news.
  const lives = {
    text: t(`mainUserProfile.LiveStreaming${count > 0 ? 'Count' : 'Standby'}`, { count }),
    isNews: count > 0,
  };
  // Comes after the hooks, which must run even when there is no menu to draw.
  if (rows.length === 0) return null;
  // A row with fewer than three entries is filled up with empty tiles, so a row of two gets one
  // and its tiles keep the width of the others. The ScheduleList tile is shown to everybody, but
  // calls onAppointmentsRefused where mayMakeAppointments says no. An entry's own text style comes
  // after the fitted size and can override it.
  return (
    <StyledMenuSectionWrapper testID={TestId.MenuButtonSection}>
      {rows.map((row) => (
        <StyledMenuButton key={row[0]?.name}>
          {row.map(({ name, icon, testID, counts, tellsLives, look, route, open }) => (
            <MyMenuButton
              key={name}
              {...look}
              iconImage={icon}
              text={t(`mainUserProfile.${name}`)}
              textStyle={[
                {
                  fontSize: fittedWordSize(
                    t(`mainUserProfile.${name}`),
                    room,
                    theme.fontSizes.smaller.pixels,
                  ),
                },
                look?.textStyle,
              ]}
              testID={testID}
              unreadCount={counts && unread[counts]}
              status={tellsLives ? lives : undefined}
              onPress={
                route === RouteName.ScheduleList && !mayMakeAppointments(profile)
                  ? onAppointmentsRefused
                  : open
              }
            />
          ))}
          {Array.from({ length: 3 - row.length }, (_, index) => (
            <StyledEmptyMenu key={index} />
          ))}
        </StyledMenuButton>
      ))}
    </StyledMenuSectionWrapper>
  );
}
