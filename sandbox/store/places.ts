/*
 * Builds the list of shops from a short table and the postal codes of the map, and sorts it by
 * distance from a point. The town, state and base position come from the map's zone; the id, phone
 * and opening hours follow from the row's position in the table. The list is made once, after
 * which a few shops are altered to cover unusual cases. Moving a row therefore changes its shop's
 * id, phone and perhaps its hours.
 */
import { distance, zones } from "../maps/gazetteer.ts";
import type { Place, Places, World } from "./types.ts";

/** Name, street and postal code; the last digits set the shop a little apart from the middle of its code. */
const table = [
  ["Centro Histórico", "Av. Juárez 70", "06000", 2, -31],
  ["Polanco", "Av. Horacio 830", "11560", 11, 14],
  ["Insurgentes", "Av. Insurgentes Sur 1120", "03100", -24, -72],
  ["Roma", "Av. Álvaro Obregón 154", "06700", -8, 6],
  ["Coyoacán", "Av. Miguel Ángel de Quevedo 410", "04100", -61, -38],
  ["San Ángel", "Av. Revolución 1425", "01000", 17, 21],
  ["Santa Fe", "Av. Vasco de Quiroga 3520", "05348", 9, 12],
  ["Granada", "Calz. Gral. Mariano Escobedo 318", "11520", 15, 88],
  ["Interlomas", "Blvd. Magnocentro 22", "52787", 4, 19],
  ["Satélite", "Circuito Centro Comercial 1801", "53100", -12, -7],
  ["Toluca", "Paseo Tollocan 640", "50000", -83, 41],
  ["Puebla", "Av. Juárez 2915", "72160", -13, 9],
  ["Cuernavaca", "Av. Vicente Guerrero 205", "62290", 22, -17],
  ["Querétaro", "Blvd. Bernardo Quintana 4100", "76090", 31, 26],
  ["León", "Blvd. Juan Alonso de Torres 1315", "37150", -9, 33],
  ["Chapultepec", "Av. Chapultepec 230", "44160", 5, -14],
  ["Providencia", "Av. Pablo Neruda 2740", "44630", 8, -22],
  ["Zapopan", "Av. Real Acueducto 360", "45110", -21, 6],
  ["Aguascalientes", "Av. Universidad 935", "20230", 13, -40],
  ["San Luis Potosí", "Av. Venustiano Carranza 2325", "78250", 27, 31],
  ["Monterrey", "Av. Hidalgo Poniente 1840", "64060", -6, 11],
  ["Valle", "Av. Lázaro Cárdenas 1010", "66260", -14, -9],
  ["Chihuahua", "Periférico de la Juventud 3108", "31203", 18, -26],
  ["Hermosillo", "Blvd. Luis Encinas 227", "83000", 12, 16],
  ["Tijuana", "Paseo de los Héroes 9415", "22010", -31, 24],
  ["Culiacán", "Blvd. Enrique Sánchez Alonso 1515", "80020", -4, 22],
  ["Morelia", "Av. Camelinas 2650", "58000", -142, 37],
  ["Boca del Río", "Blvd. Manuel Ávila Camacho 3200", "94290", -3, -4],
  ["Mérida", "Calle 7 No. 451", "97130", 6, 13],
  ["Cancún", "Av. Bonampak 175", "77500", -15, 8],
] as const;

/**
 * Area codes by the state codes of the map, one for a whole state. A state that is not listed gets
 * 55.
 */
const dialling: Record<string, string> = {
  CDMX: "55",
  "Méx.": "55",
  "Jal.": "33",
  "N.L.": "81",
  "Pue.": "222",
  "Mor.": "777",
  "Qro.": "442",
  "Gto.": "477",
  "Ags.": "449",
  "S.L.P.": "444",
  "Chih.": "614",
  "Son.": "662",
  "B.C.": "664",
  "Sin.": "667",
  "Mich.": "443",
  "Ver.": "229",
  "Yuc.": "999",
  "Q.R.": "998",
};

/** Times as hours times 100 plus minutes. */
function hours(open: number, weekend: number, sunday: number) {
  const day = (start: number, end: number) => ({ start, end });
  // Monday to Thursday close at 20:30, while Friday and Saturday share the `weekend` closing time.
  // Sunday opens at 11:00 whatever `open` says.
  const [week, late] = [day(open, 2030), day(open, weekend)];
  // The hours travel as JSON text, so a reader has to parse them: with an opening of 930, `mon` is
  // {"start":930,"end":2030}.
  return JSON.stringify({
    mon: week,
    tue: week,
    wed: week,
    thu: week,
    fri: late,
    sat: late,
    sun: day(1100, sunday),
  });
}

export function createPlaces(world: World): Places {
  const all = table.map(([name, street, code, north, east], index): Place => {
    // A code in the table that the map lacks stops the start-up at once, instead of leaving a shop
    // without a position.
    const zone = zones.find((candidate) => candidate.code === code);
    if (!zone) throw new Error(`No postal code ${code} on the map`);
    const id = `${101 + index}`;
    // The area code and the number make ten digits together, so a longer area code leaves fewer
    // for the rest. The first shop has 55 and 3 * 7219337 = 21658011, which is cut to 02165801 and
    // gives 5502165801.
    const area = dialling[zone.stateCode] ?? "55";
    // No subscriber's number begins with 0: a tap in a test rings nobody.
    const number = `0${(index + 3) * 7_219_337}44`.slice(0, 10 - area.length);
    // The offsets are ten-thousandths of a degree, so -31 moves a shop 0.0031 degrees west.
    // `toFixed` gives text, hence the `Number` around it.
    return {
      id,
      name: `Marvosa ${name}`,
      image: `${world.origin}/pictures/store/${id}.png`,
      latitude: Number((zone.latitude + north / 10_000).toFixed(6)),
      longitude: Number((zone.longitude + east / 10_000).toFixed(6)),
      address1: `${street}, ${zone.neighbourhoods[0]}`,
      postal_code: code,
      city: zone.town,
      state_code: zone.stateCode,
      country_code: "MX",
      phone: `${area}${number}`,
      store_hours: hours(index % 4 === 2 ? 1000 : 1100, 2100, index % 3 === 0 ? 2000 : 2030),
    };
  });
  // What a real list also has: a shop without a picture, one without hours, one that opens at half past nine.
  const special = (name: string) => all.find((place) => place.name === `Marvosa ${name}`) as Place;
  // The key is removed, not set to undefined. The name must match a row of the table, or this line
  // fails while the list is being built.
  delete special("Granada").image;
  delete special("Toluca").store_hours;
  special("Centro Histórico").store_hours = hours(930, 2030, 1930);

  return {
    all,
    // Returns all shops, nearest first, as copies, so the distance does not end up in the shared
    // list. Sorting comes before rounding: 0.96 and 1.04 both show as 1 but keep their true order.
    near: (latitude, longitude) =>
      all
        .map((place) => ({ place, away: distance(place, { latitude, longitude }) }))
        .sort((one, other) => one.away - other.away)
        .map(({ place, away }) => ({ ...place, distance: Number(away.toFixed(1)) })),
  };
}
