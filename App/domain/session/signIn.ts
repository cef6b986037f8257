import { startTrace, TraceName } from "@analytics/traces";
import { generateUUID } from "@lib/pure/generateUUID";
import { noop } from "@lib/pure/noop";
import { judge } from "@lib/pure/shapes";
import { inTime } from "@platform/inTime";
import { notifyCrashMonitor } from "@platform/notifyCrashMonitor";
import {
  AsyncStorageKeys,
  getAsyncStorageItem,
  getAsyncStorageItemBoolean,
  getRememberUserCredentials,
  getSecureItem,
  removeAsyncStorageItem,
  SecureStorageKeys,
  setAsyncStorageItem,
} from "@storage";
import { signedInCustomer } from "../clients/asker";
import { loadClient } from "../graphql/laterClient";
import { queryClient } from "../queryClient";
import { mergeBasket } from "./basketMerge";
import { askToUseBiometricsToLogin } from "./biometrics";
import {
  type Credentials,
  forgetCredentials,
  isSameUser,
  keepCredentials,
  lockCredentials,
} from "./rememberedCredentials";
import { startAfresh } from "./startAfresh";
import {
  clearStoredData,
  type SessionCredentials,
  sessionCredentials,
  setAuthCredentials,
} from "./storedSession";
import { invalidateUserRelatedQueries, USER_INFO } from "./userQueries";

const LONGEST_REFRESH_OF_SCREENS = 3000;

export type SignInOptions = {
  /** The guest's basket stays apart. */
  skipMerge?: boolean;
  /** Switches biometric sign-in on without asking whether the user wants it. */
  autoEnableLoginWithBiometrics?: boolean;
  /** Who was signed in when the person asked, if that was earlier. */
  former?: string | null;
};

/** The message of its refusal: the answer came so late that somebody else is signed in by now, and stays so. */
export const SIGNED_IN_MEANWHILE = "Somebody else has signed in meanwhile";

export async function signIn(
  credentials: Credentials,
  {
    skipMerge = false,
    autoEnableLoginWithBiometrics = false,
    former = signedInCustomer(),
  }: SignInOptions = {},
) {
  const trace = startTrace(TraceName.LOGIN).catch(notifyCrashMonitor);
  await queryClient.cancelQueries({ queryKey: USER_INFO });

  const id = getAsyncStorageItem(AsyncStorageKeys.userId) ?? generateUUID();
  const { apolloClient, LoginDocument } = await loadClient();
  const result = await apolloClient.mutate({
    mutation: LoginDocument,
    variables: { input: { ...credentials, id } },
    fetchPolicy: "no-cache",
  });
  const login = result.data?.login && judge(result.data.login, sessionCredentials);
  const bringsBasket = !skipMerge && !former; // only a guest's
  if (login) {
    // Said first: the app may end before the shop has brought the baskets together.
    if (bringsBasket) setAsyncStorageItem(AsyncStorageKeys.dueMerge, login.customerId);
    else removeAsyncStorageItem(AsyncStorageKeys.dueMerge);
    await startSession(login, credentials, former);
  }
  // At once: whoever asks for the basket before it has begun asks for the guest's as the customer.
  if (bringsBasket) mergeBasket();
  if (login) {
    await remember(credentials);
    await offerBiometrics(credentials, autoEnableLoginWithBiometrics);
  }
  // The screens behind are up to date when the sign-in closes, unless a server keeps it waiting.
  await inTime(LONGEST_REFRESH_OF_SCREENS, invalidateUserRelatedQueries).catch(noop);
  await (await trace)?.stop();
  return result;
}

async function startSession(
  login: SessionCredentials,
  { userName }: Credentials,
  former: string | null | undefined,
) {
  const remembered = await getSecureItem(SecureStorageKeys.username);
  const current = signedInCustomer();
  const isOther = !!current && current !== login.customerId;
  if (isOther && current !== former) throw new Error(SIGNED_IN_MEANWHILE);
  // First of all: a greeting must never open another's account, not even if the app ends in a moment.
  if (!isSameUser(userName, remembered)) {
    lockCredentials();
    removeAsyncStorageItem(AsyncStorageKeys.lastUserLoggedInName);
  }
  if (!isOther) return setAuthCredentials(login, false);
  await clearStoredData();
  await startAfresh(() => setAuthCredentials(login, false));
}

async function remember(credentials: Credentials) {
  // Also for biometric sign-in: if the password has changed, the old one would be refused for ever.
  const isWanted = getRememberUserCredentials() || getAsyncStorageItemBoolean(AsyncStorageKeys.useBiometrics);
  await (isWanted ? keepCredentials(credentials) : forgetCredentials());
}

async function offerBiometrics(credentials: Credentials, isWanted: boolean) {
  if (getAsyncStorageItemBoolean(AsyncStorageKeys.loggedWithBiometrics) && !isWanted) return;
  await askToUseBiometricsToLogin({
    showAlert: !isWanted,
    onSuccess: () => keepCredentials(credentials),
  }).catch(notifyCrashMonitor); // the sign-in itself has worked
}
