// Phones ignore taps during a transition.
export {};
