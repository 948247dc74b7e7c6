import type { ComponentProps } from 'react';
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';

import { InputField } from './InputField';

type FormFieldProps<Values extends FieldValues> = Pick<
  UseControllerProps<Values>,
  'control' | 'name' | 'rules'
> &
  Omit<ComponentProps<typeof InputField>, 'value' | 'onChangeText' | 'errorMessage' | 'isWrong'> & {
    showsError?: boolean;
    /** Removes blanks: keyboards add them after each suggestion, and the entry would be refused. */
    withoutBlanks?: boolean;
  };

/** A text field of a form. It shows the error that its rules find. */
export function FormField<Values extends FieldValues>({
  control,
  name,
  rules,
  showsError = true,
  withoutBlanks = false,
  ...props
}: FormFieldProps<Values>) {
  const { field, fieldState } = useController({
    name,
    ...(control && { control }),
    ...(rules && { rules }),
  });
  const { ref, value, onBlur, onChange } = field;
  return (
    <InputField
      {...props}
      errorMessage={showsError ? fieldState.error?.message : undefined}
      isWrong={fieldState.invalid}
      onBlur={onBlur}
      onChangeText={(text) => onChange(withoutBlanks ? text.replace(/\s/g, '') : text)}
      ref={ref}
      value={value}
    />
  );
}
