/** Puts the partner's name where the template leaves room for it. */
export const convertMessageTemplate = (template: string, name: string): string =>
  template.replace(/@@|＠＠/g, () => name);
