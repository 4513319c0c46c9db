/**
 * Checks the size classes at their edges, such as 374.9 against 375, and that a larger device
 * needs both its width and height. The layout reads the window while it loads, so each case fakes
 * the window first and then requires a fresh copy.
 */
const layoutOf = (width: number, height: number) => {
  let layout: (typeof import('./layout'))['Layout'] | undefined;
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native') as typeof import('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
    layout = (require('./layout') as typeof import('./layout')).Layout;
  });
  return layout;
};

test.each([
  [374.9, 667, true, false],
  [375, 667, false, false],
  [414, 896, false, true],
  [414, 895, false, false],
  [413, 896, false, false],
])('a window of %d x %d', (width, height, isSmallDevice, isLargerDevice) => {
  expect(layoutOf(width, height)).toMatchObject({
    screen: { width, height },
    isSmallDevice,
    isLargerDevice,
  });
});
