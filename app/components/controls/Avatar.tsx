/*
 * Draws a circle by giving Picture a square with a corner radius of half its side: 20 for the
 * default size of 40.
 */
import { Picture } from './Picture';

interface AvatarProps {
  source: string | null | undefined;
  size?: number;
  label?: string;
  testID?: string;
}

/** A person's round picture. */
export function Avatar({ size = 40, ...props }: AvatarProps) {
  return (
    <Picture
      {...props}
      fades={false}
      placeholder={{ set: 'material', name: 'person' }}
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
}
