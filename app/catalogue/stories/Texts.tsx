/*
 * Prints the sample title in the font faces of the theme, grouped by family, then shows nested and
 * collapsible text. The groups come from two nested walks over `fonts`, so a face added to the
 * theme appears here without a change.
 */
import { CollapsibleText } from '@/components/text/CollapsibleText';
import { Text } from '@/components/controls/Text';
import { fonts } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Texts() {
  // The title is used for the font rows, the longer-running text for the collapsible one, where a
  // line break is put before and after it.
  const { title, text } = useSamples();
  return (
    <>
      {Object.entries(fonts).map(([family, faces]) => (
        <Example key={family} title={family}>
          {Object.entries(faces).map(([face, fontFamily]) => (
            <Text key={face} style={{ fontFamily, fontSize: 16 }}>
              {face}: {title}
            </Text>
          ))}
        </Example>
      ))}
      <Example title="One text inside another keeps the outer size and colour">
        <Text style={{ fontSize: 18, color: '#477CD7' }}>
          Ana <Text style={{ fontFamily: fonts.lato.bold }}>cooked</Text> this.
        </Text>
      </Example>
      <Example title="Collapsible (see “Long texts”)">
        <CollapsibleText message={`\n${text}\n`} />
      </Example>
    </>
  );
}
