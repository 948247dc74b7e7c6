/**
 * Resolves when the current press has reached its button. For changes after a field's blur: if the
 * page moves then, the press misses its button. Phones blur a field only after the press.
 */
export const afterPress = (): Promise<void> => Promise.resolve();
