/*
 * Draws one reaction as a round badge: a disc in the kind's colour with a white figure on it. The
 * figures sit in a table of small functions keyed by drawing name, and the component calls the one
 * it needs with the disc's colour. All coordinates belong to a box of 24 by 24, so the requested
 * size merely scales the result.
 */
import type { ReactElement } from 'react';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { colors } from '@/theme';

import type { ReactionKind } from './reactionKinds';

/** White on the reaction's own colour, on a grid of 24 points. */
const drawings: Record<ReactionKind['drawing'], (color: string) => ReactElement> = {
  bulb: () => (
    <>
      <Path d="M12 4.8a4.9 4.9 0 0 0-2.7 9v1.5h5.4v-1.5a4.9 4.9 0 0 0-2.7-9z" />
      <Path d="M9.6 16.4h4.8a.4.4 0 0 1 0 .9H14a2 2 0 0 1-4 0h-.4a.4.4 0 0 1 0-.9z" />
    </>
  ),
  heart: () => (
    <Path d="M12 18.2l-5.2-5.1a3.5 3.5 0 0 1 4.95-4.95l.25.25.25-.25a3.5 3.5 0 0 1 4.95 4.95z" />
  ),
  // One circle turned about the centre (12, 12) in steps of 72 degrees, 360 / 5, gives five
  // petals. The middle takes the disc's own colour and so looks like a hole, which is why this
  // drawing needs the argument.
  flower: (color) => (
    <>
      {[0, 72, 144, 216, 288].map((angle) => (
        <Circle cx={12} cy={8.1} key={angle} r={2.75} transform={`rotate(${angle} 12 12)`} />
      ))}
      <Circle cx={12} cy={12} fill={color} r={1.9} />
    </>
  ),
  star: () => (
    <Path
      d="M12 5.9l1.9 3.85 4.25.62-3.07 3 .72 4.23L12 15.6l-3.8 2 .72-4.23-3.07-3 4.25-.62z"
      stroke={colors.white}
      strokeLinejoin="round"
      strokeWidth={1}
    />
  ),
  pot: () => (
    <>
      <Path d="M7 11.3h10v3.9a2.6 2.6 0 0 1-2.6 2.6H9.6A2.6 2.6 0 0 1 7 15.2z" />
      <Path d="M4.9 12.1h1.4v1.7H4.9zM17.7 12.1h1.4v1.7h-1.4zM6.6 10.3a5.4 3.4 0 0 1 10.8 0z" />
      <Circle cx={12} cy={6.3} r={1.1} />
    </>
  ),
  laugh: () => (
    <>
      <Path d="M6.4 12.6h11.2a5.6 5.6 0 0 1-11.2 0z" />
      <Path d="M6.6 10.2l2-2.2 2 2.2M13.4 10.2l2-2.2 2 2.2" {...stroke} />
    </>
  ),
};

/**
 * For open lines: without the fill of 'none' they would inherit the white fill of the group around
 * them. It may stand below the table because the drawing functions read it only when they are
 * called, after the module has loaded.
 */
const stroke = {
  fill: 'none',
  stroke: colors.white,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  strokeWidth: 1.4,
} as const;

interface ReactionIconProps {
  kind: ReactionKind;
  size?: number;
}

export function ReactionIcon({ kind: { color, drawing }, size = 20 }: ReactionIconProps) {
  return (
    <Svg height={size} viewBox="0 0 24 24" width={size}>
      <Circle cx={12} cy={12} fill={color} r={12} />
      <G fill={colors.white}>{drawings[drawing](color)}</G>
    </Svg>
  );
}
