/*
 * Shows one labelled value, or "none" when it is missing or empty, beside a button that copies the
 * value without its label.
 */
import { Icons } from "@themes/Icons";
import { setStringAsync } from "expo-clipboard";
import { GlyphButton } from "../GlyphButton";
import { MenuRow } from "./MenuRow";

type IdentityRowProps = { label: string; value?: string };

export const IdentityRow = ({ label, value = "" }: IdentityRowProps) => (
  <MenuRow title={`${label}: ${value || "none"}`}>
    <GlyphButton Glyph={Icons.CardCopy} label={`Copy ${label}`} onPress={() => void setStringAsync(value)} />
  </MenuRow>
);
