/*
 * Makes the inputs with which a story's properties are edited: each exported function pairs a
 * label and a starting value with a component that can edit a value of that type. The fields are
 * handed the current value and report changes through onChange, so whoever renders them must keep
 * the value, beginning with initial. Text and colours are passed back into their box on each
 * render, while numbers and objects only supply its first content, because the typed text may
 * differ from the value it stands for.
 */
import { useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from '@/components/controls/Chip';
import { InputField } from '@/components/controls/InputField';
import { Switch } from '@/components/controls/Switch';
import { Text } from '@/components/controls/Text';
import { radii } from '@/theme';

/** A property of a widget that can be changed in its story. */
export interface Input<T> {
  label: string;
  initial: T;
  /**
   * A component and not an element, so that value and onChange can be supplied wherever it is
   * rendered.
   */
  Field: ComponentType<FieldProps<T>>;
}

interface FieldProps<T> {
  label: string;
  value: T;
  onChange: (value: T) => void;
}

export const text = (label: string, initial: string): Input<string> => ({
  label,
  initial,
  Field: TextField,
});

export const number = (label: string, initial: number): Input<number> => ({
  label,
  initial,
  Field: NumberField,
});

export const boolean = (label: string, initial: boolean): Input<boolean> => ({
  label,
  initial,
  Field: BooleanField,
});

export const color = (label: string, initial: string): Input<string> => ({
  label,
  initial,
  Field: ColorField,
});

/** Written as JSON. */
export const object = <T extends object>(label: string, initial: T): Input<T> => ({
  label,
  initial,
  Field: ObjectField<T>,
});

/** One of these values, each under its own label. */
export const select = <T,>(
  label: string,
  options: Record<string, T>,
  initial: NoInfer<T>
): Input<T> => ({
  label,
  initial,
  // Each call of select makes a new component type, so an input should be created once, outside
  // rendering; otherwise React would mount the field again each time. Chips compare with ===, so
  // an object is shown as selected only if it is the very one listed in options, not an equal
  // copy.
  Field: ({ value, onChange, ...props }) => (
    <Labelled {...props}>
      <View role="tablist" style={styles.options}>
        {Object.entries(options).map(([name, option]) => (
          <Chip
            isSelected={option === value}
            key={name}
            label={name}
            onPress={() => onChange(option)}
          />
        ))}
      </View>
    </Labelled>
  ),
});

function TextField({ label, value, onChange }: FieldProps<string>) {
  return (
    <Labelled label={label}>
      <InputField aria-label={label} onChangeText={onChange} value={value} />
    </Labelled>
  );
}

/**
 * Reports a number at each keystroke: "1.5" gives 1.5, while an empty box or "abc" gives 0, since
 * NaN falls back to 0 as well.
 */
function NumberField({ label, value, onChange }: FieldProps<number>) {
  return (
    <Labelled label={label}>
      <InputField
        aria-label={label}
        defaultValue={String(value)} // `value` would turn "1." into "1"
        inputMode="decimal"
        onChangeText={(typed) => onChange(Number(typed) || 0)}
      />
    </Labelled>
  );
}

function BooleanField({ label, value, onChange }: FieldProps<boolean>) {
  return (
    <View style={styles.line}>
      <Text>{label}</Text>
      <Switch isOn={value} label={label} onPress={onChange} />
    </View>
  );
}

function ColorField({ label, value, onChange }: FieldProps<string>) {
  return (
    <Labelled label={label}>
      <InputField
        aria-label={label}
        leftIcon={<View style={[styles.swatch, { backgroundColor: value }]} />}
        onChangeText={onChange}
        value={value}
      />
    </Labelled>
  );
}

/**
 * The box grows with the top-level keys: an object with two plain properties takes four lines when
 * indented and gets six.
 */
function ObjectField<T extends object>({ label, value, onChange }: FieldProps<T>) {
  const [isWrong, setWrong] = useState(false);
  const read = (typed: string) => {
    try {
      // JSON.parse throws before onChange is called, so half-typed text only marks the box as
      // wrong and the last readable value stays in force.
      onChange(JSON.parse(typed));
      setWrong(false);
    } catch {
      setWrong(true);
    }
  };
  return (
    <Labelled label={label}>
      <InputField
        aria-label={label}
        defaultValue={JSON.stringify(value, null, 2)}
        isWrong={isWrong}
        multiline
        numberOfLines={Object.keys(value).length + 4}
        onChangeText={read}
      />
    </Labelled>
  );
}

function Labelled({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.field}>
      <Text>{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  swatch: { width: 24, height: 24, marginLeft: 12, borderRadius: radii.round },
});
