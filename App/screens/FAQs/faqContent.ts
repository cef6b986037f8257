import { isRecord } from "@lib/isRecord";

export type FaqSection = { title?: string | null; data?: { q: string; a: string }[] };
export type FaqContent = { askedQuestions: FaqSection[]; messageUs?: string; talkToUs?: string };

/** The content team's editor wraps the record in markup. */
export function readFaqContent(code = ""): FaqContent | undefined {
  try {
    const content: unknown = JSON.parse(code.replace(/<[^>]+>/g, ""));
    if (isRecord(content) && Array.isArray(content.askedQuestions)) return content as FaqContent;
  } catch {
    // A record that can't be read is none.
  }
}

/** Searches the sections' titles. */
export const findSections = (sections: FaqSection[], search: string) =>
  sections.filter(({ title }) => (title ?? "").toUpperCase().includes(search.trim().toUpperCase()));
