/*
 * Holds one style sheet for the cells of a chat, from bubbles, calls and photos to the footer with
 * the time and the read marks. Most sizes are multiples of the theme's `unit`. The wide cells take
 * their width from the single `share`, as a percentage in the styles and as a number in
 * `appointmentRoom`. The two sides of a talk differ in colour, in greatest width and in which top
 * corner is square. What lies on a photo fills it absolutely, so picture and veil cover the same
 * square.
 */
import { StyleSheet } from 'react-native';

import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

const { boxShadow, colors, fontSizes, fontWeights } = theme;

/**
 * The pictures and the veil inside a photo repeat this radius because `photo` does not clip its
 * children. Styles such as `mine` set one corner to 0, which wins over the general radius.
 */
const corner = 4 * unit;
/**
 * Spread into bubbles, calls and photos, so one change here alters them together. `elevation` has
 * an effect on Android only.
 */
const shade = { boxShadow: boxShadow.general, elevation: 2 };
/** Of the room's width. The rest is for the time and the partner's face. */
const share = 265 / 375;
/**
 * About 70.67% of the parent's width. `as const` keeps the type a number followed by a percent
 * sign, which React Native's width asks for; a plain string would not pass the type check.
 * `appointmentRoom` needs a number and so multiplies `share` itself: with a screen of 375 and a
 * unit of 2 it would be 265 / 375 × (375 − 20) − 64, about 187. It is worked out once, when the
 * module loads, and does not follow a later change of the screen's width.
 */
const wide = `${share * 100}%` as const;
/** For the words of an appointment, between its icon and its arrow. */
export const appointmentRoom = share * (Layout.screen.width - 10 * unit) - 32 * unit;

/** The looks of messages. A room holds hundreds, so they are plain style sheets. */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginBottom: 12.5 * unit },
  fromMe: { justifyContent: 'flex-end' },
  avatar: { alignSelf: 'flex-start', marginRight: 5 * unit },

  bubble: {
    flexShrink: 1,
    minWidth: 10 * unit,
    paddingHorizontal: 6 * unit,
    paddingVertical: 5 * unit,
    borderRadius: corner,
    ...shade,
  },
  mine: { maxWidth: '57.6%', backgroundColor: colors.quorelPurple.hex, borderTopRightRadius: 0 },
  theirs: { maxWidth: wide, backgroundColor: colors.white.hex, borderTopLeftRadius: 0 },
  text: { fontSize: fontSizes.medium.pixels, lineHeight: 23 },
  mineText: { color: colors.white.hex },
  theirsText: { color: colors.blackPrimary.hex },

  appointment: { maxWidth: wide },
  withIcon: { flexDirection: 'row', alignItems: 'center' },
  notice: { width: '57.6%' },
  // In a narrow bubble a phrase may be too long for a line, and breaks then.
  noticeText: { flex: 1, minWidth: 0 },
  chatIcon: { width: 8 * unit, height: 8 * unit, marginRight: 4 * unit },
  circleIcon: { width: 10 * unit, height: 10 * unit, marginRight: 4 * unit },
  arrow: { width: 5 * unit, height: 5 * unit, marginLeft: 3 * unit },

  call: {
    width: 45 * unit,
    minHeight: 36 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner,
    backgroundColor: colors.white.hex,
    ...shade,
  },
  callFromMe: { borderTopRightRadius: 0 },
  callToMe: { borderTopLeftRadius: 0 },
  callText: {
    marginTop: 2 * unit,
    paddingHorizontal: 2 * unit,
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.smaller.pixels,
    textAlign: 'center',
  },

  photo: {
    width: wide,
    aspectRatio: 1,
    borderRadius: corner,
    backgroundColor: colors.paleGray.hex,
    ...shade,
  },
  photoImage: { ...StyleSheet.absoluteFill, borderRadius: corner },
  onItsWay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner,
    backgroundColor: colors.black.rgba(0.4),
  },

  hidden: {
    width: wide,
    height: 32.5 * unit,
    borderWidth: 1,
    borderColor: colors.chatMessageBorder.hex,
    borderRadius: corner,
    overflow: 'hidden',
  },
  fill: { width: '100%', height: '100%' },

  gift: { width: 30 * unit, height: 30 * unit },
  deleted: {
    flexShrink: 1,
    maxWidth: wide,
    paddingHorizontal: 8 * unit,
    paddingVertical: 4 * unit,
    borderRadius: 10 * unit,
    backgroundColor: colors.chatMessageBackgroundFromMe.hex,
  },
  deletedText: { color: colors.blackPrimary.hex, textAlign: 'center' },

  footer: { alignItems: 'center', marginHorizontal: 2 * unit },
  time: { color: colors.placeholder.hex, fontSize: fontSizes.smallest.pixels },
  underWay: {
    position: 'absolute',
    left: -5 * unit,
    bottom: 2 * unit,
    width: 3 * unit,
    height: 3 * unit,
    borderWidth: 1,
    borderRadius: 1.5 * unit,
    borderColor: colors.placeholder.hex,
  },
  /** Kept free where marks may come later, so that nothing moves then. */
  readPlace: { height: 7 * unit, flexDirection: 'row', alignItems: 'center' },
  checkmark: { width: 3.5 * unit, height: 2.5 * unit, marginRight: unit },
  read: {
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.smallest.pixels,
    fontWeight: fontWeights.medium.numerical,
  },
  offer: { width: 16 * unit, height: 16 * unit, marginBottom: 2 * unit },

  day: { alignItems: 'center', paddingBottom: 12 * unit },
  dayText: { color: colors.placeholder.hex, fontSize: fontSizes.smallest.pixels },
});
