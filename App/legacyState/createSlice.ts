import type { Reducer } from "redux";

// biome-ignore lint/suspicious/noExplicitAny: changes of all payloads stand in one table
type Changes<State> = { [action: string]: (payload: any) => Partial<State> };

type Creator<Change extends (payload: never) => object> = {
  (...payload: Parameters<Change>): { type: string; payload: Parameters<Change>[0] };
  type: string;
};

/** A slice from what each of its actions changes. Its action types are "slice/action". */
export function createSlice<State extends object, Table extends Changes<State>>(
  name: string,
  initialState: State,
  changes: Table,
) {
  const typed = Object.entries(changes).map(([action, change]) => ({
    action,
    type: `${name}/${action}`,
    change,
  }));
  const byType = new Map(typed.map(({ type, change }) => [type, change]));

  const actions = Object.fromEntries(
    typed.map(({ action, type }) => [
      action,
      Object.assign((payload: unknown) => ({ type, payload }), { type }),
    ]),
  ) as unknown as { [Name in keyof Table]: Creator<Table[Name]> };

  const reducer: Reducer<State, { type: string; payload?: unknown }> = (
    state = initialState,
    { type, payload },
  ) => {
    const change = byType.get(type);
    return change ? { ...state, ...change(payload) } : state;
  };
  return { name, actions, reducer };
}
