import dayjs from 'dayjs';
import { z } from 'zod';

import { Gender } from '@/api/gender';
import { camel, parseRecord, record, wire, type Wire } from '@/api/record';

/** How far the review of a post has come, as the service spells it. */
export const MeetUpStatus = { InReview: 'pending', Rejected: 'rejected', Approved: 'accepted' } as const;
export type MeetUpStatus = (typeof MeetUpStatus)[keyof typeof MeetUpStatus];

/** A picture of whoever wrote the post. */
const ProfileImageSchema = record('PosterImage', () =>
  z.looseObject({
    main: z.boolean(),
    image: z.looseObject({ wasAccepted: z.string().nullish() }),
  }),
);

const choice = () => z.object({ id: z.number(), name: z.string() });

/** A call for a date on a day to come. */
export const MeetUpRecordSchema = record('MeetUpRecord', () =>
  z.object({
    id: z.number(),
    userId: z.number(),
    name: z.string(),
    age: z.number(),
    city: z.string(),
    gender: z.enum(Gender),
    isOnline: z.boolean(),
    isYellowcard: z.boolean(),
    /** The poster's picture on the board. */
    profilePicture: z.string().nullish(),
    profileImages: z.array(ProfileImageSchema.schema()),
    tweetText: z.string().optional(),
    /** Ages to which the poster doesn't want to be shown. */
    blacklistAges: z.array(z.number()),

    postedAt: z.string().refine((moment) => dayjs(moment).isValid()),
    /** A day, without a time: it is the same one wherever it is read. */
    meetUpTime: z.string().refine((day) => dayjs(day).isValid()),
    /** A `TimeZone`. */
    timeslot: z.number(),
    /** Only the own post tells their ids. */
    areas: z.array(z.object({ id: z.number().optional(), name: z.string() })),
    placeText: z.string().nullish(),
    description: z.string(),
    postedPhoto: z.string().nullish(),
    datePlan: choice().nullable(),
    dateBudget: choice().nullable(),
    manCount: z.number(),
    womanCount: z.number(),
    hideMatched: z.boolean().optional(),
    views: z.number().optional(),
    status: z.enum(MeetUpStatus),
  }),
);
export type MeetUpRecord = z.infer<ReturnType<typeof MeetUpRecordSchema.schema>>;

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Forms travel with another kind of line break than texts are shown and counted with. */
const text = (value: unknown) => (typeof value === 'string' ? value.replaceAll('\r\n', '\n') : value);

/** Any state that is no final one means that the review goes on. */
const reviewed = (status: unknown) =>
  Object.values(MeetUpStatus).find((known) => known === status) ?? MeetUpStatus.InReview;

/** A post as the service sends it. The board holds accepted ones only; the own one tells its review's state. */
export function meetUpObject(post: Wire, isOwn: boolean): Wire {
  const profile = wire(post.profile);
  return {
    ...camel(post),
    userId: profile.user_id,
    name: profile.name,
    age: profile.age,
    city: profile.prof_address ?? '',
    gender: profile.sex_enum,
    isOnline: profile.online === true,
    isYellowcard: profile.yellowcard,
    profilePicture: profile.profile_image,
    profileImages: listOf(post.profile_images).flatMap(
      (item) => parseRecord(ProfileImageSchema, { ...camel(item), image: camel(wire(item).image) }) ?? [],
    ),
    tweetText: wire(profile.tweet).was_accepted ?? undefined,
    blacklistAges: profile.blacklist_ages ?? [],
    postedAt: post.created_at,
    meetUpTime: post.target_date,
    timeslot: post.time_slot,
    areas: listOf(post.meet_up_places).map((place) => (typeof place === 'string' ? { name: place } : place)),
    description: text(post.body),
    postedPhoto: post.image,
    hideMatched: post.hide_matched ?? undefined,
    views: post.views ?? undefined,
    status: isOwn ? reviewed(post.approvable_status) : MeetUpStatus.Approved,
  };
}
