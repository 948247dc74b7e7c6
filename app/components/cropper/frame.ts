/** From where to where the frame reaches, as shares of the photo's width or height. */
interface Span {
  from: number;
  to: number;
}
export interface Frame {
  x: Span;
  y: Span;
}

/** What a finger holds of a span: an end, both, or nothing. */
type Grip = 'from' | 'to' | 'both' | 'none';
export interface Grips {
  x: Grip;
  y: Grip;
}

/** Width and height, as shares of the photo's. */
interface Share {
  x: number;
  y: number;
}

export const wholePhoto: Frame = { x: { from: 0, to: 1 }, y: { from: 0, to: 1 } };

function endAt({ from, to }: Span, point: number, reach: number): Grip {
  'worklet';
  const toFrom = Math.abs(point - from);
  const toTo = Math.abs(point - to);
  if (Math.min(toFrom, toTo) > reach) return 'none';
  return toFrom < toTo ? 'from' : 'to';
}

/** A finger on an edge or a corner holds it; anywhere else it holds the whole frame. */
export function gripsAt(frame: Frame, point: Share, reach: Share): Grips {
  'worklet';
  const x = endAt(frame.x, point.x, reach.x);
  const y = endAt(frame.y, point.y, reach.y);
  return x === 'none' && y === 'none' ? { x: 'both', y: 'both' } : { x, y };
}

/** Moves what is held, never out of the photo and never closer together than `least`. */
export function dragSpan({ from, to }: Span, grip: Grip, by: number, least: number): Span {
  'worklet';
  switch (grip) {
    case 'from':
      return { from: Math.max(0, Math.min(from + by, to - least)), to };
    case 'to':
      return { from, to: Math.min(1, Math.max(to + by, from + least)) };
    case 'both': {
      const way = Math.max(-from, Math.min(by, 1 - to));
      return { from: from + way, to: to + way };
    }
    case 'none':
      return { from, to };
  }
}
