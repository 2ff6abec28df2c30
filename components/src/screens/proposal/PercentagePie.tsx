import { arc, pie, type PieArcDatum } from 'd3-shape';
import { G, Path } from 'react-native-svg';

export interface PieSlice {
  x?: string;
  y: number;
}

interface PercentagePieProps {
  pieRadius: number;
  /** Width and height of the surface on which the caller has it drawn. */
  size: number;
  /** Thickness of the ring. */
  borderSize: number;
  /** In the order of the slices. */
  colorScale: readonly string[];
  data: readonly PieSlice[];
}

const GAP = (3 * Math.PI) / 180;
/** However many slices there are, most of the ring is left for them. */
const ALL_GAPS = Math.PI / 2;

/** A ring of slices, drawn inside an `Svg`. */
export function PercentagePie({ pieRadius, size, borderSize, colorScale, data }: PercentagePieProps) {
  const slices = data
    .map(({ y }, index) => ({ value: y, color: colorScale[index] }))
    .filter(({ value }) => value > 0);
  const toArcs = pie<(typeof slices)[number]>()
    .value(({ value }) => value)
    .sort(null)
    .padAngle(slices.length > 1 ? Math.min(GAP, ALL_GAPS / slices.length) : 0);
  const toPath = arc<PieArcDatum<(typeof slices)[number]>>()
    .innerRadius(pieRadius - borderSize)
    .outerRadius(pieRadius);
  return (
    <G x={size / 2} y={size / 2}>
      {toArcs(slices).map((slice) => (
        <Path key={slice.index} d={toPath(slice) ?? ''} fill={slice.data.color} />
      ))}
    </G>
  );
}
