/** What is typed in or chosen from, and a web page, whose fields nobody sees from here. A switch is none. */
const fields =
  'input:not([type="checkbox"]), textarea, select, iframe, [contenteditable]:not([contenteditable="false"])';

export const isField = (target: unknown) => target instanceof Element && target.matches(fields);
