import { belleza } from "./belleza.ts";
import { calzado } from "./calzado.ts";
import { casamarvosa } from "./casamarvosa.ts";
import { deportes } from "./deportes.ts";
import { disenadores } from "./disenadores.ts";
import { electronica } from "./electronica.ts";
import { gourmet } from "./gourmet.ts";
import { hogar } from "./hogar.ts";
import { hombre } from "./hombre.ts";
import { joyeria } from "./joyeria.ts";
import { kids } from "./kids.ts";
import { mujer } from "./mujer.ts";
import { relojes } from "./relojes.ts";

/** The first level of the shop, in menu order. */
export const departments = [
  mujer,
  hombre,
  calzado,
  belleza,
  disenadores,
  relojes,
  joyeria,
  kids,
  hogar,
  electronica,
  deportes,
  gourmet,
  casamarvosa,
];
