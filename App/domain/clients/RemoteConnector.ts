import { queryOf } from "@lib/pure/links/queryOf";
import { takingTurns } from "@lib/pure/promises";
import {
  anything,
  flag,
  judge,
  number,
  record,
  type Shape,
  type Shaped,
  tableOf,
  text,
  textOrNone,
} from "@lib/pure/shapes";
import { fetchWithTimeout } from "@platform/fetchWithTimeout";
import { AxiosError, AxiosHeaders } from "axios";

type Answer = { data: unknown };

export type RemoteConnectorOptions = {
  baseURL: string;
  key: string;
  timeout?: number;
  appCheckToken?: string;
  /** How many requests travel at a time; the others wait for their turn. Without it, all do. */
  places?: number;
  onResponseFulfilled?: (answer: Answer) => Answer | Promise<Answer>;
  onResponseRejected?: (failure: unknown) => Answer | Promise<Answer>;
};

type Versioned = { apiVersion?: string };

type BannersRequest = Versioned & {
  mode: string;
  device: string;
  published?: boolean;
  archived?: boolean;
  appId?: string;
  date?: number;
};

type StartupRequest = {
  platform: string;
  banners: BannersRequest;
  config?: Versioned;
  contents?: Versioned & { data: string[] };
  /** Versions by screen name. */
  screens?: Versioned & { data: Record<string, string> };
  /** Versions by component path. */
  components?: Versioned & { data: Record<string, string> };
};

/** The values are JSON documents. */
export const remoteScreen = record({}, { config: tableOf(record({}, { value: text })) });
export type RemoteScreen = Shaped<typeof remoteScreen>;

/** A page; without an id nobody wrote it. */
const content = record({}, { id: text, name: text, code: text, external: flag, url: text });
export type RemoteContent = Shaped<typeof content>;

export const remoteComponent = record({ code: textOrNone }, { revision: number, signature: text });

/** The content server: settings, screens, delivered components, banners and pages. */
export class RemoteConnector {
  private ask: ReturnType<typeof createClient>;

  constructor(options: RemoteConnectorOptions) {
    this.ask = createClient(options);
  }

  /** Requests under way finish on the former client. */
  reconfigureClient(options: RemoteConnectorOptions) {
    this.ask = createClient(options);
  }

  getConfig({ apiVersion }: Versioned = {}) {
    return this.get(anything, "/remote-config", apiVersion);
  }

  getComponent({ apiVersion, ...params }: Versioned & { path: string; version?: string; platform: string }) {
    return this.get(remoteComponent, "/remote-component", apiVersion, params);
  }

  getScreen({ apiVersion, ...params }: Versioned & { name: string; version?: string; platform: string }) {
    return this.get(remoteScreen, "/remote-screen", apiVersion, params);
  }

  getCategories({ apiVersion }: Versioned = {}) {
    return this.get(anything, "/remote-categories", apiVersion);
  }

  getBanners({ mode, apiVersion, ...params }: BannersRequest) {
    return this.get(anything, `/${mode}-banners`, apiVersion, params);
  }

  getContent({ apiVersion, slug }: Versioned & { slug: string }) {
    return this.get(content, "/remote-content", apiVersion, { slug });
  }

  /** All that the app shows from here, in waves: the first screen's own requests must get through. */
  async getStartupData({ platform, banners, config, contents, screens, components }: StartupRequest) {
    const aside = Promise.all([this.getBanners(banners), this.getConfig(config)]);
    aside.catch(() => {}); // it may fail before anybody waits for it

    const loadedContents = await Promise.all(
      (contents?.data ?? []).map((slug) => this.getContent({ apiVersion: contents?.apiVersion, slug })),
    );
    const loadedScreens = await Promise.all(
      Object.entries(screens?.data ?? {}).map(([name, version]) =>
        this.getScreen({ apiVersion: screens?.apiVersion, name, version, platform }),
      ),
    );
    const loadedComponents = await Promise.all(
      Object.entries(components?.data ?? {}).map(([path, version]) =>
        this.getComponent({ apiVersion: components?.apiVersion, path, version, platform }),
      ),
    );
    const [loadedBanners, loadedConfig] = await aside;
    return {
      banners: loadedBanners,
      config: loadedConfig,
      contents: loadedContents,
      screens: loadedScreens,
      components: loadedComponents,
    };
  }

  private async get<Answer>(shape: Shape<Answer>, path: string, apiVersion?: string, params?: object) {
    const { data } = await this.ask(apiVersion ? `/${apiVersion}${path}` : path, params);
    return judge(data || {}, shape); // an empty body tells of nothing
  }
}

/** A client of its own: half of the start's requests come here, and phones feel what a larger one does for each. */
function createClient({
  baseURL,
  key,
  timeout = 30_000,
  appCheckToken,
  places = Number.POSITIVE_INFINITY,
  onResponseFulfilled,
  onResponseRejected,
}: RemoteConnectorOptions) {
  const headers = {
    "content-type": "application/json",
    ...(appCheckToken && { "X-Firebase-AppCheck": appCheckToken }),
  };
  const inTurn = takingTurns(places);

  async function load(url: string): Promise<Answer> {
    const response = await inTurn(() => fetchWithTimeout(url, { headers }, timeout));
    const body = await response.text();
    if (response.ok) return { data: body && JSON.parse(body) };

    // As the other clients fail: the answer steps are the same for all.
    const config = { url, timeout, headers: new AxiosHeaders(headers) };
    const { status, statusText } = response;
    const refusal = { data: body, status, statusText, headers: {}, config };
    throw new AxiosError(`The content server answered ${status}`, undefined, config, undefined, refusal);
  }

  return (path: string, params?: object) => {
    const url = `${baseURL.replace(/\/$/, "")}${path}?${queryOf(Object.entries({ key, ...params }))}`;
    return load(url).then(onResponseFulfilled, onResponseRejected);
  };
}
