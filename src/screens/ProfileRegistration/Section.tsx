import type { ReactNode } from 'react';

import { t } from '@/localization/translate';

import { StyledLabel, StyledLabelRow, StyledNote, StyledRequired, StyledSection } from './styles';

interface SectionProps {
  label: string;
  /** Stands behind the label, such as how long a text has to be. */
  note?: string;
  /** Stands at the end of the label's line. */
  remaining?: ReactNode;
  children: ReactNode;
}

/** One of the things that a step asks for. */
export const Section = ({ label, note, remaining, children }: SectionProps) => (
  <StyledSection>
    <StyledLabelRow>
      <StyledLabel>{label}</StyledLabel>
      <StyledRequired>{t('profileRegistration.Required')}</StyledRequired>
      {note !== undefined && <StyledNote>{note}</StyledNote>}
      {remaining}
    </StyledLabelRow>
    {children}
  </StyledSection>
);
