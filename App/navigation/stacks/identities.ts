import type { HomeParams } from "../routeParams";

type Opened<Name extends keyof HomeParams> = { params?: HomeParams[Name] };

/** For `getId`: a list of another category or search, and another product, each get a screen of their own. */
export const productListId = ({ params }: Opened<"PLP">) =>
  `${params?.categoryId ?? ""}-${params?.query ?? ""}`;
export const productId = ({ params }: Opened<"PDP">) => params?.productId;
