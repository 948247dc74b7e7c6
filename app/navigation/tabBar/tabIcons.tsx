/** The drawings of the tab bar, on one grid of 28 points. */
import type { ReactNode } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { colors } from '@/theme';

/**
 * The caller picks the colour, so one drawing serves for the active and the inactive tab.
 */
interface IconProps {
  color: string;
}

/**
 * The box shows 25 units, from 1.5 to 26.5, on 28 points, so a unit is 1.12 points and the centre
 * lies at (14, 14). A shape must stay within that range to be seen whole.
 */
const Drawing = ({ children }: { children: ReactNode }) => (
  <Svg height={28} viewBox="1.5 1.5 25 25" width={28}>
    {children}
  </Svg>
);

/**
 * The door is a gap in the outline and not a shape on top: the path turns in at x = 17.5 and
 * leaves at 10.5, so the background shows through.
 */
export const HomeIcon = ({ color }: IconProps) => (
  <Drawing>
    <Path
      d="M12.2 4.1a2.9 2.9 0 0 1 3.6 0l7.1 5.7a2.9 2.9 0 0 1 1.1 2.3v9.3a3.1 3.1 0 0 1-3.1 3.1h-3.4v-5.3a3.5 3.5 0 0 0-7 0v5.3H7.1A3.1 3.1 0 0 1 4 21.4v-9.3a2.9 2.9 0 0 1 1.1-2.3z"
      fill={color}
    />
  </Drawing>
);

/**
 * Both paths turn by the same 14 degrees around the centre, so a change of one angle needs the
 * other, or the star sits askew on the ticket. The star stays white whatever the colour.
 */
export const ExperiencesIcon = ({ color }: IconProps) => (
  <Drawing>
    <Path
      d="M5.6 6.5h16.8a2.6 2.6 0 0 1 2.6 2.6v2.1a.8.8 0 0 1-.6.78 2.1 2.1 0 0 0 0 4.04.8.8 0 0 1 .6.78v2.1a2.6 2.6 0 0 1-2.6 2.6H5.6A2.6 2.6 0 0 1 3 18.9v-2.1a.8.8 0 0 1 .6-.78 2.1 2.1 0 0 0 0-4.04.8.8 0 0 1-.6-.78V9.1a2.6 2.6 0 0 1 2.6-2.6z"
      fill={color}
      transform="rotate(-14 14 14)"
    />
    <Path
      d="M14 9.7l1.3 2.75 3 .4-2.2 2.1.55 3L14 16.5l-2.65 1.45.55-3-2.2-2.1 3-.4z"
      fill={colors.white}
      stroke={colors.white}
      strokeLinejoin="round"
      strokeWidth={1}
      transform="rotate(-14 14 14)"
    />
  </Drawing>
);

/**
 * Takes no colour, so it looks the same on every screen. The square's fill finds the gradient by
 * its id, so `create` must be the same in both places.
 */
export const CreateIcon = () => (
  <Drawing>
    <Defs>
      <LinearGradient id="create" x1="0" x2="1" y1="0" y2="1">
        <Stop offset="0" stopColor={colors.red_10} />
        <Stop offset="1" stopColor={colors.red_4} />
      </LinearGradient>
    </Defs>
    <Rect fill="url(#create)" height={24} rx={8} width={24} x={2} y={2} />
    <Path d="M14 9v10M9 14h10" stroke={colors.white} strokeLinecap="round" strokeWidth={2.5} />
  </Drawing>
);

/**
 * The hat ends at y = 18.2 and the band begins at 20.2, which leaves a gap of 2 units. Both span x
 * = 6.8 to 21.2 and have to be widened together.
 */
export const CookIcon = ({ color }: IconProps) => (
  <Drawing>
    <Path
      d="M14 3.5a5.6 5.6 0 0 1 5.1 3.3 5 5 0 0 1 2.1 9.2v2.2H6.8V16a5 5 0 0 1 2.1-9.2A5.6 5.6 0 0 1 14 3.5z"
      fill={color}
    />
    <Rect fill={color} height={4.3} rx={1.6} width={14.4} x={6.8} y={20.2} />
  </Drawing>
);

/**
 * The order matters: the bag covers the ends of the handle, which reach down to y = 10 while the
 * bag starts at 9.5, and the white curve must come last to lie on the bag.
 */
export const ShopIcon = ({ color }: IconProps) => (
  <Drawing>
    <Path
      d="M10 10V8a4 4 0 0 1 8 0v2"
      fill="none"
      stroke={color}
      strokeLinecap="round"
      strokeWidth={2.2}
    />
    <Path
      d="M7.3 9.5h13.4a2 2 0 0 1 2 1.82l.95 10.3A2.7 2.7 0 0 1 20.96 24.5H7.04a2.7 2.7 0 0 1-2.69-2.88l.95-10.3a2 2 0 0 1 2-1.82z"
      fill={color}
    />
    <Path
      d="M10.3 14.2a3.7 3.7 0 0 0 7.4 0"
      fill="none"
      stroke={colors.white}
      strokeLinecap="round"
      strokeWidth={1.9}
    />
  </Drawing>
);

/**
 * The head reaches down to 9.2 + 5.2 = 14.4 and the shoulders start at 16.4, so 2 units keep them
 * apart.
 */
export const ProfileIcon = ({ color }: IconProps) => (
  <Drawing>
    <Circle cx={14} cy={9.2} fill={color} r={5.2} />
    <Path
      d="M14 16.4c5.3 0 9.5 2.7 9.5 6 0 1.3-1 2.1-2.3 2.1H6.8c-1.3 0-2.3-.8-2.3-2.1 0-3.3 4.2-6 9.5-6z"
      fill={color}
    />
  </Drawing>
);
