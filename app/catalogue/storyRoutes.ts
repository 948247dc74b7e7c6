/** The switches of a story are parameters, so that its address opens it in the same state. */
export type StoryRoutes = {
  Stories: undefined;
  Story: { name: string; isLong?: boolean; isMissing?: boolean; isNarrow?: boolean };
  /**
   * Another screen, for widgets that react to losing the focus. It also replaces all screens of the
   * app.
   */
  Elsewhere: { wanted?: string } | undefined;
};
