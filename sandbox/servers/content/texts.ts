/*
 * Puts together the table of texts for Spanish and English that the Localization screen sends.
 * Each language starts from the app's own locale file, and the entries written or gathered here
 * are laid over it, so they win wherever a key is in both. The help wording comes from the same
 * topics that build the help screen, which keeps labels and translations together. All of this
 * happens once, while the module loads, so an edited locale file shows only after a restart.
 */
import { readFileSync } from "node:fs";
import { benefitTexts } from "./benefits.ts";
import { helpTopics } from "./help.ts";
import { wording } from "./wording.ts";

type Texts = Record<string, string>;

/**
 * Turns the list of topics into a table for one language: for "es" the first entry is
 * credit.help.Card1 with "Agregar mi tarjeta a la app", for "en" the same key has "Add my card to
 * the app". The language doubles as the name of the topic's field, so another language needs a new
 * field on every topic. It must stand above the two tables, which call it while the module loads.
 */
const helpTexts = (language: "es" | "en"): Texts =>
  Object.fromEntries(helpTopics.map((topic) => [topic.key, topic[language]]));

/** 555-MARVOSA on a phone's keys, as the texts write it; with the country, calls and chats both find it. */
export const hotline = "+525556278672";

/**
 * Shared by both languages, since a number needs no translation. On the keys MARVOSA is 6278672,
 * which follows 52 for the country and 555. The last entry is the form that people read and is
 * written out separately, so a new number has to be changed both there and in hotline.
 */
const phones: Texts = {
  hotlinePhoneNumber: hotline,
  hotlineProtectionPhoneNumber: hotline,
  mainMenuPhoneNumber: hotline,
  eCommenceS1PhoneNumber: hotline,
  inboxS1CreditPhoneNumber: hotline,
  "bag.customerService.phone": "555-MARVOSA",
};

/**
 * Order decides which text wins: a later spread replaces an earlier one, and the entries written
 * out below replace them all. A key added here therefore hides the same key in the wording, help
 * or benefit texts without any warning. The keys under updateScreen.notes and bag.options are put
 * together from a topic's name in screens.ts, so a search for the full key won't find where they
 * are used. In shadowInventory.info the count placeholder and the bold markers have to survive any
 * rewording.
 */
const es: Texts = {
  ...phones,
  ...wording,
  ...helpTexts("es"),
  ...benefitTexts("es"),
  "credit.benefits.navigation.advertisement.vanta":
    "Muestra tu Vanta Card en caja para recibir tus beneficios.",
  "credit.benefits.navigation.advertisement.orbel":
    "Muestra tu tarjeta Orbel en caja para recibir tus beneficios.",
  "credit.benefits.navigation.advertisement.marvosa":
    "Entre más compras, más cerca estás del siguiente nivel.",

  update: "Actualizar",
  "updateScreen.title": "Estrenamos versión",
  "updateScreen.updateLater": "Ahora no",
  "updateScreen.notes.search.title": "Encuentra más rápido",
  "updateScreen.notes.search.description": "Busca con una foto y filtra por talla, color y precio.",
  "updateScreen.notes.card.title": "Tu tarjeta, bajo control",
  "updateScreen.notes.card.description": "Apágala y enciéndela cuando quieras.",
  "updateScreen.notes.orders.title": "Cada paquete en su lugar",
  "updateScreen.notes.orders.description": "Sigue tus pedidos paso a paso.",

  "credit.cardActions.title": "Opciones de tu tarjeta",
  "credit.secondaryCards.emptyTitle": "Aún no tienes tarjetas adicionales",
  "credit.secondaryCards.emptyMessage": "Solicita una para alguien de tu familia en el módulo de crédito.",
  "credit.secondaryCards.errorTitle": "No pudimos mostrar tus tarjetas",
  "credit.secondaryCards.errorMessage": "Inténtalo de nuevo en unos minutos.",
  "credit.other.btnCall.alternative": "Llama a la Línea Marvosa",
  "credit.other.whatsappMessage": "Hola, necesito ayuda con mi Tarjeta Marvosa.",
  "credit.resume.corporate": "Corporativa",
  "credit.resume.protected": "Protegida",
  "credit.actions.selectAll": "Seleccionar todo",
  "credit.actions.delete": "Eliminar",
  "credit.actions.markAsRead": "Marcar como leído",
  "credit.detail.frozenTitle": "Esta tarjeta está apagada",

  "bag.options.shippingDeliveryMessage": "Gratis a domicilio o en tienda",
  "bag.options.paymentPromotionsMessage": "Meses sin intereses y códigos",
  "bag.options.returnExchangesMessage": "30 días para cambiar de opinión",
  "bag.options.trackingStatusMessage": "Sigue cada paquete desde tu cuenta",
  "bag.customerService.shippingDeliveryMessage": "Envío gratis a todo el país",
  "bag.customerService.scheduleMessage": "Lunes a domingo, de 9:00 a 21:00",
  "bag.summary.discount": "Descuento",
  "selectGift.title": "Elige el regalo que acompaña tu compra y agrégalo a tu bolsa.",
  "addedToBag.selectGiftTitle": "¡Tienes un regalo! También puedes elegirlo en tu bolsa.",
  "addressBook.empty.content": "Aún no tienes direcciones guardadas",
  "shadowInventory.info": "¡Apresúrate! Solo nos quedan <bold>{{count}} unidades</bold>",
  "switching.credit": "Cambiar a Marvosa Crédito",

  "account.orderDetails.clickAndCollect": "Compra en línea, recoge en tienda",
  "account.orderDetails.inStorePurchase": "Compra en tienda",
  "points.card.description": "Los Puntos Marvosa son la mayor recompensa por tu estilo de vida",

  _passwordUpdated: "Contraseña actualizada",
  add: "Agregar",
  remove: "Quitar",
  select: "Selecciona",
  "error.occurred": "Algo salió mal. Inténtalo de nuevo más tarde.",
  generic_error_unknown: "Algo salió mal. Inténtalo de nuevo.",
};

/**
 * Spreads no general wording and writes out fewer entries than the Spanish table. A key that
 * stands only there, such as bag.options.trackingStatusMessage, has an English text only if the
 * benefit texts or the app's own English file supply one. A few go the other way:
 * credit.resume.cardDetailsButton is written out here and not among the Spanish entries above.
 * When you add a key, check both tables.
 */
const en: Texts = {
  ...phones,
  ...helpTexts("en"),
  ...benefitTexts("en"),
  "credit.benefits.navigation.advertisement.vanta":
    "Show your Vanta Card at the till to receive your benefits.",
  "credit.benefits.navigation.advertisement.orbel":
    "Show your Orbel card at the till to receive your benefits.",
  "credit.benefits.navigation.advertisement.marvosa":
    "The more you shop, the closer you are to the next level.",

  update: "Update",
  "updateScreen.title": "A new version is here",
  "updateScreen.updateLater": "Not now",
  "updateScreen.notes.search.title": "Find it faster",
  "updateScreen.notes.search.description": "Search with a photo and filter by size, colour and price.",
  "updateScreen.notes.card.title": "Your card, under control",
  "updateScreen.notes.card.description": "Turn it off and on whenever you like.",
  "updateScreen.notes.orders.title": "Every parcel in its place",
  "updateScreen.notes.orders.description": "Follow your orders step by step.",

  "credit.cardActions.title": "Your card's options",
  "credit.secondaryCards.emptyTitle": "You have no additional cards yet",
  "credit.secondaryCards.emptyMessage": "Ask for one for your family at the credit desk.",
  "credit.secondaryCards.errorTitle": "We couldn't show your cards",
  "credit.secondaryCards.errorMessage": "Please try again in a few minutes.",
  "credit.other.btnCall.alternative": "Call the Marvosa line",
  "credit.other.whatsappMessage": "Hello, I need help with my Marvosa Card.",
  "credit.resume.corporate": "Corporate",
  "credit.resume.protected": "Protected",
  "credit.resume.cardDetailsButton": "See movements",
  "account.orderDetails.clickAndCollect": "Click & Collect",
  "account.orderDetails.inStorePurchase": "In-store purchase",
  "shadowInventory.info": "Hurry! Only <bold>{{count}} left</bold>",
  generic_error_unknown: "Something went wrong. Please try again.",
};

/**
 * Reads the app's source folder directly, so the path depends on where this module lies and has to
 * change if either one moves. A missing file or invalid JSON throws during the import, and every
 * module that imports this one fails with it. The Texts type is only a promise here: JSON.parse
 * returns any, so a nested object in the file would pass unnoticed.
 */
const appTexts = (language: "es" | "en"): Texts =>
  JSON.parse(readFileSync(`${import.meta.dirname}/../../../App/locales/${language}.json`, "utf8"));

/** The content team keeps the whole table, so the app's own texts are among them. */
export const resources = { es: { ...appTexts("es"), ...es }, en: { ...appTexts("en"), ...en } };
