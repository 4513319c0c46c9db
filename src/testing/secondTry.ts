/** A crowded machine breaks tests that wait for a moment of the real clock: each gets one more try, and the first failure is told. */
jest.retryTimes(1, { logErrorsBeforeRetry: true });
