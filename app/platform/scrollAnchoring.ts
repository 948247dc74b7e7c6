// Phones do this for lists with `maintainVisibleContentPosition`.
export {};
