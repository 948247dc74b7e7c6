/**
 * Settles once a press that is under way has reached its button. For what moves the page when a
 * field is left; phones leave a field only after the press.
 */
export const afterPress = (): Promise<void> => Promise.resolve();
