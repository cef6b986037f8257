/*
 * Turns delivered FAQ text into typed sections and finds sections by title. Tags are stripped
 * before the JSON is read, so markup inside an answer goes too.
 */
import { json, listOf, record, type Shaped, text } from "@lib/pure/shapes";

/**
 * These fields may be missing: a section without a title still counts.
 */
const section = record({}, { title: text, data: listOf(record({}, { q: text, a: text })) });
export type FaqSection = Shaped<typeof section>;

const faqContent = record({ askedQuestions: listOf(section) }, { messageUs: text, talkToUs: text });
export type FaqContent = Shaped<typeof faqContent>;

/** The content team's editor wraps the record in markup. */
export const readFaqContent = (code = "") => json(faqContent)(code.replace(/<[^>]+>/g, ""));

/** Searches the sections' titles. */
export const findSections = (sections: FaqSection[], search: string) =>
  sections.filter(({ title }) => (title ?? "").toUpperCase().includes(search.trim().toUpperCase()));
