import { create } from "twrnc";
import { TailwindConfig } from "../Themes/tailwind";

export const tailwind = create(TailwindConfig);

export default tailwind;
