/** Who may see a photo: everybody, members whom its owner has liked, matched members, its owner alone. */
export const ImageRole = {
  ShowPublic: 'show_public',
  RelationUserOnly: 'relation_user_only',
  MatchingUserOnly: 'matching_user_only',
  ShowPrivate: 'show_private',
} as const;
export type ImageRole = (typeof ImageRole)[keyof typeof ImageRole];
