/*
 * Lays out a HeaderImage as on a phone 375 wide and checks that its picture gets exactly the box
 * of the whole header.
 */
import { render, screen } from '@testing-library/react-native';
import { HeaderImage } from './layoutPieces';
import { layOutOnPhone } from './phoneLayout';

test('a picture fills its box on phones, whatever the padding', async () => {
  render(<HeaderImage title="Kovra Eurooppa" imageSource={{ uri: 'fund.jpg', width: 800, height: 800 }} />);
  const boxes = await layOutOnPhone(screen.root, 375);
  expect(boxes.get(screen.root.findByType('Image' as never))).toEqual(boxes.get(screen.root));
});
