import { useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/controls/Text';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';

import { Example } from './Example';
import type { Input } from './inputs';

interface Widget<Values> {
  values: Values;
  /** Makes a callback for the widget, whose calls are listed under this name. */
  log: (name: string) => (...sent: unknown[]) => void;
}

const SHOWN = 8;

/** A story of one widget whose inputs can be changed, with a list of the calls that it makes. */
export function withInputs<Values extends object>(
  inputs: { [Name in keyof Values]: Input<Values[Name]> },
  Story: ComponentType<Widget<Values>>
) {
  const names = Object.keys(inputs) as (keyof Values)[];
  const initial = Object.fromEntries(names.map((name) => [name, inputs[name].initial])) as Values;

  return function WithInputs() {
    const [values, setValues] = useState(initial);
    const [calls, setCalls] = useState<string[]>([]);
    const log: Widget<Values>['log'] =
      (name) =>
      (...sent) =>
        setCalls((earlier) => [`${name}(${sent.map(describe).join(', ')})`, ...earlier]);
    return (
      <>
        <View>
          <ErrorBoundary record={values}>
            <Story log={log} values={values} />
          </ErrorBoundary>
        </View>
        <Example title={`Calls (${calls.length})`}>
          {calls.slice(0, SHOWN).map((call, index) => (
            <Text key={calls.length - index}>{call}</Text>
          ))}
        </Example>
        <Example title="Inputs">
          {names.map((name) => {
            const { label, Field } = inputs[name];
            return (
              <Field
                key={String(name)}
                label={label}
                onChange={(value) => setValues((others) => ({ ...others, [name]: value }))}
                value={values[name]}
              />
            );
          })}
        </Example>
      </>
    );
  };
}

function describe(sent: unknown) {
  try {
    return JSON.stringify(sent);
  } catch {
    return '…'; // a press event can't be written as JSON
  }
}
