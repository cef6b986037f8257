import type { Reducer } from "redux";

type Change<State, Payload> = Partial<State> | ((payload: Payload, state: State) => Partial<State>);

type Step<State, Args extends unknown[], Payload extends object> = {
  payload: (...args: Args) => Payload;
  change: Change<State, Payload>;
};

// biome-ignore lint/suspicious/noExplicitAny: steps of all payloads stand in one table
type Steps<State> = { [name: string]: Step<State, any[], any> };

/** `getBagSuccess` becomes `GET_BAG_SUCCESS`. */
type TypeOf<Name> = Name extends `${infer Letter}${infer Rest}`
  ? `${Letter extends Lowercase<Letter> ? "" : "_"}${Uppercase<Letter>}${TypeOf<Rest>}`
  : "";

type Types<Table> = { [Name in keyof Table as TypeOf<Name>]: string };

type Creators<State, Table extends Steps<State>> = {
  [Name in keyof Table]: (
    ...args: Parameters<Table[Name]["payload"]>
  ) => { type: string } & ReturnType<Table[Name]["payload"]>;
};

const typeOf = (name: string) => name.replace(/[A-Z]/g, "_$&").toUpperCase();

/** For actions that carry nothing. */
export const nothing = () => ({});

/**
 * Action types, creators and reducer from one table: for each action what it carries and what it changes.
 * Fields that a change doesn't name keep their values. The types of a slice with a `prefix` are "prefix/action".
 */
export function createSlice<State extends object, Table extends Steps<State>>(
  initialState: State,
  describe: (
    on: <Args extends unknown[], Payload extends object>(
      payload: (...args: Args) => Payload,
      change: Change<State, Payload>,
    ) => Step<State, Args, Payload>,
  ) => Table,
  prefix?: string,
) {
  const steps = Object.entries(describe((payload, change) => ({ payload, change }))).map(([name, step]) => ({
    ...step,
    name,
    type: prefix ? `${prefix}/${name}` : typeOf(name),
  }));
  const changes = new Map(steps.map(({ type, change }) => [type, change]));

  const types = Object.fromEntries(steps.map(({ name, type }) => [typeOf(name), type])) as Types<Table>;
  const creators = Object.fromEntries(
    steps.map(({ name, type, payload }) => [name, (...args: unknown[]) => ({ type, ...payload(...args) })]),
  ) as unknown as Creators<State, Table>;

  const reducer: Reducer<State> = (state = initialState, action) => {
    const change = changes.get(action.type);
    if (!change) return state;
    return { ...state, ...(typeof change === "function" ? change(action, state) : change) };
  };
  return { types, creators, reducer };
}
