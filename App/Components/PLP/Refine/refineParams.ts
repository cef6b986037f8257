import type { Refinement } from "@domain/filters/convertRefinementsToMap";
import type { StackScreenProps } from "@react-navigation/stack";

type CategoryStep = { categoryId?: string; initialCategoryId?: string } | undefined;

/** The sheet's own screens: the list, the categories, and one by the id of each other refinement. */
export type RefineParams = Record<string, CategoryStep>;

export type RefineScreenProps = StackScreenProps<RefineParams>;

export type Refinements = readonly Refinement[];
