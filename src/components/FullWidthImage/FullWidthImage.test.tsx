import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image as NativeImage } from 'react-native';
import { getAssetByID } from 'react-native/asset-registry';

import { FullWidthImage } from './FullWidthImage';

jest.mock('react-native/asset-registry', () => ({ getAssetByID: jest.fn() }));
jest.mock('@/components/Image/Image', () => ({ Image: 'Picture' }));

const layOut = (width: number) =>
  fireEvent(screen.getByTestId('box'), 'layout', { nativeEvent: { layout: { width, height: 0 } } });
const drawn = () => screen.getByTestId('box').children[0];

it('draws a picture of the client as wide as its box, in its own shape', async () => {
  jest.mocked(getAssetByID).mockReturnValue({ width: 200, height: 100 });
  await render(<FullWidthImage testID="box" source={7} />);
  await layOut(300);
  expect(drawn()).toHaveStyle({ width: 300, height: 150 });
  await layOut(100);
  expect(drawn()).toHaveStyle({ width: 100, height: 50 });
});

it('asks for the size of the first remote picture; one without a size isn’t shown', async () => {
  const getSize = jest.spyOn(NativeImage, 'getSize') as unknown as jest.Mock;
  getSize.mockImplementation((uri: string, found: (width: number, height: number) => void) =>
    uri === 'a' ? found(400, 100) : undefined,
  );
  const { rerender } = await render(<FullWidthImage testID="box" source={[{ uri: 'a' }, { uri: 'b' }]} />);
  await layOut(200);
  expect(drawn()).toHaveStyle({ width: 200, height: 50 });
  expect(getSize).toHaveBeenCalledTimes(1);
  await rerender(<FullWidthImage testID="box" source={{ uri: 'unknown' }} />);
  expect(drawn()).toHaveStyle({ width: 0, height: 0 });
});
