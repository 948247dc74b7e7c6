/*
 * Draws a full circle as the track and over it a dash whose length follows the percentage.
 */
import Svg, { Circle } from 'react-native-svg';

import { colors } from '@/theme';

const SIZE = 30;
const LINE = 5;
/**
 * The line straddles the radius: 12.5 plus half of 5 is 15, so it just touches the edge.
 */
const RADIUS = (SIZE - LINE) / 2;
/**
 * About 78.5; at 33 percent the dash is 25.9 long.
 */
const LENGTH = 2 * Math.PI * RADIUS;

/** A ring that shows progress. */
export function ProgressRing({ percent }: { percent: number }) {
  const circle = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none', strokeWidth: LINE };
  return (
    <Svg height={SIZE} width={SIZE}>
      <Circle {...circle} stroke={colors.white_2} />
      <Circle
        {...circle}
        stroke={colors.red_1}
        strokeDasharray={[(LENGTH * percent) / 100, LENGTH]}
        transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`} // from the top
      />
    </Svg>
  );
}
