/*
 * Chooses the tiles of My Page's menu and their order, then cuts them into rows of three. menuRows
 * asks tilesOf, which looks at the country first and the gender second; for men outside ID,
 * nextPlan puts at most one plan tile in front. Tiles that lead nowhere are dropped before the
 * cut. The tiles are constants built when the module loads, so they hold text keys and names of
 * counters rather than translated texts or numbers.
 */
import type { ImageSourcePropType } from 'react-native';

import cracker from '@assets/icons/my_page/cracker.webp';
import howToUsePoints from '@assets/icons/my_page/how_to_use_points.webp';
import lock from '@assets/icons/my_page/lock.webp';
import notices from '@assets/icons/my_page/mypage_alert.webp';
import appointments from '@assets/icons/my_page/mypage_appointment.webp';
import favorites from '@assets/icons/my_page/mypage_favorite.webp';
import footprints from '@assets/icons/my_page/mypage_foot_print.webp';
import live from '@assets/icons/my_page/mypage_live.webp';
import notes from '@assets/icons/my_page/mypage_memo.webp';
import sentLikes from '@assets/icons/my_page/mypage_outgoing_like.webp';
import club from '@assets/icons/my_page/quorelclub.webp';
import vip from '@assets/icons/my_page/vip.webp';

import { Gender } from '@/api/gender';
import { CountryCode } from '@/api/servers';
import type { MyMenuButtonProps } from '@/components/MyMenuButton/MyMenuButton';
import { isGold, isNormalCharging } from '@/features/mainUserProfile/membership';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { AccessFrom, BillingWebPageDictionary } from '@/routes/billingPages';
import { entryTo, leadsSomewhere, purchase, type Entry } from '@/routes/entryTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

import { TestId } from './testId';

/**
 * Entry brings where the tile leads; the fields here add what it shows.
 */
export interface Tile extends Entry {
  /** Its text is "mainUserProfile.<name>". */
  name: string;
  icon: ImageSourcePropType;
  testID?: string;
  /** What its badge counts. */
  counts?: 'notices' | 'visitors';
  /** Says how many are live now. */
  tellsLives?: boolean;
  /**
   * Set by the plan tiles only.
   */
  look?: Pick<MyMenuButtonProps, 'style' | 'textStyle' | 'iconStyle' | 'linearGradientColors'>;
}

/**
 * With satisfies, each tile is checked against Tile while the keys stay known, so a misspelt
 * tiles.notes fails to compile.
 */
const tiles = {
  notices: {
    name: 'Notification',
    icon: notices,
    testID: TestId.NotificationButton,
    counts: 'notices',
    ...entryTo(RouteName.Notification),
  },
  footprints: {
    name: 'FootPrint',
    icon: footprints,
    testID: TestId.VisitorsButton,
    counts: 'visitors',
    ...entryTo(RouteName.Visitors),
  },
  appointments: {
    name: 'AppointmentList',
    icon: appointments,
    testID: TestId.ScheduleListButton,
    ...entryTo(RouteName.ScheduleList),
  },
  favorites: {
    name: 'Favorite',
    icon: favorites,
    testID: TestId.FavoriteButton,
    ...entryTo(RouteName.FavoriteList),
  },
  notes: { name: 'Note', icon: notes, testID: TestId.MemoListButton, ...entryTo(RouteName.MemoList) },
  sentLikes: {
    name: 'OutgoingRelation',
    icon: sentLikes,
    testID: TestId.FromYouButton,
    ...entryTo(RouteName.FromYou),
  },
  howToUsePoints: {
    name: 'HowToUsePoints',
    icon: howToUsePoints,
    ...entryTo(RouteName.WebPage, {
      webPage: WebPageDictionary.HowToUsePoints,
      accessFrom: AccessFrom.MypageHowTo,
    }),
  },
  live: { name: 'LiveStreaming', icon: live, tellsLives: true, ...entryTo(RouteName.LiveList) },
} satisfies Record<string, Tile>;

const { blackPrimary, quorelPink, quorelPurple, white } = theme.colors;
const on = (ground: typeof white) => ({
  style: { backgroundColor: ground.hex },
  textStyle: { color: white.hex },
});

/**
 * The paid icon follows the screen's width: on a screen 400 wide it measures 80 by 40.
 */
const plans = {
  paid: {
    name: 'CanSendMessage',
    icon: cracker,
    look: {
      ...on(quorelPink),
      iconStyle: { width: 0.2 * Layout.screen.width, height: 0.1 * Layout.screen.width },
      linearGradientColors: [quorelPurple.hex, quorelPink.hex],
    },
    ...purchase(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.MypageUpperLeft),
  },
  gold: {
    name: 'FunctionalOpening',
    icon: lock,
    look: on(quorelPink),
    ...purchase(BillingWebPageDictionary.PurchaseGold, AccessFrom.MypageUpperLeft),
  },
  vip: {
    name: 'HighestPlan',
    icon: vip,
    look: on(blackPrimary),
    ...purchase(BillingWebPageDictionary.PurchaseVip, AccessFrom.MypageUpperLeft),
  },
  club: {
    name: 'QuorelClub',
    icon: club,
    look: on(blackPrimary),
    ...purchase(BillingWebPageDictionary.PurchaseQuorelClub),
  },
} satisfies Record<string, Tile>;

/** The next plan that a man can have; a VIP member has them all, and is shown the club. */
function nextPlan(viewer: Partial<MyProfile>): Tile[] {
  // Absent flags count as false, so an empty profile falls through each test and gets no plan
  // tile.
  const {
    noChargingMember,
    normalChargingMember = false,
    goldChargingMember = false,
    isVip = false,
  } = viewer;
  if (noChargingMember) return [plans.paid];
  // The lower marks stay set on higher plans: a gold member has both normal and gold true. Passing
  // all the flags makes this false for her or him, so the next test can answer with the VIP tile.
  if (isNormalCharging(normalChargingMember, goldChargingMember, isVip)) return [plans.gold];
  if (isGold(goldChargingMember, isVip)) return [plans.vip];
  return isVip ? [plans.club] : [];
}

function tilesOf(viewer: Partial<MyProfile>, country: CountryCode | undefined): Tile[] {
  // Comes before the gender test, so men and women in ID share these six tiles, with no plan among
  // them.
  if (country === CountryCode.ID) {
    return [
      tiles.notices,
      tiles.footprints,
      tiles.appointments,
      tiles.favorites,
      tiles.notes,
      tiles.sentLikes,
    ];
  }
  const middle = [tiles.footprints, tiles.notices, tiles.appointments, tiles.sentLikes];
  // A viewer whose gender is still undefined lands here too, and sees neither a plan nor the
  // points guide.
  if (viewer.gender !== Gender.Man) return [tiles.favorites, tiles.notes, ...middle];
  // A man in JP with a next plan has 1 + 1 + 4 + 2 + 1 = 9 tiles, three full rows. Elsewhere the
  // live tile is left out, and 8 remain.
  return [
    ...nextPlan(viewer),
    tiles.howToUsePoints,
    ...middle,
    tiles.favorites,
    tiles.notes,
    ...(country === CountryCode.JP ? [tiles.live] : []),
  ];
}

const perRow = 3;

/** My Page's menu for this member, three to a row. */
export function menuRows(viewer: Partial<MyProfile>, country: CountryCode | undefined): Tile[][] {
  // Filtering after the cut would leave short rows in the middle. With 8 tiles left there are
  // ceil(8 / 3) = 3 rows, and the last slice, 6 to 9, simply ends early with two tiles. No tiles
  // give no rows.
  const shown = tilesOf(viewer, country).filter(leadsSomewhere);
  return Array.from({ length: Math.ceil(shown.length / perRow) }, (_, row) =>
    shown.slice(row * perRow, (row + 1) * perRow),
  );
}
