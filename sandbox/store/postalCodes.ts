/** What belongs to a postal code. */
export type PostalPlace = { state: string; municipality: string; neighbourhoods: string[] };

/** "state | municipality" with its postal codes; the neighbourhoods are parted by commas. */
const table: Record<string, Record<string, string>> = {
  "Aguascalientes | Aguascalientes": { "20000": "Zona Centro", "20230": "Jardines de la Cruz, Las Américas" },
  "Baja California | Tijuana": { "22010": "Zona Urbana Río Tijuana", "22000": "Zona Centro" },
  "Chihuahua | Chihuahua": { "31000": "Centro", "31203": "San Felipe, Lomas del Santuario" },
  "Ciudad de México | Álvaro Obregón": { "01000": "San Ángel, San Ángel Inn", "01210": "Santa Fe" },
  "Ciudad de México | Benito Juárez": {
    "03100": "Del Valle Centro, Del Valle Norte, Insurgentes San Borja",
    "03810": "Nápoles",
    "03330": "Xoco, Santa Cruz Atoyac",
  },
  "Ciudad de México | Coyoacán": { "04100": "Del Carmen", "04510": "Ciudad Universitaria" },
  "Ciudad de México | Cuajimalpa de Morelos": { "05348": "Santa Fe, Lomas de Santa Fe, Cruz Manca" },
  "Ciudad de México | Cuauhtémoc": {
    "06000": "Centro, San Simón, Tabacalera, Buenavista",
    "06100": "Hipódromo",
    "06170": "Hipódromo Condesa, Hipódromo",
    "06600": "Juárez",
    "06700": "Roma Norte",
  },
  "Ciudad de México | Miguel Hidalgo": {
    "11000": "Lomas de Chapultepec",
    "11520": "Granada, Ampliación Granada",
    "11560": "Polanco V Sección, Polanco IV Sección, Bosque de Chapultepec",
  },
  "Estado de México | Huixquilucan": { "52787": "Interlomas, Jesús del Monte" },
  "Estado de México | Naucalpan de Juárez": { "53100": "Ciudad Satélite" },
  "Estado de México | Toluca": { "50000": "Centro, La Merced" },
  "Guanajuato | León": { "37000": "Centro", "37150": "Jardines del Moral, Lomas del Campestre" },
  "Jalisco | Guadalajara": { "44100": "Centro", "44160": "Americana, Lafayette", "44630": "Providencia" },
  "Jalisco | Zapopan": { "45110": "Puerta de Hierro, Plaza Andares" },
  "Michoacán | Morelia": { "58000": "Centro" },
  "Morelos | Cuernavaca": { "62000": "Centro", "62290": "Vista Hermosa, Reforma" },
  "Nuevo León | Gral. Escobedo": { "66050": "Centro, Hacienda Escobedo, Jardines de Escobedo" },
  "Nuevo León | Monterrey": { "64000": "Centro", "64060": "Obispado", "64710": "Obrera, María Luisa" },
  "Nuevo León | San Pedro Garza García": {
    "66220": "Del Valle, Jardines del Campestre",
    "66260": "Valle Oriente",
  },
  "Oaxaca | Oaxaca de Juárez": { "68000": "Centro" },
  "Puebla | Puebla": { "72000": "Centro", "72160": "La Paz" },
  "Querétaro | Querétaro": { "76000": "Centro", "76090": "Centro Sur, Colinas del Cimatario" },
  "Quintana Roo | Benito Juárez": { "77500": "Cancún Centro, Zona Hotelera" },
  "San Luis Potosí | San Luis Potosí": { "78000": "Centro", "78250": "Lomas Cuarta Sección" },
  "Sinaloa | Culiacán": { "80000": "Centro", "80020": "Tres Ríos" },
  "Sonora | Hermosillo": { "83000": "Centro" },
  "Veracruz | Boca del Río": { "94290": "Costa de Oro, Ylang Ylang" },
  "Yucatán | Mérida": { "97000": "Centro", "97130": "Montebello, Altabrisa" },
};

/**
 * The same data turned round: the table leads from place to codes, this index from code to place.
 * It is filled once, when the module loads, so a lookup never walks the table.
 */
const places = new Map<string, PostalPlace>();
for (const [place, codes] of Object.entries(table)) {
  // The separator includes its spaces: a key written "Jalisco|Guadalajara" would land whole in
  // `state` and leave the municipality empty. Both parts are needed, since a municipality's name
  // alone is not unique: Benito Juárez is in Ciudad de México and in Quintana Roo.
  const [state = "", municipality = ""] = place.split(" | ");
  for (const [code, names] of Object.entries(codes)) {
    // "44160" becomes state "Jalisco", municipality "Guadalajara", neighbourhoods ["Americana",
    // "Lafayette"]. A code listed under two municipalities would keep only the later one, because
    // `set` replaces the entry.
    places.set(code, { state, municipality, neighbourhoods: names.split(", ") });
  }
}

/**
 * Matches the text exactly, so the code must be a string with its leading zero: "01000" is found,
 * "1000" is not. Gives undefined for a code outside the table. The object is the stored one, not a
 * copy: a caller that changes its neighbourhoods changes them for later lookups too.
 */
export const placeOf = (postalCode: string) => places.get(postalCode);
