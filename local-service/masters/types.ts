export type Country = 'JP' | 'ID';

export interface MasterItem {
  id: number;
  name: string;
}

/** The keys under which the service hands out its option lists. */
export const masterKeys = [
  'visual_type',
  'personality',
  'prefecture',
  'height',
  'blood',
  'education_background',
  'job',
  'smoking_habit',
  'request_until_meet',
  'holiday',
  'have_child',
  'figure',
  'drinking_habit',
  'annual_income',
  'last_login',
  'age',
  'date_convenient_day',
  'date_convenient_time',
] as const;

export type MasterKey = (typeof masterKeys)[number];

export type Masters = Record<MasterKey, MasterItem[]>;

export interface DateArea {
  id: number;
  name: string;
  sort_order: number;
}

export interface DateAreaGroup extends DateArea {
  /** The prefecture or province whose members like to meet here. */
  prefecture_id: number;
  children: DateArea[];
}

/** What a date may be, and what it may cost, as its poster chooses them. */
export interface DateTerms {
  plans: MasterItem[];
  budgets: MasterItem[];
}
