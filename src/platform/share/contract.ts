export interface ShareContent {
  message: string;
  title?: string;
}

/**
 * Where there is no share sheet, the text is copied instead, which the member has to be told.
 * A failure has a message that can be shown.
 */
export type Share = (content: ShareContent) => Promise<'shared' | 'dismissed' | 'copied'>;
