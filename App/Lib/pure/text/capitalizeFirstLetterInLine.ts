/*
 * Applies ucFirst to each piece between single blanks; null and undefined both give undefined.
 */
import { ucFirst } from "./ucFirst";

export const capitalizeFirstLetterInLine = (line?: string | null) => line?.split(" ").map(ucFirst).join(" ");
