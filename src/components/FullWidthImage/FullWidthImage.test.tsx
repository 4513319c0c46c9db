import { render, screen } from '@testing-library/react-native';
import { Image as NativeImage, type ImageSourcePropType } from 'react-native';
import { getAssetByID } from 'react-native/asset-registry';

import { FullWidthImage } from './FullWidthImage';

jest.mock('react-native/asset-registry', () => ({ getAssetByID: jest.fn() }));
jest.mock('@/components/Image/Image', () => ({ Image: 'Picture' }));

const box = (source: ImageSourcePropType) => <FullWidthImage testID="box" source={source} />;
const drawn = () => screen.getByTestId('box').children[0];

it.each([
  ['phone', 7],
  ['browser', { uri: 'a', width: 200, height: 100 }],
])('gives a picture of the client its place before a %s has loaded it', async (_, source) => {
  const getSize = jest.spyOn(NativeImage, 'getSize');
  jest.mocked(getAssetByID).mockReturnValue({ width: 200, height: 100 });
  await render(box(source));
  expect(drawn()).toHaveStyle({ width: '100%', aspectRatio: 2 });
  expect(getSize).not.toHaveBeenCalled();
});

it('asks for the size of the first remote picture; one without a size isn’t shown', async () => {
  const getSize = jest.spyOn(NativeImage, 'getSize') as unknown as jest.Mock;
  getSize.mockImplementation((uri: string, found: (width: number, height: number) => void) =>
    uri === 'a' ? found(400, 100) : undefined,
  );
  const { rerender } = await render(box([{ uri: 'a' }, { uri: 'b' }]));
  expect(drawn()).toHaveStyle({ aspectRatio: 4 });
  expect(getSize).toHaveBeenCalledTimes(1);
  await rerender(box({ uri: 'unknown' }));
  expect(drawn()).toBeUndefined();
});
