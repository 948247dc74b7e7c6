/*
 * Shows a search input that holds no text of its own: typing and the clear button both report
 * through `onChange`, and the caller passes the result back as `value`.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';

interface SearchFieldProps {
  value: string;
  /**
   * Called with an empty string by the clear button, which is there while `value` is not empty.
   */
  onChange: (text: string) => void;
  /**
   * Also read out as the label of the field, since no visible label names it.
   */
  placeholder: string;
  autoFocus?: boolean;
}

export function SearchField({ value, onChange, placeholder, autoFocus }: SearchFieldProps) {
  const { t } = useTranslation();
  return (
    <InputField
      aria-label={placeholder}
      autoCorrect={false}
      autoFocus={autoFocus}
      leftIcon={<Icon set="material" name="search" color={colors.gray_11} style={styles.glass} />}
      onChangeText={onChange}
      placeholder={placeholder}
      returnKeyType="search"
      rightIcon={
        value !== '' && (
          <IconButton
            color={colors.gray_11}
            icon={{ set: 'material', name: 'cancel' }}
            label={t('general:GENERAL_CLEAR')}
            onPress={() => onChange('')}
            size={20}
          />
        )
      }
      value={value}
    />
  );
}

const styles = StyleSheet.create({ glass: { marginLeft: 12 } });
