import { ScrollView } from 'react-native';

import type * as onPhones from './FormPage';

/** A browser scrolls to the field in use by itself. */
export const FormPage: typeof onPhones.FormPage = ({ bottomOffset, ...props }) => (
  <ScrollView {...props} keyboardShouldPersistTaps="handled" />
);
