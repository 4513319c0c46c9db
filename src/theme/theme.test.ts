/*
 * Guards the palette: listed pairs of text and ground must reach a contrast of 4.5, the WCAG
 * minimum for normal text, and each colour must have a form that can be drawn. The ratios are
 * computed from the hex values of the theme, so changing a colour can fail a pair here.
 */
import { theme, type ColorName } from './theme';

const { colors } = theme;

/**
 * Relative luminance, from 0 for black to 1 for white. It reads the first six digits only, so an
 * opacity in the last two doesn't count.
 */
const luminance = (hex: string) => {
  const [r, g, b] = [1, 3, 5].map((start) => {
    const channel = parseInt(hex.slice(start, start + 2), 16) / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  }) as [number, number, number];
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
};

/**
 * Sorting puts the lighter colour on top, so the order of the arguments doesn't matter. Black and
 * white give 1.05 / 0.05 = 21.
 */
const contrast = (a: ColorName, b: ColorName) => {
  const [dark, light] = [luminance(colors[a].hex), luminance(colors[b].hex)].sort((x, y) => x - y) as [
    number,
    number,
  ];
  return (light + 0.05) / (dark + 0.05);
};

/**
 * A new text colour is checked only once it is listed beside the ground it stands on.
 */
const readable: [ground: ColorName, texts: ColorName[]][] = [
  [
    'white',
    [
      ...(['black', 'strongBlack', 'blackPrimary', 'primaryText', 'secondaryText', 'greyText'] as const),
      ...(['darkGray', 'heavyGray', 'placeholder', 'cancelText', 'sectionTitleGrey', 'tabInactive'] as const),
      ...([
        'quorelPurple',
        'quorelPink',
        'red',
        'paleRed',
        'linkBlue',
        'gold',
        'messageListRedText',
      ] as const),
    ],
  ],
  ['backgroundGray', ['primaryText', 'secondaryText', 'greyText', 'placeholder', 'quorelPurple']],
  ['chatMessageBackgroundFromMe', ['primaryText', 'blackPrimary']],
  ['statusButtonBackground', ['quorelPurple']],
  ['meetupYellow', ['lightRose']],
  ['premiumAppBackground', ['white', 'meetupYellow']],
  ['quorelPurple', ['white']],
  ['quorelPurpleGradientStart', ['white']],
  ['quorelPurpleGradientEnd', ['white']],
  ['badgeRed', ['white']],
  ['goldBackGround', ['white']],
  ['goldGradientStart', ['white']],
  ['goldGradientEnd', ['white']],
];

test.each(readable.flatMap(([ground, texts]) => texts.map((text) => [text, ground] as const)))(
  '%s can be read on %s',
  (text, ground) => {
    expect(contrast(text, ground)).toBeGreaterThanOrEqual(4.5);
  },
);

test('white texts can be read on the veil over the brightest photo', () => {
  const [veil, photo] = [colors.lightBlur.hex, 255];
  // The seventh and eighth digits hold the opacity: 80 would be 128 / 255, about 0.5.
  const opacity = parseInt(veil.slice(7), 16) / 255;
  // Mixes each channel of the veil with a white photo, the worst case for white text. A channel of
  // 0 at an opacity of 0.6 would give 255 * 0.4 = 102, or "66".
  const seen = [1, 3, 5].map((start) =>
    Math.round(parseInt(veil.slice(start, start + 2), 16) * opacity + photo * (1 - opacity))
      .toString(16)
      .padStart(2, '0'),
  );
  // White has a luminance of 1, hence 1.05 on top.
  expect(1.05 / (luminance(`#${seen.join('')}`) + 0.05)).toBeGreaterThanOrEqual(4.5);
});

test('every colour is one that the toolkit accepts, with any opacity', () => {
  // Adding or removing a colour means changing this count.
  expect(Object.keys(colors)).toHaveLength(130);
  for (const color of Object.values(colors)) {
    expect(color.hex).toMatch(/^#([0-9A-F]{6}|[0-9A-F]{8})$/);
    expect(color.rgba(0)).toMatch(/^rgba\(\d+, \d+, \d+, 0\)$/);
    expect(color.rgba(1)).toMatch(/^rgba\(\d+, \d+, \d+, 1\)$/);
  }
  expect(colors.sendBegGiftBackground.rgba(0.5)).toBe('rgba(252, 223, 234, 0.5)');
  expect(colors.transparent.name).toBe('transparent');
});
