import { startTrace, TraceName } from "@analytics/traces";
import { loadStatement } from "@domain/credit/loadStatement";
import { requestPermissionsForPDFView } from "@lib/pdf/requestPermissionsForPDFView";
import type { DownloadedFile } from "@platform/files.types";
import { useEffect, useState } from "react";

type Loaded = { file?: DownloadedFile; hasFailed: boolean };
const nothing: Loaded = { hasFailed: false };

/** Downloads a statement when its screen opens, and again on `retry`. */
export function useStatementFile(uri: string, fileName: string) {
  const [attempt, setAttempt] = useState(0);
  const [loaded, setLoaded] = useState(nothing);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt downloads anew
  useEffect(() => {
    let isWanted = true;
    const finish = (result: Loaded) => isWanted && setLoaded(result);
    const load = async () => {
      const trace = await startTrace(TraceName.LOAD_STATEMENT_PDF);
      try {
        await requestPermissionsForPDFView();
        finish({ file: await loadStatement(uri, fileName), hasFailed: false });
      } catch {
        finish({ hasFailed: true });
      }
      await trace.stop();
    };
    setLoaded(nothing);
    void load();
    return () => {
      isWanted = false;
    };
  }, [uri, fileName, attempt]);

  return {
    ...loaded,
    retry: () => setAttempt(attempt + 1),
    /** The file came, but is none that can be shown. */
    reject: () => setLoaded({ hasFailed: true }),
  };
}
