import { useSyncExternalStore } from 'react';

import type { RealTimeEngine } from '@/platform/realTimeEngine/contract';

/** What is no plain value in a call, or changes all the time. The session keeps it; screens only look. */
interface Course {
  engine?: RealTimeEngine;
  /** In milliseconds, from the moment when the other one joined. */
  elapsedTime?: number;
  isSpeakerOn: boolean;
}

const none: Course = { isSpeakerOn: false };
let course = none;
const listeners = new Set<() => void>();

const replace = (next: Course) => {
  course = next;
  listeners.forEach((listener) => listener());
};
export const changeCourse = (news: Partial<Course>): void => replace({ ...course, ...news });
export const forgetCourse = (): void => replace(none);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useRtcEngine = () => useSyncExternalStore(subscribe, () => course.engine);
export const useElapsedTime = () => useSyncExternalStore(subscribe, () => course.elapsedTime);
export const useIsSpeakerOn = () => useSyncExternalStore(subscribe, () => course.isSpeakerOn);

export async function toggleSpeaker(): Promise<void> {
  const { engine, isSpeakerOn } = course;
  if (!engine) return;
  changeCourse({ isSpeakerOn: !isSpeakerOn });
  try {
    await engine.setEnableSpeakerphone(!isSpeakerOn);
  } catch {
    if (course.engine === engine) changeCourse({ isSpeakerOn });
  }
}
