/*
 * Turns a rendered tree of test views into a tree of Yoga nodes, lets Yoga lay it out at a given
 * width, and reads back where each box ended up. Building and reading both walk the children
 * through `viewsIn`, so a child's index is the same in either tree; a change to one walk has to
 * hold for the other. Styles reach a node through setters that are looked up by name.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import * as Yoga from 'yoga-layout/load';

/** What tests get for a native view, and for what draws it. */
interface View {
  type: unknown;
  props: { style?: StyleProp<TextStyle> };
  children: readonly (View | string)[];
}

type Box = Record<'left' | 'top' | 'width' | 'height', number>;

const words: Readonly<Record<string, object>> = {
  alignItems: Yoga.Align,
  alignSelf: Yoga.Align,
  flexDirection: Yoga.FlexDirection,
  flexWrap: Yoga.Wrap,
  justifyContent: Yoga.Justify,
};

/** "space-between" as the layout engine spells it. */
const capitalize = (name: string) => name.replace(/(?:^|-)(.)/g, (_, letter: string) => letter.toUpperCase());
/**
 * Gives undefined for a name the table lacks; `applyStyle` relies on that to tell edges from other
 * properties.
 */
const wordOf = (table: object, name: unknown) => (table as Record<string, unknown>)[capitalize(String(name))];

function applyStyle(node: Yoga.Node, style: TextStyle) {
  const setters = node as unknown as Record<string, ((...values: unknown[]) => void) | undefined>;
  // A style without a setter of that name, such as a colour, is passed over.
  const set = (property: string, ...values: unknown[]) => setters[`set${property}`]?.(...values);
  for (const [key, value] of Object.entries(style)) {
    // "paddingLeft" splits into "padding" and "Left", and a bare "padding" falls back to the edge
    // "all". A plain "left" matches nothing here but is itself an edge, so it becomes a position.
    const [, spacing, side] = /^(margin|padding)(.*)$/.exec(key) ?? [];
    const edge = wordOf(Yoga.Edge, spacing ? side || 'all' : key);
    if (edge !== undefined) set(capitalize(spacing ?? 'position'), edge, value);
    else if (key === 'position') set('PositionType', wordOf(Yoga.PositionType, value));
    else if (key === 'columnGap') set('Gap', Yoga.Gutter.Column, value);
    else set(capitalize(key), key in words ? wordOf(words[key], value) : value);
  }
}

const textOf = (child: View | string): string =>
  typeof child === 'string' ? child : child.children.map(textOf).join('');

const viewsIn = ({ type, children }: View): View[] =>
  children.flatMap((child) => {
    // A text is a leaf: texts nested in it count towards its letters, and Yoga takes no measure
    // function on a node with children.
    if (type === 'Text' || typeof child === 'string') return [];
    // Components draw nothing themselves, so the native views inside them take their place.
    return typeof child.type === 'string' ? child : viewsIn(child);
  });

/**
 * For tests: where a phone puts a view and all that it holds. It lays out otherwise than a browser in places.
 * Letters count as half as wide as they are high.
 */
export async function layOutOnPhone(root: View, width: number): Promise<Map<View, Box>> {
  const yoga = await Yoga.loadYoga();
  const config = yoga.Config.create();
  // As React Native has it.
  config.setErrata(Yoga.Errata.All);

  function build(view: View): Yoga.Node {
    const node = yoga.Node.create(config);
    const style = StyleSheet.flatten(view.props.style) ?? {};
    applyStyle(node, style);
    viewsIn(view).forEach((child, index) => node.insertChild(build(child), index));
    if (view.type === 'Text') {
      const { fontSize = 14, lineHeight = fontSize } = style;
      const needed = (textOf(view).length * fontSize) / 2;
      // Twenty letters of size 14 need 140. In a room of 100 they take all 100 and wrap to two
      // lines, so the height is 28.
      node.setMeasureFunc((room, mode) => {
        const taken = mode === Yoga.MeasureMode.Undefined ? needed : Math.min(needed, room);
        return { width: taken, height: Math.ceil(needed / taken) * lineHeight };
      });
    }
    return node;
  }

  const boxes = new Map<View, Box>();
  function read(view: View, node: Yoga.Node, x: number, y: number) {
    // Yoga counts from the parent; adding the parent's corner makes the boxes comparable across
    // the whole tree.
    const { left, top, ...size } = node.getComputedLayout();
    boxes.set(view, { left: x + left, top: y + top, width: size.width, height: size.height });
    viewsIn(view).forEach((child, index) => read(child, node.getChild(index), x + left, y + top));
  }

  const tree = build(root);
  tree.calculateLayout(width, undefined, Yoga.Direction.LTR);
  read(root, tree, 0, 0);
  // Yoga's nodes lie outside the garbage collector's reach. The boxes are plain numbers by now, so
  // they outlive the tree.
  tree.freeRecursive();
  return boxes;
}
