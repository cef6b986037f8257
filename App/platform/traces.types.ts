/** Measures one piece of work. What is never stopped is never reported. */
export type Trace = {
  start(): Promise<void>;
  stop(): Promise<void>;
  putAttribute(name: string, value: string): void;
};

export type Traces = {
  /** A trace that isn't started yet. */
  create(name: string): Trace;
  /** Measures how smoothly a screen is drawn. */
  createForScreen(name: string): Omit<Trace, "putAttribute">;
};
