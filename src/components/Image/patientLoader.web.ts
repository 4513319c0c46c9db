/** The toolkit's own pictures, such as icons, also come late where a cut line has kept them back. */
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';

import { onLineBack } from '@/platform/reachability/onLineBack';

const waiting = new Map<number, () => void>();

function stopWaiting(request: number) {
  waiting.get(request)?.();
  waiting.delete(request);
}

const { load, abort } = ImageLoader;

ImageLoader.load = (uri, onLoad, onError) => {
  const request = load(uri, onLoad, (event) => {
    const image = event.target as HTMLImageElement;
    stopWaiting(request);
    waiting.set(
      request,
      onLineBack(() => {
        stopWaiting(request);
        image.src = uri;
      }),
    );
    onError(event);
  });
  return request;
};

ImageLoader.abort = (request) => {
  stopWaiting(request);
  abort(request);
};

export default ImageLoader;
