/*
 * Draws a title between two divider lines, the first of them marked as short.
 */
import { StyledDivider, StyledDividerLine, StyledDividerText } from './styles';

export const Section = ({ title }: { title: string }) => (
  <StyledDivider>
    <StyledDividerLine $short />
    <StyledDividerText>{title}</StyledDividerText>
    <StyledDividerLine />
  </StyledDivider>
);
