/** The switches of a story stand in its address, so that a view can be opened again or shown narrow. */
export type StoryRoutes = {
  Stories: undefined;
  Story: { name: string; isLong?: boolean; isMissing?: boolean; isNarrow?: boolean };
  /** A screen to go to, for what depends on focus; it also stands for every screen of the app. */
  Elsewhere: { wanted?: string } | undefined;
};
