import { type AxiosResponse, isAxiosError } from "axios";

export type Answer<Data = unknown> = {
  /** The server accepted the request. */
  ok: boolean;
  /** Its JSON, also that of a refusal; absent when no answer came. */
  data?: Data;
  headers: Record<string, unknown>;
};

/** Turns every end of a request into a record: the caller needs no `catch`. */
export async function answerOf<Data = unknown>(request: Promise<AxiosResponse>): Promise<Answer<Data>> {
  try {
    const { data, headers } = await request;
    return { ok: true, data, headers };
  } catch (error) {
    const refusal = isAxiosError(error) ? error.response : undefined;
    return { ok: false, data: refusal?.data, headers: refusal?.headers ?? {} };
  }
}
