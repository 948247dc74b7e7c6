import { ScrollView } from 'react-native';

import type * as onPhones from './FormPage';

/** A browser scrolls to the field in use by itself, except when the space for it gets smaller. */
export const FormPage: typeof onPhones.FormPage = ({ bottomOffset, ...props }) => (
  <ScrollView {...props} keyboardShouldPersistTaps="handled" onLayout={showFieldInUse} />
);

const showFieldInUse = () =>
  document.activeElement?.closest('input, textarea')?.scrollIntoView({ block: 'nearest' });
