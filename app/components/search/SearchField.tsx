/*
 * Turns InputField into a controlled search input: the parent owns the text, and both typing and
 * the clear button report through onChangeText, the latter with an empty string.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

/**
 * Picked from InputField's own props, so these types follow that component when it changes.
 */
interface SearchFieldProps extends Pick<
  ComponentProps<typeof InputField>,
  'autoFocus' | 'containerStyle' | 'ref' | 'testID'
> {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Doubles as the accessible label, which still names the field once typed text has replaced the
   * placeholder.
   */
  placeholder: string;
}

/** The text field of a search. */
export function SearchField({ text, ...props }: SearchFieldProps) {
  const { t } = useTranslation();
  // The spread comes first, so the props written after it win. The clear button depends on the
  // text: 'soto' shows it, while an empty string leaves the right side undefined.
  return (
    <InputField
      {...props}
      aria-label={props.placeholder}
      leftIcon={<Icon color={colors.gray_11} name="search" set="material" style={styles.glass} />}
      returnKeyType="search"
      rightIcon={
        text ? (
          <IconButton
            color={colors.gray_11}
            icon={{ set: 'material', name: 'close' }}
            label={t('search:SEARCH_CLEAR')}
            onPress={() => props.onChangeText('')}
            size={20}
          />
        ) : undefined
      }
      value={text}
    />
  );
}

const styles = StyleSheet.create({ glass: { marginLeft: 12 } });
