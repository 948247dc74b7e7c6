import type { ViewProps } from 'react-native';

/**
 * For buttons beside a text field: pressing them doesn't blur it. Phones behave like that anyway.
 */
export const keepFocus: ViewProps = {};
