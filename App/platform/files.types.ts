export type DownloadedFile = {
  /** Where it is now: for viewers, `share` and `remove`. */
  uri: string;
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
};

export type Files = {
  /**
   * Saves the answer's body, a PDF file, in the app's cache under the name, in place of what came from there before.
   * What came from elsewhere keeps its name, and this one gets a number; a refusal gets a name of its own. Rejects when
   * it takes longer than `timeLimit` milliseconds.
   */
  download(
    url: string,
    name: string,
    options: { headers?: Record<string, string>; timeLimit: number },
  ): Promise<DownloadedFile>;
  /** Ends when the system's share sheet is closed. Android doesn't tell when nothing was shared. */
  share(uri: string, options: { name: string; type: string }): Promise<"shared" | "dismissed">;
  remove(uri: string): Promise<void>;
  /** Removes all that was downloaded. */
  clear(): Promise<void>;
};
