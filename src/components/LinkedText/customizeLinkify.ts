import { linkifyit, type LinkifyIt } from 'linkify-it';

/** Links of this scheme lead to a screen of the client. */
const appScheme = 'quorel://';

/**
 * Finds the links in texts of the service and of other members: web and e-mail addresses, and the client's
 * own. Detectors share nothing; make one for each text that is drawn.
 */
export function customizeLinkify(): LinkifyIt {
  // Everything up to the next white space belongs to the link; the service writes no punctuation after it.
  return linkifyit().add(appScheme, {
    validate: (text, start) => /^\S*/.exec(text.slice(start))?.[0].length ?? 0,
    normalize: () => undefined,
  });
}
