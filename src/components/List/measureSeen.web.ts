/**
 * How lists measure themselves in a browser. A screen that lies under another one has no size there: a list
 * would take its rows for flat, and mount every one of them.
 */
import {
  measureFirstChildLayout as measureContent,
  measureItemLayout as measureRow,
  measureParentSize as measureList,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

export {
  areDimensionsEqual,
  areDimensionsNotEqual,
  roundOffPixel,
} from '@shopify/flash-list/dist/recyclerview/utils/measureLayout.web';

const isSeen = (view: Element) => view.getClientRects().length > 0;

/** Out of sight, everything keeps the size that it had. */
function lasting<Rest extends unknown[], Size>(measure: (view: Element, ...rest: Rest) => Size) {
  const sizes = new WeakMap<Element, Size>();
  return (view: Element, ...rest: Rest): Size => {
    const known = isSeen(view) ? undefined : sizes.get(view);
    if (known !== undefined) return known;
    const size = measure(view, ...rest);
    sizes.set(view, size);
    return size;
  };
}

export const measureParentSize = lasting(measureList);

/** Where the first row begins: in an inverted list, as far from the bottom as it otherwise is from the top. */
export const measureFirstChildLayout = lasting((content: Element, list: Element) => {
  const layout = measureContent(content, list);
  if (!getComputedStyle(list).transform.startsWith('matrix(1, 0, 0, -1')) return layout;
  const [from, to] = [list.getBoundingClientRect(), content.getBoundingClientRect()];
  const scrolled = layout.y - (to.top - from.top);
  return { ...layout, y: from.bottom - to.bottom + scrolled };
});

export const measureItemLayout: typeof measureRow = (row, known) =>
  known && !isSeen(row) ? { ...known, x: 0, y: 0 } : measureRow(row, known);
