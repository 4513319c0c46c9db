/*
 * Catalogue entries for both kinds of filter row: the switch, and the choice without a value, with
 * one, and faint with a badge.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
import { t } from '@/localization/translate';

import { ChoiceFilterRow, SwitchFilterRow } from './FilterRow';

/**
 * Fills in for onPress, which a choice row requires.
 */
const nothing = () => undefined;

/**
 * Keeps the state, since the row only reports a toggle and shows what isOn says.
 */
function Switch() {
  const [isOn, setOn] = useState(false);
  return (
    <SwitchFilterRow
      id="online"
      name={t('searchFilter.status.OnlineOrNot')}
      isOn={isOn}
      onToggle={() => setOn(!isOn)}
    />
  );
}

export const stories: Stories = {
  'on or off': Switch,
  'nothing chosen': () => <ChoiceFilterRow name={t('searchFilter.basicProfile.Age')} onPress={nothing} />,
  // Giving a value is what switches the row to its chosen look; without one it invites to choose.
  chosen: () => (
    <ChoiceFilterRow name={t('searchFilter.basicProfile.Age')} value="25 - 34" onPress={nothing} />
  ),
  'for a plan': () => (
    <ChoiceFilterRow
      isFaint
      name={t('searchFilter.basicProfile.Age')}
      badge={<FilterGoldMemberBadge badgeText={t('searchFilter.OnlyGoldMember')} />}
      onPress={nothing}
    />
  ),
};
