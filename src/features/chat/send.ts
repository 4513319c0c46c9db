import { dispatch, getState } from '@/store/instance';

import { postChatMessageRequested } from './actions';
import type { HeldMessage, NumberedPost, Post } from './messages';
import { chatMessagesSelector, partedTextSelector } from './selectors';

/** Sends what the member wants to have in the room, and never a second time what stands there already. */
export function send(post: Post | NumberedPost): void {
  const state = getState();
  const { roomId, message } = post;
  const isThere = ({ temporaryId }: HeldMessage) => 'temporaryId' in post && post.temporaryId === temporaryId;
  // It has turned up while the member was asked whether to send it again.
  if (chatMessagesSelector(roomId)(state).some(isThere)) return;
  if (message === undefined) dispatch(postChatMessageRequested(post));
  else {
    const texts = partedTextSelector(roomId, message)(state);
    texts.forEach((text) => dispatch(postChatMessageRequested({ ...post, message: text })));
  }
}
