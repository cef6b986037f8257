import type { MarvosaCard } from "@domain/credit/MarvosaCard";

const franchises = ["MARVOSA", "ORBEL", "VANTA"];

/** The benefits that a card belongs to. */
export const cardFranchise = ({ cardDescription }: Pick<MarvosaCard, "cardDescription">) =>
  franchises.find((franchise) => cardDescription?.includes(franchise)) ?? "MARVOSA";
