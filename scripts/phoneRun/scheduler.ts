/** React hands over its work here, and gets on with whatever that answers. */
export const scheduler = {
  unstable_scheduleCallback(_priority: number, work: (late: boolean) => unknown) {
    const task = { cancelled: false };
    // A function that comes back is the rest of the work and is queued under the same `task`, so
    // one cancellation also stops later parts.
    const goOn = (next: typeof work) =>
      setImmediate(() => {
        // Checked when the turn comes, since cancelling only sets a flag and leaves the immediate
        // queued.
        const more = task.cancelled ? undefined : next(false);
        if (typeof more === 'function') goOn(more as typeof work);
      });
    goOn(work);
    return task;
  },
  unstable_cancelCallback: (task: { cancelled: boolean }) => void (task.cancelled = true),
  unstable_shouldYield: () => false,
  unstable_requestPaint() {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => 3,
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};
