import { t } from './translate';

interface Member {
  name?: string | null;
  age?: number | string | null;
  city?: string | null;
}

/** Who a member is, in one line: name, age and city, as far as they are known. */
export const memberLine = ({ name, age, city }: Member, blank = ' '): string =>
  [name, age ? t('common.Age', { age }) : '', city].filter(Boolean).join(blank);

/** The same for reading voices, with what the yellow card on the picture says. */
export const spokenMember = (member: Member, isYellowcard: boolean | undefined): string =>
  isYellowcard ? `${memberLine(member)}, ${t('profileDetail.yellowCard')}` : memberLine(member);
