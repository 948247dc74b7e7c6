import { numberingPrefixPattern } from '@/config/constants';
import type { Recipe } from '@/models/records';

import { parseTexts } from './parseTexts';

/** An entry of a recipe's steps: the text of a step, or the title of the section that begins here. */
export type InstructionRow = string | { section: string };

/** The stored steps; `headers` tells which of them are titles, by their positions: "0,4". */
export function configureRecipeInstructions(
  instructions: Recipe['instructions'] | null | undefined,
  headers: Recipe['instructions_headers'] | null | undefined
): InstructionRow[] {
  const titles = new Set(headers?.split(',').map((position) => parseInt(position, 10)));
  return (parseTexts(instructions) ?? []).flatMap((text, index): InstructionRow[] => {
    if (!text.trim()) return []; // only now, because titles are identified by their positions
    return titles.has(index) ? [{ section: text }] : [text];
  });
}

/** Reads a pasted text, one step a line. The numbers in front of the steps go, those of the recipe stay. */
export function parseRawInstructions(text: string): string[] {
  const lines = text.split('\n').flatMap((line) => line.trim() || []);
  // "1 Boil", "2 Stir": without a dot it is a number of the list only if every line has its own, and
  // begins a sentence after it: "1 cup of rice" is an amount.
  const isCounted =
    lines.length > 1 &&
    lines.every(
      (line, index) =>
        /^\d+(?=\s+[^\sa-z])/.exec(line)?.[0] === String(index + 1) &&
        !numberingPrefixPattern.test(line)
    );
  const numbering = isCounted ? /^\d+\s+/ : numberingPrefixPattern;
  return lines.flatMap((line) => line.replace(numbering, '') || []);
}
