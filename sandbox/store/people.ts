/*
 * Holds the customers of the sandbox in memory, starting with a fixed set of sample people. The
 * map is keyed by customer id, and emails are found by searching through it, so there is no second
 * index to keep in step. Registration adds to the same map, which other code reads directly
 * through `all`. The world's clock must exist before this is created, because the samples take
 * their dates from it.
 */
import type { Address, PaymentInstrument, People, Person, SampleCustomer, World } from "./types.ts";

/**
 * Shared by the list of logins and the person records below, so that the two cannot differ.
 */
const PASSWORD = "Marvosa#2027";

/**
 * The logins with a note on what each customer is good for. Nothing ties this list to the records
 * in `samples`: an email or id changed here must be changed there too, and the table of past
 * orders uses the same ids.
 */
export const sampleCustomers: SampleCustomer[] = [
  {
    email: "ana@marvosa.test",
    password: PASSWORD,
    customerId: "abAna0001",
    about: "several store cards, many orders, addresses and saved cards",
  },
  {
    email: "bruno@marvosa.test",
    password: PASSWORD,
    customerId: "abBruno0002",
    about: "shops without a store card; has a few orders and a saved bag",
  },
  {
    email: "carla@marvosa.test",
    password: PASSWORD,
    customerId: "abCarla0003",
    about: "new: nothing bought, no card added yet",
  },
  {
    email: "lupita@marvosa.test",
    password: PASSWORD,
    customerId: "abLupita0004",
    about: "a name, an address and a phone that no form takes from others, odd orders, a lost product",
  },
];

const normal = (email: string) => email.trim().toLowerCase();

export function createPeople(world: World): People {
  const all = new Map<string, Person>();
  // Reads the current email of each person on every call, so a changed address is found at once
  // under its new form. An unknown email gives undefined.
  const byEmail = (email: string) => {
    const wanted = normal(email);
    return [...all.values()].find((person) => normal(person.email) === wanted);
  };
  // Runs once, so the sample dates stay as they were at creation even when the clock is shifted
  // later.
  for (const person of samples(world.clock.now())) all.set(person.customerId, person);

  return {
    all,
    byEmail,
    // Returns the new person, or undefined when the email is already taken, so the caller has to
    // check the result.
    register(details) {
      if (byEmail(details.email)) return;
      // Counts from the size of the map: with the four samples in it, the first new customer gets
      // 0005, and so the id abNuevo0005 and the number 00010005. This relies on nobody being
      // removed, since a smaller map would give a number out twice.
      const number = String(all.size + 1).padStart(4, "0");
      // The details come first, so the fields set here win over any of the same name. The email is
      // trimmed but keeps its capitals, and the new customer starts without addresses, cards or
      // store card.
      const person: Person = {
        ...details,
        email: details.email.trim(),
        customerId: `abNuevo${number}`,
        customerNo: `0001${number}`,
        addresses: [],
        paymentInstruments: [],
        cardholder: false,
        createdAt: world.clock.now().toISOString(),
      };
      all.set(person.customerId, person);
      return person;
    },
  };
}

/**
 * The sample people, with dates and card years worked out from the given moment. They are varied
 * on purpose of use: several addresses, none at all, accents and a curly apostrophe in names, a
 * foreign phone number, an empty `state_code`. Tidying these values would remove the cases they
 * cover.
 */
function samples(now: Date): Person[] {
  // Card years are counted from this one, so the cards marked as good stay ahead of the calendar
  // and the expired one stays behind it.
  const year = now.getUTCFullYear();
  // An ISO date a number of 24-hour days before the start; 3 gives the same time of day three days
  // earlier in UTC.
  const daysAgo = (days: number) => new Date(now.getTime() - days * 86_400_000).toISOString();
  return [
    {
      customerId: "abAna0001",
      customerNo: "00010001",
      email: "ana@marvosa.test",
      password: PASSWORD,
      firstName: "Ana",
      secondName: "Lucía",
      lastName: "Torres",
      secondLastName: "Villaseñor",
      phone: "55 1234 5678",
      addresses: [
        address("7a0c2f4e-5b1d-4c3a-9e8f-1d2c3b4a5f60", {
          first_name: "Ana",
          c_firstName2: "Lucía",
          last_name: "Torres",
          c_lastName2: "Villaseñor",
          phone: "55 1234 5678",
          address1: "Avenida de los Cedros",
          c_outerNumber: "118",
          c_innerNumber: "402",
          state_code: "hipódromo condesa",
          c_municipality: "Cuauhtémoc",
          city: "Ciudad de México",
          postal_code: "06170",
          preferred: true,
          c_landmark: "Edificio color ladrillo frente al parque",
        }),
        address("c4e1b9d2-08f7-4a6b-8d35-6e7f8a9b0c1d", {
          first_name: "Ana",
          last_name: "Torres",
          phone: "55 8765 4321",
          address1: "Paseo del Molino",
          c_outerNumber: "2050",
          c_innerNumber: "Piso 9",
          state_code: "polanco v sección",
          c_municipality: "Miguel Hidalgo",
          city: "Ciudad de México",
          postal_code: "11560",
          c_landmark: "Entregar en recepción de 9 a 18 h",
        }),
        address("f2d8a6c0-3e91-47b5-b0a4-92c1d3e5f708", {
          first_name: "Ma. Rosa",
          c_firstName2: "Zoë",
          last_name: "D’Ávila",
          phone: "33 2468 1357",
          address1: "Av. de las Jacarandas",
          c_outerNumber: "77, esq.",
          state_code: "americana",
          c_municipality: "Guadalajara",
          city: "Jalisco",
          postal_code: "44160",
        }),
      ],
      paymentInstruments: [
        debitOrCredit("pi-ana-1", "Visa", "4821", "Ana L Torres", 8, year + 2),
        debitOrCredit("pi-ana-2", "Master Card", "7730", "Ana L Torres", 3, year + 1),
        debitOrCredit("pi-ana-3", "Visa", "1196", "Ana Torres", 5, year - 1, true),
        {
          payment_instrument_id: "pi-ana-4",
          payment_method_id: "Paypal",
          c_paypalEmail: "ana@marvosa.test",
          c_paypalPhoneNumber: 5512345678,
        },
      ],
      cardholder: true,
      createdAt: daysAgo(2200),
    },
    {
      customerId: "abBruno0002",
      customerNo: "00010002",
      email: "bruno@marvosa.test",
      password: PASSWORD,
      firstName: "Bruno",
      lastName: "Salas",
      secondLastName: "Ibarra",
      phone: "81 8765 4321",
      addresses: [
        address("0b9e7d5c-1f3a-4286-a7c4-5d6e8f901a2b", {
          first_name: "Bruno",
          last_name: "Salas",
          c_lastName2: "Ibarra",
          phone: "81 8765 4321",
          address1: "Calle Sierra Clara",
          c_outerNumber: "640",
          state_code: "del valle",
          c_municipality: "San Pedro Garza García",
          city: "Nuevo León",
          postal_code: "66220",
          preferred: true,
        }),
      ],
      paymentInstruments: [debitOrCredit("pi-bruno-1", "Visa", "3054", "Bruno Salas", 11, year + 3)],
      cardholder: false,
      createdAt: daysAgo(640),
    },
    {
      customerId: "abCarla0003",
      customerNo: "00010003",
      email: "carla@marvosa.test",
      password: PASSWORD,
      firstName: "Carla",
      lastName: "Núñez",
      phone: "99 9111 2233",
      addresses: [],
      paymentInstruments: [],
      cardholder: true,
      createdAt: daysAgo(3),
    },
    {
      customerId: "abLupita0004",
      customerNo: "00010004",
      email: "lupita@marvosa.test",
      password: PASSWORD,
      firstName: "Ma. Guadalupe",
      secondName: "Zoë",
      lastName: "D’Ávila",
      phone: "+34 612 345 678",
      addresses: [
        address("3f6a1c8e-2b7d-4e59-9c04-8a1b2c3d4e5f", {
          first_name: "Ma. Guadalupe",
          c_firstName2: "Zoë",
          last_name: "D’Ávila",
          phone: "+34 612 345 678",
          address1: "Av. Insurgentes Sur",
          c_outerNumber: "S/N",
          c_innerNumber: "Departamento 301",
          state_code: "",
          c_municipality: "Benito Juárez",
          city: "Ciudad de México",
          postal_code: "03100",
          preferred: true,
        }),
      ],
      paymentInstruments: [],
      cardholder: false,
      createdAt: daysAgo(400),
    },
  ];
}

/**
 * Fills in what the sample addresses share. In these records `state_code` carries the
 * neighbourhood and `city` the state: Guadalajara stands in `c_municipality`, with "Jalisco" as
 * the city. The addresses of the shops are different and keep a real state code there.
 */
function address(
  id: string,
  fields: Omit<Address, "address_id" | "country_code" | "preferred"> & { preferred?: boolean },
): Address {
  // The fields are spread last so that `preferred: true` replaces the default. An address that
  // does not mention it gets false, and at most one per customer should be true, because readers
  // take the first they find.
  return { address_id: id, country_code: "MX", preferred: false, ...fields };
}

/**
 * `expired` is given by hand and not worked out from the month and year, so the two must be kept
 * in agreement: the one expired sample passes both last year and true.
 */
function debitOrCredit(
  id: string,
  brand: string,
  lastDigits: string,
  holder: string,
  month: number,
  year: number,
  expired = false,
): PaymentInstrument {
  // The method id is the same for debit and credit. Together with the last digits it is what
  // `paymentDocuments` compares to find a saved card, so a change here would stop orders from
  // picking up the card's brand and expiry.
  return {
    payment_instrument_id: id,
    payment_method_id: "CREDIT_CARD",
    payment_card: {
      card_type: brand,
      number_last_digits: lastDigits,
      masked_number: `************${lastDigits}`,
      holder,
      expiration_month: month,
      expiration_year: year,
      credit_card_expired: expired,
    },
  };
}
