/*
 * Pins down the border between address and login name: quoted names and bracketed numeric hosts
 * pass, doubled dots and stray spaces don't.
 */
import { validateEmail } from "./validateEmail";

test.each([
  ["ana.torres@correo.marvosa.test", true],
  ['"Ana Torres"@marvosa.test', true],
  ["ana@[10.0.0.1]", true],
  ["anatorres", false],
  ["ana@marvosa.x", false],
  ["ana..torres@marvosa.test", false],
  ["ana torres@marvosa.test", false],
  ["ana@marvosa.test ", false],
])("validateEmail(%j) is %j", (text, isEmail) => {
  expect(validateEmail(text)).toBe(isEmail);
});
