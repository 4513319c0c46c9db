/*
 * Handles the proofs of age, identity and income with one pair of calls for each path. The kind
 * ties it together: it picks the entry in `me.documents`, names the field of the answer and tells
 * `sendToReview` what has come in.
 */
import { memberCall } from '../../core/call.ts';
import type { Call } from '../../core/call.ts';
import { created, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { sendToReview } from '../../world/reviews.ts';

/** Each certification can be asked for and sent in; its documents then wait for a review. */
function certification(path: string, kind: 'age' | 'self' | 'income', documents: string[]): Call[] {
  // For "age" the status is sent as `age_certified_status`.
  return [
    memberCall('GET', path, 'header', ({ me }) =>
      ok({ result: true, message: '', [`${kind}_certified_status`]: me.documents[kind] }),
    ),
    memberCall('POST', path, 'header', ({ me, world, body, language }) => {
      // All named documents have to come as image data before anything goes to review; "self"
      // needs two, and one alone is refused.
      if (documents.some((name) => !body.text(name).startsWith('data:image/'))) {
        throw new Refusal('missing', errorCode.lackRequestParam);
      }
      sendToReview(world, me, kind);
      return created({ result: true, message: say(language, 'saved') });
    }),
  ];
}

export const certificationCalls = [
  ...certification('/v1/users/age_certification', 'age', ['document_image']),
  ...certification('/v1/users/self_certification', 'self', ['document_image_front', 'document_image_self']),
  ...certification('/v2/users/income_certification', 'income', ['document_image']),
];
