// A phone has a clock of its own.
export {};
