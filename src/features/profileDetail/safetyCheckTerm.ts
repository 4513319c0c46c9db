/** For how long a member may see another one's safety check and date feedback; the last comes with the plus plan. */
export const SafetyCheckTerm = {
  SafetyCheckOneMonth: 'safety_check_one_month',
  SafetyCheckThreeMonth: 'safety_check_three_months',
  SafetyCheckQuorelPlus: 'safety_check_quorel_plus',
} as const;
export type SafetyCheckTerm = (typeof SafetyCheckTerm)[keyof typeof SafetyCheckTerm];
