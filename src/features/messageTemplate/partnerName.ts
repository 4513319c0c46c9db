const mark = /@@|＠＠/g;

/** Puts the partner's name where the template leaves room for it. */
export const convertMessageTemplate = (template: string, name: string): string =>
  template.replace(mark, () => name);

/**
 * Leaves room for a name again where the template has put this one, whatever else of the text was changed. What follows it
 * in the template tells it from the same letters elsewhere.
 */
export const withoutPartnerName = (text: string, template: string, name: string): string =>
  [...template.matchAll(mark)].reduce((rest, { 0: room, index }) => {
    const following =
      template
        .slice(index + room.length)
        .split(mark)[0]
        ?.slice(0, 2) ?? '';
    return rest.replace(name + following, () => room + following);
  }, text);
