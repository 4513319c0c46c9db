/** A memo as the service sends it: about the member `userId`. */
export const memoRow = (userId: number, fields: object = {}) => ({
  memo_id: userId * 10,
  target_user_id: userId,
  target_user_profile_image_was_accepted: null,
  target_user_name: 'Aoi',
  target_user_age: 28,
  category_id: 3,
  body: `About ${userId}`,
  updated_at: '2023-03-04 09:05:00 +0900',
  outcomming_block: false,
  incomming_block: false,
  ...fields,
});
