import { getToken } from "@storage";
import { CanceledError, type InternalAxiosRequestConfig } from "axios";

export async function storedBearer() {
  const token = await getToken();
  return token && `Bearer ${token}`;
}

/** Request step: without a token there is nothing to ask the server for. */
export async function withBearer(config: InternalAxiosRequestConfig) {
  const bearer = await storedBearer();
  if (!bearer) throw new CanceledError("Cancel repeated request", config);
  config.headers.set("Authorization", bearer);
  return config;
}
