import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { type BrowserContext, errors, type Locator, type Page } from 'playwright-core';

import { until } from './until.ts';

declare global {
  interface Window {
    /** Tracks of camera and microphone that the page was given. */
    handedOut: MediaStreamTrack[];
  }
}

/** A text or accessible name as the member sees it, or "#name" for a test id. */
export type Target = string | RegExp;

/** How long a member waits for the client before giving up. */
const patience = 30_000;

/**
 * One person with one phone. Speaks to the client as a member would: by what can be read on the screen.
 * Keeps a picture of every screen that is passed, or of the last one only.
 */
export class Member {
  readonly page: Page;
  readonly #context: BrowserContext;
  readonly #folder: string;
  readonly #takesPictures: boolean;
  readonly #problems: string[] = [];
  #pictures = 0;
  #lastPicture: Buffer | undefined;

  constructor(context: BrowserContext, page: Page, folder: string, ignored: RegExp[], takesPictures = true) {
    this.#context = context;
    this.page = page;
    this.#folder = folder;
    this.#takesPictures = takesPictures;
    page.setDefaultTimeout(patience);
    const report = (problem: string) => {
      if (!ignored.some((pattern) => pattern.test(problem))) this.#problems.push(problem);
    };
    page.on('pageerror', (error) => report(`Uncaught: ${error.stack ?? error.message}`));
    page.on('console', (message) => {
      // The browser's own line about a refused call; what the client makes of a refusal is tested by its texts.
      if (message.type() !== 'error' || message.text().startsWith('Failed to load resource')) return;
      report(`Console: ${message.text()}`);
    });
  }

  /** Presses what carries this text; of several, the one that was drawn last, as it lies on top. */
  async tap(target: Target): Promise<void> {
    const found = await this.#findPressable(target);
    await this.#keepPicture(typeof target === 'string' ? target : target.source);
    // What has been found may lie under a screen that only now comes in with what was meant. Only the way there is tried twice: on
    // a crowded machine, a press that seems to take too long has led on already.
    const isFree = await found.tap({ trial: true, timeout: 10_000 }).then(
      () => true,
      () => false,
    );
    await (isFree ? found : await this.#findPressable(target)).tap();
  }

  /** Presses the field with this label, placeholder or test id, and writes by keys in place of what it holds. */
  async type(target: Target, text: string): Promise<void> {
    const { page } = this;
    const field = isTestId(target)
      ? this.find(target)
      : page.getByLabel(target, exact(target)).or(page.getByPlaceholder(target, exact(target)));
    const shown = field.filter({ visible: true }).last();
    // The field of the screen that is just leaving may have been found first, and is gone for good.
    const pressed = shown.tap({ timeout: 1500 }).catch(() => shown.tap());
    await patiently(`no field "${target}"`, pressed);
    await page.keyboard.press('ControlOrMeta+A');
    await page.keyboard.press('Delete');
    await page.keyboard.type(text);
  }

  async sees(...targets: Target[]): Promise<void> {
    for (const target of targets)
      await patiently(`no "${target}" to be seen`, this.find(target).last().waitFor());
  }

  /** As `sees`, for what comes up by itself: it lies within the window, and nobody has to scroll for it. */
  async seesInWindow(target: Target): Promise<void> {
    const areInWindow = (found: Element[]) =>
      found.some((element) => {
        const { width, top, bottom, left } = element.getBoundingClientRect();
        // What is only said aloud has no size, and the next profile stands beside the window.
        return width > 1 && top >= 0 && bottom <= innerHeight && left >= 0 && left < innerWidth;
      });
    await until(`"${target}" lies within the window`, () => this.find(target).evaluateAll(areInWindow));
  }

  async seesNoMore(...targets: Target[]): Promise<void> {
    for (const target of targets) {
      await patiently(
        `still "${target}" to be seen`,
        this.find(target).first().waitFor({ state: 'detached' }),
      );
    }
  }

  /** Every visible thing with this text, name or test id. */
  find(target: Target): Locator {
    const { page } = this;
    const found = isTestId(target)
      ? page.getByTestId(target.slice(1))
      : page
          .getByText(target, exact(target))
          .or(page.getByLabel(target, exact(target)))
          .or(page.getByPlaceholder(target, exact(target)));
    return found.filter({ visible: true });
  }

  /** Keeps what the browser hands out of camera and microphone, from the next page on. */
  async watchDevices(): Promise<void> {
    await this.page.addInitScript(() => {
      window.handedOut = [];
      const { mediaDevices } = navigator as Partial<Navigator>;
      if (!mediaDevices) return; // Pages without encryption have none.
      const ask = mediaDevices.getUserMedia.bind(mediaDevices);
      mediaDevices.getUserMedia = async (wish) => {
        const stream = await ask(wish);
        window.handedOut.push(...stream.getTracks());
        return stream;
      };
    });
  }

  /** Waits until camera or microphone is on: "audio", "video". */
  async seesDeviceOn(kind: 'audio' | 'video'): Promise<void> {
    const isOn = (kind: string) =>
      window.handedOut.some((track) => track.kind === kind && track.readyState === 'live');
    await patiently(`no ${kind} that is on`, this.page.waitForFunction(isOn, kind));
  }

  /** Waits until camera and microphone are off, which were on before. */
  async seesDevicesOff(): Promise<void> {
    const areOff = () => window.handedOut.every(({ readyState }) => readyState === 'ended');
    await patiently('still a device that is on', this.page.waitForFunction(areOff));
  }

  /** Starts the client anew, as when its window is reloaded. */
  async reload(): Promise<void> {
    await this.#keepPicture('before-reload');
    await this.page.reload();
  }

  async open(path: string): Promise<void> {
    await this.page.goto(path);
  }

  /** A picture under a name of its own, for a state that no press leaves. */
  async picture(name: string): Promise<void> {
    await this.#keepPicture(name);
  }

  /** Leaves the client and returns what went wrong in it meanwhile. */
  async leave(): Promise<string[]> {
    await this.#photograph('end').catch(() => undefined);
    await this.#context.close();
    return this.#problems;
  }

  async #findPressable(target: Target): Promise<Locator> {
    if (!isTestId(target)) {
      const roles = (['button', 'link', 'tab', 'menuitem', 'checkbox', 'radio', 'switch'] as const).map(
        (role) => this.page.getByRole(role, { name: nameOf(target) }),
      );
      const pressable = roles
        .reduce((all, one) => all.or(one))
        // Pages out of sight are inert.
        .and(this.page.locator(':not([inert] *)'))
        .filter({ visible: true });
      await patiently(
        `nothing to press called "${target}"`,
        pressable.or(this.find(target)).last().waitFor(),
      );
      if ((await pressable.count()) > 0) return pressable.last();
    }
    return this.find(target).last();
  }

  /** A picture with grey boxes in place of photos says little; one that never comes is worth seeing, too. */
  async #waitForPhotos(): Promise<void> {
    const areThere = () =>
      [...document.images].every(
        (image) => image.complete || image.getBoundingClientRect().top > innerHeight,
      );
    await this.page.waitForFunction(areThere, undefined, { timeout: 3000 }).catch(() => undefined);
  }

  /** Lets a screen or sheet come in whole; what moves all the time isn't waited for. */
  async #waitForStillness(): Promise<void> {
    const isStill = (frames: { last?: string; same: number }) => {
      const moved = document.querySelectorAll<HTMLElement>('[style*="opacity"], [style*="transform"]');
      const now = [...moved].map(({ style }) => style.cssText).join();
      frames.same = now === frames.last ? frames.same + 1 : 0;
      frames.last = now;
      return frames.same >= 3;
    };
    const frames = await this.page.evaluateHandle(() => ({ same: 0 }));
    await this.page.waitForFunction(isStill, frames, { timeout: 800 }).catch(() => undefined);
  }

  async #keepPicture(name: string): Promise<void> {
    if (this.#takesPictures) await this.#photograph(name);
  }

  async #photograph(name: string): Promise<void> {
    await this.#waitForPhotos();
    await this.#waitForStillness();
    const picture = await this.page.screenshot({ animations: 'disabled' });
    if (this.#lastPicture?.equals(picture)) return;
    this.#lastPicture = picture;
    this.#pictures += 1;
    const number = String(this.#pictures).padStart(2, '0');
    mkdirSync(this.#folder, { recursive: true });
    writeFileSync(join(this.#folder, `${number}-${fileName(name)}.png`), picture);
  }
}

/** Says in a few words what the member waited for in vain. */
async function patiently(missing: string, waiting: Promise<unknown>): Promise<void> {
  try {
    await waiting;
  } catch (error) {
    if (!(error instanceof errors.TimeoutError)) throw error;
    throw new Error(`There is ${missing}.`);
  }
}

const isTestId = (target: Target): target is string => typeof target === 'string' && target.startsWith('#');

const exact = (target: Target) => (typeof target === 'string' ? { exact: true } : {});

/** Behind a comma, a name may go on with a state: "Settings, needs a look". */
const nameOf = (target: Target) =>
  typeof target === 'string'
    ? new RegExp(`^${target.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')}(, .*)?$`)
    : target;

export const fileName = (text: string) =>
  text
    .replace(/[^\p{Letter}\p{Number}]+/gu, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 60) || 'screen';
