// A phone's window has the phone's width.
export {};
