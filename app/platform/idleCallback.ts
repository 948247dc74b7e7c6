// Phones draw the next rows of a list in time by themselves.
export {};
