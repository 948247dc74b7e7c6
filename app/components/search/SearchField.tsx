import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/controls/Icon';
import { IconButton } from '@/components/controls/IconButton';
import { InputField } from '@/components/controls/InputField';
import { Text } from '@/components/controls/Text';
import { useTranslation } from '@/i18n';
import { colors } from '@/theme';
import { uiTheme } from '@/theme/uiTheme';

interface SearchFieldProps extends Pick<
  ComponentProps<typeof InputField>,
  'autoFocus' | 'containerStyle' | 'ref' | 'testID'
> {
  text: string;
  onChangeText: (text: string) => void;
  placeholder: string;
}

/** The text field of a search. */
export function SearchField({ text, placeholder, ...props }: SearchFieldProps) {
  const { t } = useTranslation();
  return (
    <InputField
      {...props}
      aria-label={placeholder}
      leftIcon={
        <>
          <Icon color={colors.gray_11} name="search" set="material" style={styles.glass} />
          {text === '' && (
            // The field's own would be cut through a letter.
            <Text aria-hidden numberOfLines={1} style={styles.hint}>
              {placeholder}
            </Text>
          )}
        </>
      }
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

const LEFT = 12;

const styles = StyleSheet.create({
  glass: { marginLeft: LEFT },
  hint: {
    position: 'absolute',
    left: LEFT + 24 + uiTheme.input.text.paddingHorizontal,
    right: uiTheme.input.text.paddingHorizontal,
    color: colors.gray_2,
    fontSize: uiTheme.input.text.fontSize,
  },
});
