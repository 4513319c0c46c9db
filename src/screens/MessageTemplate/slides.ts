import type { MessageTemplate, TemplateDraft } from '@/features/messageTemplate/records';

/** The editor's pages. The templates that the member holds fill them from the first one on. */
export const MaxSlideLength = 5;

type Held = readonly MessageTemplate[];

export interface Edits {
  /** What was typed, by page. */
  texts: Partial<Record<number, Partial<Pick<MessageTemplate, 'title' | 'body'>>>>;
  /** The page whose switch was turned last, which turns all others off. */
  turned?: { slide: number; isOn: boolean };
}

const withEdits = (held: Held, { texts, turned }: Edits, slide: number): TemplateDraft => ({
  id: null,
  title: '',
  body: '',
  isAutoApplied: false,
  ...held[slide],
  ...texts[slide],
  ...(turned && { isAutoApplied: turned.isOn && turned.slide === slide }),
});

/** What a page shows. */
export const slideOf = withEdits;

/** What the service gets when a page is saved: what was typed on the others stays there. */
export function listToSave(held: Held, edits: Edits, slide: number): TemplateDraft[] {
  const others = held.map((_, index) => withEdits(held, { ...edits, texts: {} }, index));
  const saved = withEdits(held, edits, slide);
  return slide < held.length ? others.with(slide, saved) : [...others, saved];
}

/** A switch on a page without a template counts only while the page is in view. */
export const afterTurning = (held: Held, { texts, turned }: Edits): Edits => ({
  texts,
  turned: turned && { ...turned, isOn: turned.isOn && turned.slide < held.length },
});
