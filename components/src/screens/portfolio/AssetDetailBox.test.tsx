/*
 * Lays the box out 992 wide and expects the picture to have the same frame as the box.
 */
import { render, screen } from '@testing-library/react-native';
import { layOutOnPhone } from '@components/kit/phoneLayout';
import { AssetDetailBox } from './AssetDetailBox';

test('the picture reaches the right edge also on the widest tablets', async () => {
  render(
    <AssetDetailBox
      title="Osakkeet"
      marketValue={100}
      weight={50}
      weights={[50, 50]}
      image={{ uri: 'shares.jpg' }}
    />,
  );
  // This is wider than the picture's minimum of 840, so the minimum alone would not fill it.
  const boxes = await layOutOnPhone(screen.root, 992);
  expect(boxes.get(screen.root.findByType('Image' as never))).toEqual(boxes.get(screen.root));
});
