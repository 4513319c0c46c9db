/*
 * Changes a member's profile fields and, in a call of its own, the birthday. Three tables
 * translate the field names of the request into keys of the account, and take walks through them.
 * Choices, height and name are written directly, while free texts pass through submit, which may
 * hold them back in me.edits until they are reviewed.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { ProfileChoices, ProfileTexts } from '../../members/types.ts';
import { ageOn } from '../../members/birthday.ts';
import { editState } from '../../world/reviews.ts';

/**
 * Keys whose value is a list turn into never, so indexing with keyof ProfileChoices leaves the
 * union of the single-valued keys. The tables below then fail to compile if a list key such as
 * visualTypeIds lands among the single choices.
 */
type SingleChoice = { [Key in keyof ProfileChoices]: ProfileChoices[Key] extends number[] ? never : Key };
type ListChoice = { [Key in keyof ProfileChoices]: ProfileChoices[Key] extends number[] ? Key : never };

const singleChoices: Record<string, SingleChoice[keyof ProfileChoices]> = {
  prof_address_id: 'addressId',
  prof_birth_place_id: 'birthPlaceId',
  prof_educational_background_id: 'educationId',
  prof_annual_income_id: 'annualIncomeId',
  prof_figure_id: 'figureId',
  prof_have_child_id: 'haveChildId',
  prof_job_id: 'jobId',
  prof_request_until_meet_id: 'requestUntilMeetId',
  prof_holiday_id: 'holidayId',
  prof_drinking_habit_id: 'drinkingId',
  prof_smoking_habit_id: 'smokingId',
  prof_date_convenient_time_id: 'dateConvenientTimeId',
};

const listChoices: Record<string, ListChoice[keyof ProfileChoices]> = {
  visual_type_list: 'visualTypeIds',
  personality_list: 'personalityIds',
  prof_date_convenient_day_id: 'dateConvenientDayIds',
  date_area_id: 'dateAreaIds',
};

const texts: Record<string, keyof ProfileTexts> = {
  tweet: 'tweet',
  comment: 'introduction',
  dream: 'dream',
  hobby: 'hobby',
  date_place: 'datePlace',
  good_place: 'goodPlace',
  school_name: 'schoolName',
  job_name: 'jobName',
};

/** A new text stands once it has passed the review; a text can be taken away at once. */
function submit({ me, world }: MemberRequest, key: keyof ProfileTexts, value: string): void {
  const state = editState(world.review);
  // An empty text is stored as null whatever the review state, and dropping the edit leaves no
  // earlier version waiting. A text that must wait goes to me.edits, and the one in me.texts stays
  // until then.
  if (value === '' || state === 'accepted') {
    me.texts[key] = value || null;
    delete me.edits[key];
  } else me.edits[key] = { value, state };
}

/** Takes over every profile field that the body carries, and leaves the others alone. */
function take(request: MemberRequest): void {
  const { me, body } = request;
  // A field that is present but yields no number clears the choice to null, whereas an absent
  // field leaves it as it is.
  for (const [field, key] of Object.entries(singleChoices)) {
    if (body.has(field)) me.choices[key] = body.number(field) ?? null;
  }
  // A list is replaced as a whole, not merged with the earlier one.
  for (const [field, key] of Object.entries(listChoices)) {
    if (body.has(field)) me.choices[key] = body.ids(field);
  }
  for (const [field, key] of Object.entries(texts)) {
    if (body.has(field)) submit(request, key, body.text(field));
  }
  if (body.has('height')) me.height = body.number('height') ?? null;
  // An empty name is ignored, so a name can be changed here but not removed.
  if (body.text('name') !== '') me.name = body.text('name');
}

const update = memberCall('POST', '/v1/users/me/profile/update', 'query', (request) => {
  take(request);
  return done(say(request.language, 'saved'));
});

const updateBirthday = memberCall(
  'POST',
  '/v1/users/me/profile/birthday/update',
  'query',
  ({ me, body, language }) => {
    const birthday = body.text('birthday');
    // Month and day need two digits here: 2000-01-05 passes, 2000-1-5 is refused.
    if (!/^\d{4}-\d{2}-\d{2}$/.test(birthday)) throw new Refusal('missing', errorCode.lackRequestParam);
    const age = ageOn(birthday, new Date());
    if (age < 18) throw new Refusal('underAge', errorCode.denied);
    // Written only after both checks, so a refusal leaves the account as it was. The age is stored
    // beside the birthday and has to change with it.
    me.birthday = birthday;
    me.age = age;
    me.hasChangedBirthday = true;
    return done(say(language, 'saved'));
  },
);

export const updateCalls = [update, updateBirthday];
