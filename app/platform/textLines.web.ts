/*
 * Finds the lines of a rendered text by comparing the positions of its letters, after each render
 * and whenever the element changes size.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';

import type { useTextLines as onPhones } from './textLines';

/** A browser doesn't report lines, so this measures where each letter stands. */
export const useTextLines = ((onLines) => {
  const ref = useRef<Text>(null);
  const measure = useEffectEvent(() => {
    const element = ref.current as unknown as HTMLElement | null;
    // A hidden element has no width and its letters have no boxes, so there is nothing to report
    // yet.
    if (element && element.offsetWidth > 0) onLines(linesIn(element));
  });
  useLayoutEffect(() => measure()); // after each render
  useLayoutEffect(() => {
    const observer = new ResizeObserver(() => measure()); // it may have been hidden
    observer.observe(ref.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, []);
  return { ref };
}) as typeof onPhones;

function linesIn(element: HTMLElement) {
  const lines: string[] = [];
  const range = document.createRange();
  const nodes = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let bottom = -Infinity;
  while (nodes.nextNode()) {
    const node = nodes.currentNode as globalThis.Text;
    let start = 0;
    // Goes by code points: an emoji of two units moves `start` by 2 and is never split.
    for (const letter of node.data) {
      range.setStart(node, start);
      range.setEnd(node, (start += letter.length));
      const box = range.getClientRects()[0];
      // A letter at or below the last line's bottom opens a new line, with 1 pixel of tolerance:
      // after a bottom of 20, a top of 19 is enough. The first letter always does, as `bottom`
      // starts at -Infinity.
      if (box && box.top >= bottom - 1) {
        lines.push('');
        bottom = box.bottom;
      }
      lines.push((lines.pop() ?? '') + letter);
    }
  }
  return lines;
}
