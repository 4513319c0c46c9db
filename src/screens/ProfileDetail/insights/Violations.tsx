import alert from '@assets/images/violation_checker/alert.webp';
import check from '@assets/images/violation_checker/check.webp';

import { StyledCategory, StyledCategoryName, StyledCategoryTexts, StyledFinding, StyledIcon } from './styles';

interface ViolationCategoryProps {
  name: string;
  /** A line for each kind of violation; none when nothing was reported. */
  findings: readonly string[];
  /** Says so. */
  none: string;
}

/** What members have reported about another one, or that it was nothing. */
export const ViolationCategory = ({ name, findings, none }: ViolationCategoryProps) => (
  <StyledCategory accessible>
    <StyledIcon source={findings.length > 0 ? alert : check} />
    <StyledCategoryTexts>
      <StyledCategoryName>{name}</StyledCategoryName>
      {findings.length === 0 && <StyledFinding $isBad={false}>{none}</StyledFinding>}
      {findings.map((finding) => (
        <StyledFinding key={finding} $isBad>
          {finding}
        </StyledFinding>
      ))}
    </StyledCategoryTexts>
  </StyledCategory>
);
