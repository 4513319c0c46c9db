/*
 * Puts posts of the members on the meet-up board, or fills the board with those of a crowd.
 * world.posts keeps one written post per author, so applying a second situation replaces the post
 * of the first.
 */
import type { ReviewState } from '../../members/types.ts';
import type { Account } from '../account.ts';
import { dayFromNow } from '../posts.ts';
import type { World } from '../world.ts';
import { crowdedWorld } from './people.ts';
import type { Situations } from './types.ts';

function post(world: World, author: Account, state: ReviewState): void {
  // Dated tomorrow, so that the post doesn't run out today. The board lists it only if its state
  // is 'accepted'.
  world.posts.write(author, {
    targetDate: dayFromNow(author, 1),
    timeSlot: 3,
    body: author.country === 'JP' ? '水族館に行きませんか？' : 'Ke akuarium, yuk!',
    prefectureIds: author.choices.addressId === null ? [] : [author.choices.addressId],
    placeText: '',
    photo: `/pictures/places/${author.country}/sea.jpg`,
    planId: 2,
    budgetId: 1,
    manCount: 1,
    womanCount: 2,
    hideMatched: false,
    state,
  });
}

export const boardSituations: Situations = {
  'own post': {
    about: 'the members have a post on the board',
    apply: (world, members) => members.forEach((member) => post(world, member, 'accepted')),
  },
  'rejected post': {
    about: 'the members have a post that did not pass its review',
    apply: (world, members) => members.forEach((member) => post(world, member, 'rejected')),
  },
  'busy board': {
    about: 'more than 1,000 posts on the board',
    apply: (world) => {
      crowdedWorld(world);
      // Writes no posts itself: Posts hands this flag to inventedPost whenever an author has no
      // written one.
      world.posts.isBusy = true;
    },
  },
};
