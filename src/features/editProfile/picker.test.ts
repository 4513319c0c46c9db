/** The list of choices for one item of the profile. */
import { done, later, own, profile, signedIn, update } from '@/testing/profileEditor';

import { closeProfileSelector, doneProfileSelector, openProfileSelector } from './actions';
import { SelectProfileItemType as Item } from './records';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/marketing/marketing', () => ({ marketing: { identify: jest.fn() } }));

/**
 * Ids and places come from the position, so in choices('Calm', 'Bright', 'Sporty') the last has id
 * 2.
 */
const choices = (...names: string[]) => ({
  body: { result: true, contents: names.map((name, id) => ({ id, name, sort_order: id })) },
});
/**
 * A list that is undefined counts as one without names.
 */
const names = (items: readonly { name: string }[] = []) => items.map(({ name }) => name);

// The prefectures are asked for first and arrive only after another item has been opened. They
// must be dropped, or the picker for Children would offer places to live. Children's own list
// fails, so nothing else could fill the items.
it('never shows the choices of the item before', async () => {
  const slow = later();
  const { store, settle, state } = await signedIn({
    'GET /v2/profile_masters/prefecture': slow.waiting,
    'GET /v2/profile_masters/have_child': { status: 500, body: '' },
  });
  store.dispatch(openProfileSelector(Item.LivesIn, false, true));
  await settle();
  store.dispatch(closeProfileSelector());
  store.dispatch(openProfileSelector(Item.Children, false, true));
  slow.answer(choices('東京都'));
  await settle();
  expect(state().profileSelector).toMatchObject({ profileSelectorType: 'Children', hasFailed: true });
  expect(state().profileSelector.profileSelectorItems).toBeUndefined();
});

it('ticks what the profile has where several may be chosen', async () => {
  const { store, settle, state } = await signedIn({
    [own]: profile({ visual_type_list: ['Calm', 'Sporty'] }),
    'GET /v1/profile_masters/visual_type': choices('Calm', 'Bright', 'Sporty'),
  });
  store.dispatch(openProfileSelector(Item.VisualType, true, true));
  await settle();
  const { selectedProfileSelectorItems, isDoneButtonEnabled } = state().profileSelector;
  expect(names(selectedProfileSelectorItems)).toEqual(['Calm', 'Sporty']);
  // Ticks taken over from the profile enable the button without a tap.
  expect(isDoneButtonEnabled).toBe(true);
});

it('ticks what was saved last, though the profile hadn’t come back with it', async () => {
  const lost = { status: 500, body: '' };
  // Calm goes to the sign-in, the next three fetches fail, and only then does the profile show
  // Sporty.
  const answers = [profile({ visual_type_list: ['Calm'] }), lost, lost, lost];
  const { store, settle, state } = await signedIn({
    [own]: () => answers.shift() ?? profile({ visual_type_list: ['Sporty'] }),
    [update]: done,
    'GET /v1/profile_masters/visual_type': choices('Calm', 'Bright', 'Sporty'),
  });
  store.dispatch(doneProfileSelector([{ id: 2, name: 'Sporty' }], Item.VisualType));
  await settle();
  store.dispatch(openProfileSelector(Item.VisualType, true, true));
  await settle();
  // The choices can be fetched here; it is the profile that is missing. Opening with the stale
  // Calm ticked would invite the member to save it over Sporty, so the picker fails instead and
  // has to be opened again.
  expect(state().profileSelector).toMatchObject({ hasFailed: true, profileSelectorItems: undefined });
  store.dispatch(openProfileSelector(Item.VisualType, true, true));
  await settle();
  expect(names(state().profileSelector.selectedProfileSelectorItems)).toEqual(['Sporty']);
});

it('fetches the days that filters know, when they were never fetched', async () => {
  // Tue comes before Mon here and the test expects Mon first, so the days have to be put in order
  // on the way.
  const masters = [
    {
      key: 'date_convenient_day',
      contents: [
        { id: 2, name: 'Tue' },
        { id: 1, name: 'Mon' },
      ],
    },
  ];
  const { store, settle, state } = await signedIn({
    'GET /v1/profile_masters/list_master': { body: { result: true, message: '', masters } },
  });
  // This item's plan names no list of its own, so its days come from the filters' lists.
  store.dispatch(openProfileSelector(Item.DateConvenientDay, true, true));
  await settle();
  expect(names(state().profileSelector.profileSelectorItems)).toEqual(['Mon', 'Tue']);
});
