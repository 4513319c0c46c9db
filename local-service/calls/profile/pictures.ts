/*
 * Adds, replaces and deletes a member's profile pictures and sets who sees them. The image sits in
 * me.uploads under a number, and an entry in me.pictures points to it by index, so store has to
 * run before an entry can take its number. Calls that concern one picture find it through named,
 * by role and sortOrder. Normal and raw pictures are ordered separately, and only a normal one is
 * made the main picture here.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Audience, MemberPicture } from '../../members/types.ts';
import type { Account } from '../../world/account.ts';
import { editState } from '../../world/reviews.ts';
import { readPicture } from '../uploads.ts';
import type { Upload } from '../uploads.ts';

/** Uploads are numbered from here, clear of the pictures that the service draws. */
const firstUpload = 1000;

const roleOf = ({ body }: MemberRequest) => (body.flag('is_raw') ? 'raw' : 'normal');

/** The picture that a request names by its place. */
function named(request: MemberRequest): MemberPicture {
  const place = request.body.number('target_sort_order');
  const picture = request.me.pictures.find(
    (candidate) => candidate.role === roleOf(request) && candidate.sortOrder === place,
  );
  if (!picture) throw new Refusal('missing', errorCode.notFound, 404);
  return picture;
}

function store(me: Account, upload: Upload): number {
  // One above the highest number in use, and at least 1000: no uploads give 1000, while 1000 and
  // 1002 give 1003. Gaps are not filled.
  const index = Math.max(firstUpload, ...[...me.uploads.keys()].map((key) => key + 1));
  me.uploads.set(index, upload);
  return index;
}

const createPicture = memberCall('POST', '/v1/users/me/profile/images/create', 'query', (request) => {
  const { me, world, body, language } = request;
  const role = roleOf(request);
  const index = store(me, readPicture(body.text('image')));
  const others = me.pictures.filter((picture) => picture.role === role);
  // The first picture of a role gets sortOrder 0, since -1 stands in for the missing maximum;
  // after 0 and 2 comes 3. A normal picture becomes main when no other normal one is.
  me.pictures.push({
    id: me.id * 10_000 + index,
    index,
    main: role === 'normal' && !others.some((picture) => picture.main),
    sortOrder: Math.max(-1, ...others.map((picture) => picture.sortOrder)) + 1,
    state: editState(world.review),
    role,
    audience: 'show_public',
  });
  return done(say(language, 'saved'));
});

const replacePicture = memberCall('POST', '/v1/users/me/profile/images/update', 'query', (request) => {
  const { me, world, body } = request;
  const picture = named(request);
  // The index of the image that was last accepted, read before index and state are overwritten. If
  // 1000 was accepted and 1001 waits for review, a further replacement by 1002 still keeps 1000.
  const before = picture.state === 'accepted' ? picture.index : picture.acceptedIndex;
  picture.index = store(me, readPicture(body.text('image')));
  picture.state = editState(world.review);
  // An accepted image needs no older one beside it. Otherwise acceptedIndex goes on naming the
  // accepted upload, which is why replacing does not delete old uploads.
  if (picture.state === 'accepted' || before === undefined) delete picture.acceptedIndex;
  else picture.acceptedIndex = before;
  return done(say(request.language, 'saved'));
});

const deletePicture = memberCall('POST', '/v1/users/me/profile/images/delete', 'query', (request) => {
  const { me, language } = request;
  const picture = named(request);
  me.uploads.delete(picture.index);
  me.pictures = me.pictures.filter((candidate) => candidate !== picture);
  // The successor is the first normal picture in list order, whatever its sortOrder. A raw one
  // does not qualify, so there may be no main picture afterwards.
  const next = me.pictures.find((candidate) => candidate.role === 'normal');
  if (picture.main && next) next.main = true;
  return done(say(language, 'saved'));
});

const deleteAllPictures = memberCall(
  'POST',
  '/v1/users/me/profile/images/delete_all',
  'body',
  ({ me, language }) => {
    me.uploads.clear();
    me.pictures = [];
    return done(say(language, 'saved'));
  },
);

/**
 * Clients send target_role as a position in this list, 0 for show_public up to 3 for show_private,
 * so the order must not change.
 */
const roles: Audience[] = ['show_public', 'relation_user_only', 'matching_user_only', 'show_private'];

const changeAudience = memberCall('POST', '/v1/users/me/profile/images/update_role', 'query', (request) => {
  const picture = named(request);
  const role = roles[request.body.number('target_role') ?? -1];
  // Everybody sees the main picture.
  if (!role || (picture.main && role !== 'show_public')) throw new Refusal('missing', errorCode.denied);
  picture.audience = role;
  return done(say(request.language, 'saved'));
});

export const pictureCalls = [changeAudience, createPicture, replacePicture, deletePicture, deleteAllPictures];
