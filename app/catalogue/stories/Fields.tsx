/*
 * Shows the input field as a form uses it, with icons, with a dial code, as invalid or disabled,
 * with several lines, and finally the bare text input without a frame. Only the first field and
 * the first dial code are tied to state; the others keep what is typed to themselves.
 */
import { useState } from 'react';

import { Icon } from '@/components/controls/Icon';
import { InputField } from '@/components/controls/InputField';
import { TextInput } from '@/components/controls/TextInput';
import { PhoneCodePicker } from '@/components/overlay/PhoneCodePicker';
import { colors } from '@/theme';

import { Example } from '../Example';
import { useSamples } from '../useSamples';

export function Fields() {
  const { title, text } = useSamples();
  // Starts out empty, so the error message is visible from the beginning and goes away with the
  // first character. Only the empty string counts: a single space already clears the error.
  const [value, setValue] = useState('');
  // A country code and not the dial code itself. Choosing a country stores its value here, which
  // the picker then gets back as countryCode; the second picker is fixed to "ID" and disabled.
  const [country, setCountry] = useState('SG');
  return (
    <>
      <Example title="Field of a form; empty it to see its error">
        <InputField
          errorMessage={value === '' ? text : undefined}
          onChangeText={setValue}
          placeholder={title}
          value={value}
        />
      </Example>
      <Example title="With icons">
        <InputField
          leftIcon={
            <Icon
              set="material"
              name="search"
              color={colors.gray_5}
              size={20}
              style={{ marginLeft: 14 }}
            />
          }
          placeholder={title}
        />
      </Example>
      <Example title="Phone number; the dial code can be changed in the first">
        <InputField
          leftIcon={
            <PhoneCodePicker
              countryCode={country}
              onSelect={({ value: code }) => setCountry(code)}
            />
          }
        />
        <InputField editable={false} leftIcon={<PhoneCodePicker countryCode="ID" disabled />} />
      </Example>
      <Example title="Invalid without a message, and disabled">
        <InputField defaultValue={title} isWrong />
        <InputField defaultValue={title} editable={false} />
      </Example>
      <Example title="Several lines">
        <InputField multiline placeholder={text} style={{ minHeight: 96 }} />
      </Example>
      <Example title="Without a frame">
        <TextInput placeholder={title} />
      </Example>
    </>
  );
}
