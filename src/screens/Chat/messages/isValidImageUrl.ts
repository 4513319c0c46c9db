/** Whether a message's content can be shown as a picture. */
export const isValidImageUrl = (value: string | null | undefined): value is string =>
  /^(https?:\/\/|data:)/.test(value ?? '');
