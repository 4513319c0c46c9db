/** What a member may have opened of another one, mostly for points. */
export type Opened = 'movie' | 'raw image' | 'raw movie' | 'tag' | 'picked-up data' | 'research';

export type CheckTerm = 'safety_check_one_month' | 'safety_check_three_months' | 'safety_check_quorel_plus';

interface Access {
  /** When it ends; null for what stays open. */
  until: string | null;
}

const runs = (access: Access | undefined) =>
  access !== undefined && (access.until === null || Date.parse(access.until) > Date.now());

/** Everything that members opened, so that nobody pays twice for the same. */
export class Purchases {
  readonly #opened = new Map<string, Access>();
  readonly #checks = new Map<string, Access & { term: CheckTerm }>();

  open(buyer: number, kind: Opened, id: number | string, until: string | null = null): void {
    this.#opened.set(`${buyer} ${kind} ${id}`, { until });
  }

  opened(buyer: number, kind: Opened, id: number | string): Access | undefined {
    const access = this.#opened.get(`${buyer} ${kind} ${id}`);
    return runs(access) ? access : undefined;
  }

  /** The term for which a member may look at another one's violations and date feedback. */
  check(buyer: number, target: number): (Access & { term: CheckTerm }) | undefined {
    const access = this.#checks.get(`${buyer}>${target}`);
    return runs(access) ? access : undefined;
  }

  openCheck(buyer: number, target: number, term: CheckTerm, until: string | null): void {
    this.#checks.set(`${buyer}>${target}`, { term, until });
  }
}
