/**
 * Lists that arrive page by page: what a reducer does when a page is asked for, arrives or fails, and when a
 * member in the list changes or goes. A slice names its own fields and actions; these steps keep right what every
 * such list gets wrong by itself: late replies, refreshes, rows that come twice, rows left out as unreadable, and
 * pages that have moved up at the service because somebody was taken out of the list.
 */

/** Rows under a heading, such as those of one day. */
export interface Section<Row> {
  data: readonly Row[];
}
/** Whatever holds rows in the end: a list, a list of pages, pages of sections. */
type RowOf<Value> = Value extends readonly (infer Item)[]
  ? RowOf<Item>
  : Value extends Section<infer Row>
    ? Row
    : Value;
type PageOf<Value> = Value extends readonly (infer Page extends readonly unknown[])[] ? Page : Value;

type Id = string | number;
type Fields = Record<string, unknown>;

/** Where a list stands. A slice has those of these fields that its initial state names, also under names of its own. */
export interface Paging {
  /** The page that the next request asks for. */
  pageNumber: number;
  requesting: boolean;
  /** The list is being fetched anew, with the old rows still there. */
  refreshing: boolean;
  failed: boolean;
  succeeded: boolean;
  /** Something has arrived since the list was emptied. */
  hasFetched: boolean;
  isFinishedPaging: boolean;
}

/** Before anything was asked for. */
export const unasked: Paging = {
  pageNumber: 1,
  requesting: false,
  refreshing: false,
  failed: false,
  succeeded: false,
  hasFetched: false,
  isFinishedPaging: false,
};

/** What the steps remember for themselves. */
interface Course {
  pageSize?: number;
  /** A request is under way. What happens to members meanwhile also holds for the rows that it brings. */
  changes?: readonly (readonly [Id, Fields | undefined])[];
  /** Where the list stood before it was asked for anew: there it goes on when that comes to nothing. */
  before?: Partial<Paging>;
  /** The service's list has lost them, but their rows are still here. */
  left?: readonly Id[];
  /** Somebody did so while the request was under way. */
  hasMoved?: boolean;
}

/** Every paged state has a place for them. */
export interface Paged {
  course?: Course;
}

interface Arrival<Page> {
  rows: Page;
  /** How many rows the service sent, with those that were left out as unreadable. */
  sent?: number;
  /** How many a full page has: a shorter one is the last. */
  pageSize: number;
}

/** The state's own names for the fields of `Paging`. */
type Names<State> = { names?: { [Field in keyof Paging]?: keyof State & string } };
/** What tells one row from another, if it isn't `userId`. */
type Identity<Row> = Row extends { userId: Id } ? { id?: (row: Row) => Id } : { id: (row: Row) => Id };
/** Whether the state holds one list of rows instead of a list of pages. */
type Shape<Value> = Value extends readonly (readonly unknown[])[] ? { isFlat?: false } : { isFlat: true };

type Plan<State, Value> = Names<State> & Identity<RowOf<Value>> & Shape<Value>;
interface AnyPlan extends Names<Record<string, unknown>> {
  id?: (row: unknown) => Id;
  isFlat?: boolean;
}
type Optional<T> = object extends T ? [plan?: T] : [plan: T];

const isSection = (item: unknown): item is Section<unknown> =>
  typeof item === 'object' && item !== null && Array.isArray((item as Section<unknown>).data);

/** Changes rows or, by giving nothing, takes them out. What holds no changed row stays the same object. */
function changeRows<Value extends readonly unknown[]>(value: Value, change: (row: never) => unknown): Value {
  const changed = value
    .map((item) => {
      if (Array.isArray(item)) return changeRows(item, change);
      if (!isSection(item)) return change(item as never);
      const data = changeRows(item.data, change);
      return data === item.data ? item : { ...item, data };
    })
    .filter((item) => item !== undefined);
  const isSame = changed.length === value.length && changed.every((item, index) => item === value[index]);
  return isSame ? value : (changed as unknown as Value);
}

const rowsIn = (value: unknown): unknown[] =>
  Array.isArray(value) ? value.flatMap(rowsIn) : isSection(value) ? rowsIn(value.data) : [value];

const ofUser = (row: unknown) => (row as { userId: Id }).userId;

/**
 * The steps for the list that stands in `field` of a state like `initial`. The workflow waits for all requests of
 * one list with a single `onLatest`, so that a newer one replaces the one before.
 */
export function pagedList<State extends Paged, Field extends keyof State & string>(
  initial: State,
  field: Field,
  ...[plan]: Optional<Plan<State, State[Field]>>
) {
  type Row = RowOf<State[Field]>;
  const { id: idOf = ofUser, names = {}, isFlat = false } = (plan ?? {}) as AnyPlan;
  const nameOf = (name: string) => names[name as keyof Paging] ?? name;

  const read = (state: State) => (name: keyof Paging) => state[nameOf(name) as keyof State] as unknown;
  const pagesOf = (state: State) => state[field] as readonly unknown[];
  const write = (state: State, news: Partial<Paging>, course: Course, pages = pagesOf(state)): State => {
    const kept = Object.entries(news).flatMap(([name, value]) =>
      nameOf(name) in initial ? [[nameOf(name), value]] : [],
    );
    return { ...state, ...Object.fromEntries(kept), [field]: pages, course };
  };

  /** Page by page, the service's list has moved up: what was the next page's first row stands on the last one. */
  const afterRemoval = (state: State, next: State): State => {
    const { pageSize, before } = state.course ?? {};
    if (!pageSize) return next;
    const left = next.course?.left ?? [];
    const held = rowsIn(pagesOf(next)).filter((row) => !left.includes(idOf(row))).length;
    const atMost = (pageNumber: unknown) => Math.min(Number(pageNumber), Math.floor(held / pageSize) + 1);
    const course = { ...next.course };
    if (before) course.before = { ...before, pageNumber: atMost(before.pageNumber) };
    return write(next, { pageNumber: atMost(read(next)('pageNumber')) }, course);
  };

  const changed = (state: State, change: (row: Row) => Row | undefined): State => {
    const pages = changeRows(pagesOf(state), change);
    return pages === pagesOf(state) ? state : { ...state, [field]: pages };
  };
  /** Also remembered for the rows that are on their way. */
  const changedOne = (state: State, userId: Id, fields: Fields | undefined): State => {
    const next = changed(state, (row) =>
      idOf(row) !== userId ? row : fields && ({ ...(row as Fields), ...fields } as Row),
    );
    const changes = state.course?.changes;
    return changes ? { ...next, course: { ...next.course, changes: [...changes, [userId, fields]] } } : next;
  };

  const idle = { requesting: false, refreshing: false };

  return {
    /** Where the list stands, under the usual names, for a state that has its own. */
    paging: (state: State): Paging =>
      Object.fromEntries(
        Object.keys(unasked).map((name) => [name, read(state)(name as keyof Paging)]),
      ) as unknown as Paging,

    /** The next page is asked for. It takes the place of any request that is under way. */
    asked: (state: State): State => {
      const { before, ...course } = state.course ?? {};
      const news = { ...before, ...idle, requesting: true, succeeded: false };
      return write(state, news, { ...course, changes: [], hasMoved: false });
    },

    /** The first page is asked for again. The rows stay until it is there, and then give way to it. */
    askedAnew: (state: State): State => {
      const now = read(state);
      const before = state.course?.before ?? {
        pageNumber: now('pageNumber') as number,
        isFinishedPaging: now('isFinishedPaging') as boolean,
      };
      const news = { ...idle, refreshing: true, succeeded: false, pageNumber: 1, isFinishedPaging: false };
      return write(state, news, { ...state.course, changes: [], hasMoved: false, before });
    },

    /** A page is there. One that nobody waits for any more is dropped. */
    arrived: (state: State, { rows, sent, pageSize }: Arrival<PageOf<State[Field]>>): State => {
      const { changes, before, left, hasMoved: haveSomeLeft = false } = state.course ?? {};
      if (!changes) return state;
      const held = before ? [] : pagesOf(state);
      const seen = new Set(rowsIn(held).map(idOf));
      const fresh = changeRows(rows as readonly unknown[], (row: unknown) => {
        if (seen.has(idOf(row))) return undefined;
        seen.add(idOf(row));
        return changes.reduce<unknown>((now, [userId, fields]) => {
          if (now === undefined || idOf(now) !== userId) return now;
          return fields && { ...(now as Fields), ...fields };
        }, row);
      });
      const count = sent ?? rowsIn(rows).length;
      // Whoever was taken out meanwhile may have moved a row from this page to the one before it.
      const hasMoved = haveSomeLeft || changes.some(([, fields]) => !fields);
      const isFinishedPaging = !hasMoved && (count === 0 || count < pageSize);
      const pageNumber = Number(read(state)('pageNumber'));
      return write(
        state,
        {
          ...idle,
          failed: false,
          succeeded: true,
          hasFetched: true,
          isFinishedPaging,
          pageNumber: hasMoved || (isFinishedPaging && count <= 1) ? pageNumber : pageNumber + 1,
        },
        { pageSize, left: before && !haveSomeLeft ? undefined : left },
        held.length > 0 && fresh.length === 0 ? held : [...held, ...(isFlat ? fresh : [fresh])],
      );
    },

    /** The page didn't come: the list stays as it was, and the next request asks for the same page. */
    failed: (state: State): State => {
      const { changes, before, pageSize, left } = state.course ?? {};
      if (!changes) return state;
      return write(state, { ...before, ...idle, failed: true, succeeded: false }, { pageSize, left });
    },

    /** Nothing is under way any more, as after a restart. */
    stopped: (state: State): State => {
      const { before, pageSize, left } = state.course ?? {};
      return write(state, { ...before, ...idle }, { pageSize, left });
    },

    /** A member's row takes over the given fields, wherever it stands. */
    patched: (state: State, userId: Id, fields: Partial<Row>): State =>
      changedOne(state, userId, fields as Fields),

    /** A member leaves the list, here and at the service. */
    removed: (state: State, userId: Id): State => {
      const next = changedOne(state, userId, undefined);
      return next[field] === state[field] ? next : afterRemoval(state, next);
    },

    /** A member leaves the list at the service. Here the row stays: only the pages to come take notice. */
    left: (state: State, userId: Id): State => {
      const left = new Set(state.course?.left).add(userId);
      return afterRemoval(state, { ...state, course: { ...state.course, left: [...left], hasMoved: true } });
    },

    /** Any other change of rows; a row for which there is nothing goes. */
    changed,
  };
}

const joinedPages = new WeakMap<object, readonly unknown[]>();

/** The rows of all pages in one list: the same one for as long as the pages are the same. */
export function joined<Row>(pages: readonly (readonly Row[])[]): readonly Row[] {
  const known = joinedPages.get(pages) ?? pages.flat();
  joinedPages.set(pages, known);
  return known as readonly Row[];
}

const joinedBySections = new WeakMap<object, readonly unknown[]>();

/** As `joined`, for pages of sections: what several pages hold under one heading becomes one section. */
export function joinedSections<One extends Section<unknown>>(
  pages: readonly (readonly One[])[],
  heading: keyof One,
): readonly One[] {
  const known = joinedBySections.get(pages);
  if (known) return known as readonly One[];
  const sections = new Map<unknown, One>();
  for (const section of pages.flat()) {
    const earlier = sections.get(section[heading]);
    const data = earlier ? [...earlier.data, ...section.data] : section.data;
    if (data.length > 0) sections.set(section[heading], { ...section, data });
  }
  const list = [...sections.values()];
  joinedBySections.set(pages, list);
  return list;
}
