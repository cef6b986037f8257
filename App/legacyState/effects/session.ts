/*
 * Opens a session with the shop and puts the session, mapped from both body and headers of the
 * answer, into the state. The caller supplies the client, of which just `postSession` is needed.
 */
import type { Answer } from "@domain/clients/answer";
import { call, put } from "redux-saga/effects";
import { mapSessionResponse } from "../answers/mapSessionResponse";
import type { ShopClient } from "../clients/ShopRestApi";
import SessionCreators from "../session";
import { commerceToken } from "./shop";

export function* postSessionRequest(
  client: Pick<ShopClient, "postSession">,
  { params }: ReturnType<typeof SessionCreators.postSessionRequest>,
) {
  const token: string | undefined = yield call(commerceToken);
  // Without a stored token the request still goes out, with `token` undefined.
  const { ok, data, headers }: Answer = yield call(client.postSession, { ...params, token });
  yield put(
    ok
      ? SessionCreators.postSessionSuccess(mapSessionResponse(data, headers))
      : SessionCreators.postSessionFailure({ error: "ERROR" }),
  );
}
