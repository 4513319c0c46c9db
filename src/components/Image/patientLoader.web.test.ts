import loader from './patientLoader.web';

const turn = (isOnline: boolean) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
};

it('asks again for a picture once the line is back, unless nobody waits for it any more', () => {
  const pictures: { onerror?: (event: object) => void; asked: string[] }[] = [];
  jest.spyOn(window, 'Image').mockImplementation(() => {
    const asked: string[] = [];
    const picture = {
      asked,
      set src(uri: string) {
        asked.push(uri);
      },
    };
    pictures.push(picture);
    return picture as never;
  });
  const failed = jest.fn();
  const requests = ['kept.png', 'left.png', 'whole.png'].map((uri) => loader.load(uri, jest.fn(), failed));
  pictures.slice(0, 2).forEach((picture) => picture.onerror?.({ target: picture }));
  expect(failed).toHaveBeenCalledTimes(2);
  loader.abort(requests[1]!);
  for (const isOnline of [false, true, false, true]) turn(isOnline);
  expect(pictures.map(({ asked }) => asked)).toEqual([['kept.png', 'kept.png'], ['left.png'], ['whole.png']]);
});
