import { takingTurns } from "@lib/promises";
import axios, { type AxiosError, type AxiosInstance, type AxiosResponse } from "axios";

export type RemoteConnectorOptions = {
  baseURL: string;
  key: string;
  timeout?: number;
  appCheckToken?: string;
  /** How many requests travel at a time; the others wait for their turn. Without it, all do. */
  places?: number;
  onResponseFulfilled?: (response: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>;
  onResponseRejected?: (failure: AxiosError) => unknown;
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
export type RemoteScreen = { config?: Record<string, { value?: string } | undefined> };

export type RemoteContent = {
  /** Absent when nobody wrote the page. */
  id?: string;
  name?: string;
  code?: string;
  external?: boolean;
  url?: string;
};

export type RemoteComponentCode = { code: string; revision: number; signature: string };

/** The content server: settings, screens, delivered components, banners and pages. */
export class RemoteConnector {
  private client: AxiosInstance;

  constructor(options: RemoteConnectorOptions) {
    this.client = createClient(options);
  }

  /** Requests under way finish on the former client. */
  reconfigureClient(options: RemoteConnectorOptions) {
    this.client = createClient(options);
  }

  getConfig({ apiVersion }: Versioned = {}) {
    return this.get("/remote-config", apiVersion);
  }

  getComponent({ apiVersion, ...params }: Versioned & { path: string; version?: string; platform: string }) {
    return this.get<RemoteComponentCode>("/remote-component", apiVersion, params);
  }

  getScreen({ apiVersion, ...params }: Versioned & { name: string; version?: string; platform: string }) {
    return this.get<RemoteScreen>("/remote-screen", apiVersion, params);
  }

  getCategories({ apiVersion }: Versioned = {}) {
    return this.get("/remote-categories", apiVersion);
  }

  getBanners({ mode, apiVersion, ...params }: BannersRequest) {
    return this.get(`/${mode}-banners`, apiVersion, params);
  }

  getContent({ apiVersion, slug }: Versioned & { slug: string }) {
    return this.get<RemoteContent>("/remote-content", apiVersion, { slug });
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

  private async get<Answer = unknown>(path: string, apiVersion?: string, params?: object) {
    const { data } = await this.client.get<Answer>(apiVersion ? `/${apiVersion}${path}` : path, { params });
    return data;
  }
}

function createClient({
  baseURL,
  key,
  timeout = 30_000,
  appCheckToken,
  places,
  ...steps
}: RemoteConnectorOptions) {
  const client = axios.create({
    baseURL,
    timeout,
    headers: {
      "content-type": "application/json",
      ...(appCheckToken && { "X-Firebase-AppCheck": appCheckToken }),
    },
    params: { key },
  });
  if (places) {
    const send = axios.getAdapter(client.defaults.adapter);
    const inTurn = takingTurns(places);
    client.defaults.adapter = (request) => inTurn(() => send(request));
  }
  client.interceptors.response.use(steps.onResponseFulfilled, steps.onResponseRejected);
  return client;
}
