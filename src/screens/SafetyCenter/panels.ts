/**
 * Lists the safety panels for each gender as short rows, which a helper turns into numbered panels
 * with full app links.
 */
export interface Panel {
  /** Names its texts and its picture: "Panel01". */
  number: string;
  link: string;
  /** Who can use what it shows. */
  badge?: 'GoldOnly' | 'VipOnly' | 'QuorelPlusOnly';
}

const panels = (...rows: readonly (readonly [link: string, badge?: Panel['badge']])[]): readonly Panel[] =>
  rows.map(([link, badge], index) => ({
    number: String(index + 1).padStart(2, '0'),
    link: `quorel://${link}`,
    badge,
  }));

export const panelsOf = {
  Male: panels(
    ['setting-profile-visibility', 'GoldOnly'],
    ['setting-private-mode'],
    ['search-list-woman'],
    ['search-list-woman', 'GoldOnly'],
    ['search-list-woman', 'VipOnly'],
    ['search-list-woman'],
    ['setting-block-phones'],
    ['setting-passcode-lock'],
    ['setting-footprint'],
  ),
  Female: panels(
    ['setting-profile-visibility', 'QuorelPlusOnly'],
    ['setting-private-mode'],
    ['search-list-man'],
    ['search-list-man'],
    ['setting-block-phones'],
    ['setting-passcode-lock'],
    ['setting-footprint'],
  ),
} as const;
