import type { ListCellComponent } from "./ListCell.types";

/** Screen readers go by what stands where: the list's own will do. */
export const ListCell: ListCellComponent = undefined;
