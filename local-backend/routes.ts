/** Finds the call for a method and path among tables such as `{ 'GET recipe/{id}': … }`. */
import type { Call, Calls } from './call';

interface Route {
  call: Call;
  ids: string[];
}

/**
 * `{id}` stands for digits only, so that a fixed word can never be taken for an id; `*` stands for
 * any one segment.
 */
export function routes(calls: Calls): (method: string, path: string) => Route | null {
  const known = Object.entries(calls).map(([title, call]) => {
    const [method, path = ''] = title.split(' ');
    return { method, segments: path.split('/'), call };
  });
  return (method, path) => {
    const asked = path.split('/').map(decode);
    for (const { segments, call, ...route } of known) {
      if (route.method !== method || segments.length !== asked.length) continue;
      const ids: string[] = [];
      const fits = segments.every((segment, i) => {
        const word = asked[i] ?? '';
        if (segment !== '*' && !segment.startsWith('{')) return segment === word;
        ids.push(word);
        return segment === '*' || /^\d+$/.test(word);
      });
      if (fits) return { call, ids };
    }
    return null;
  };
}

export function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
