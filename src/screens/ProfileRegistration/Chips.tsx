import { BorderlessTag } from '@/components/BorderlessTag/BorderlessTag';

import type { MasterEntry } from '@/features/profileRegistration/records';

import { StyledChip, StyledChips } from './styles';

interface ChipsProps {
  entries: readonly MasterEntry[];
  selectedIds: readonly (number | undefined)[];
  onPress: (id: number) => void;
  /** One below the other, for whole sentences. */
  stacked?: boolean;
}

export const Chips = ({ entries, selectedIds, onPress, stacked = false }: ChipsProps) => (
  <StyledChips $stacked={stacked}>
    {entries.map(({ id, name }) => (
      <StyledChip key={id}>
        <BorderlessTag text={name} selected={selectedIds.includes(id)} onPress={() => onPress(id)} />
      </StyledChip>
    ))}
  </StyledChips>
);
