/*
 * Renders an icon and sums it up as one line of text for tests. look finds the Svg, isDrawn picks
 * the shapes that show, paints reads the fill and stroke of each, and attribute climbs towards the
 * root for what a shape does not set itself.
 */
import { render } from '@testing-library/react-native';
import { type ComponentType, createElement } from 'react';
import { Circle, ClipPath, Path, Rect, Svg } from 'react-native-svg';

interface Drawn {
  type: unknown;
  props: Record<string, unknown>;
  parent: Drawn | null;
}

type Attribute = 'fill' | 'fillOpacity' | 'stroke' | 'strokeOpacity' | 'strokeWidth';

/** What a shape has of its own, or from the nearest group around it. */
function attribute({ props, parent }: Drawn, name: Attribute): string | number | undefined {
  const own = props[name];
  // Other values, such as undefined, do not count, and the search goes on in the parent.
  if (typeof own === 'string' || typeof own === 'number') return own;
  return parent ? attribute(parent, name) : undefined;
}

function paints(shape: Drawn) {
  const fill = [attribute(shape, 'fill') ?? 'black', attribute(shape, 'fillOpacity')];
  const stroke = [
    attribute(shape, 'stroke') ?? 'none',
    attribute(shape, 'strokeOpacity'),
    attribute(shape, 'strokeWidth'),
  ];
  return [fill, stroke]
    .filter(([paint]) => paint !== 'none')
    .map(([paint, opacity = 1, width]) =>
      [String(paint).replace(/url.*/, 'gradient'), width, opacity !== 1 && `at ${opacity}`]
        .filter(Boolean)
        .join(' '),
    );
}

function isDrawn({ type, parent }: Drawn) {
  // The shape that cuts a clip is not drawn itself; its grandparent gives it away.
  return (type === Path || type === Circle || type === Rect) && parent?.parent?.type !== ClipPath;
}

/** What an icon shows: "width x height | view box | paints", a stroke's paint with its width. */
export function look<Props extends object>(icon: ComponentType<Props>, props: Props) {
  const canvas = render(createElement(icon, props)).UNSAFE_getByType(Svg);
  const { width, height, viewBox } = canvas.props;
  // A set keeps each paint once, in the order first met, so two teal paths read as one teal.
  const colors = new Set(canvas.findAll(isDrawn).flatMap(paints));
  return `${width} x ${height} | ${viewBox} | ${[...colors].join(', ') || 'nothing'}`;
}
