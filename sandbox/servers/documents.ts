/*
 * Draws two PDF documents in Spanish, a card's monthly statement and the credit contract, by
 * placing texts and boxes at fixed coordinates. Both keep a cursor y that grows down the page, and
 * call startPage again when the next block would pass bottom. startPage has to run before anything
 * is drawn on a page, since it adds the page and paints its header and footer. The bytes are taken
 * last, once all pages are filled.
 */
import type { Statement } from "../store/cardStatements.ts";
import type { StoreCard } from "../store/types.ts";
import { createPdf, PAGE, type Pdf, wrap } from "./pdf.ts";

const GREY = "#747474";
const GOLD = "#EBB349";
const right = PAGE.width - PAGE.margin;
const left = PAGE.margin;
/**
 * The lowest y at which a block may start. The footer lies 36 below it.
 */
const bottom = PAGE.height - 72;

export function statementPdf(card: StoreCard, statement: Statement) {
  const month = monthName(statement.from);
  const pdf = createPdf(`Estado de cuenta ${month}`);
  startPage(pdf, "Estado de cuenta", month);

  pdf.text(left, 130, `${card.ownerFirstName} ${card.ownerLastName}`, { size: 16, bold: true });
  pdf.text(left, 148, `Tarjeta ${card.description}  •••• ${card.number.slice(-4)}`, { colour: GREY });
  pdf.text(right, 130, `Del ${day(statement.from)} al ${day(statement.to)}`, { align: "right" });
  pdf.text(right, 148, `Límite de crédito ${pesos(card.limit)}`, { colour: GREY, align: "right" });

  // One point for each 100 pesos of purchases, rounded to the nearest: 1,250 pesos give 12.5,
  // shown as 13.
  const figures = [
    ["Compras", pesos(statement.purchases)],
    ["Pagos", pesos(statement.payments)],
    ["Reembolsos", pesos(statement.refunds)],
    ["Puntos ganados", Math.round(statement.purchases / 100).toLocaleString("es-MX")],
  ] as const;
  // Four boxes have three gaps of 8 between them, hence the 24. Another figure would need 32, or
  // the last box would pass the right margin.
  const width = (right - left - 24) / figures.length;
  figures.forEach(([label, figure], index) => {
    const x = left + index * (width + 8);
    pdf.box(x, 172, width, 56, "#F3F2F0");
    pdf.text(x + 12, 192, label, { size: 9, colour: GREY });
    pdf.text(x + 12, 214, figure, { size: 14, bold: true });
  });

  let y = tableHead(pdf, 264);
  for (const { date, store, department, financing, amount, type } of statement.transactions) {
    // Checked before a row is drawn, so no row is split. One that starts right at bottom still
    // fits: its rule lies at y + 22, above the footer at bottom + 36.
    if (y > bottom) {
      startPage(pdf, "Estado de cuenta", month);
      y = tableHead(pdf, 130);
    }
    // Every type but DEBIT lowers the debt on paper: an amount of 250 is printed with a minus sign
    // and in green.
    const credit = type !== "DEBIT";
    pdf.text(left, y, day(date));
    pdf.text(left + 64, y, `Marvosa ${store}`);
    pdf.text(left + 64, y + 13, `${department} · ${financing}`, { size: 8, colour: GREY });
    pdf.text(right, y, `${credit ? "-" : ""}${pesos(amount)}`, {
      align: "right",
      colour: credit ? "#37A10A" : undefined,
    });
    pdf.box(left, y + 22, right - left, 0.5, "#EBEAEA");
    y += 38;
  }
  // No row has moved y, so the note stands where the first row would.
  if (statement.transactions.length === 0)
    pdf.text(left, y, "Sin movimientos en este periodo.", { colour: GREY });
  return pdf.bytes();
}

export function contractPdf() {
  const pdf = createPdf("Contrato de la Tarjeta Marvosa");
  startPage(pdf, "Contrato de crédito", "Tarjeta Marvosa");
  let y = 132;
  const size = 10.5;
  clauses.forEach(([heading, ...paragraphs], index) => {
    // The empty string after each paragraph marks the gap below it. Lines are wrapped for this
    // size, so they have to be drawn in the same size to end at the margin.
    const lines = paragraphs.flatMap((paragraph) => [...wrap(paragraph, right - left, size), ""]);
    // A clause moves to the next page as a whole. The estimate counts 15 for the gaps too, though
    // they take 7, so it errs on the large side: five lines and one gap are estimated at 112 and
    // take 102.
    if (y + 22 + lines.length * 15 > bottom) {
      startPage(pdf, "Contrato de crédito", "Tarjeta Marvosa");
      y = 132;
    }
    pdf.text(left, y, `${index + 1}. ${heading}`, { size: 12, bold: true });
    y += 20;
    for (const line of lines) {
      pdf.text(left, y, line, { size });
      y += line ? 15 : 7;
    }
    y += 8;
  });
  return pdf.bytes();
}

/**
 * The page is added first, so that the drawing lands on it and pageCount already includes it in
 * the footer.
 */
function startPage(pdf: Pdf, title: string, subtitle: string) {
  pdf.addPage();
  pdf.box(0, 0, PAGE.width, 84, "#181818");
  pdf.box(0, 84, PAGE.width, 3, GOLD);
  pdf.text(left, 50, "M A R V O S A", { size: 18, bold: true, colour: "#FFFFFF" });
  pdf.text(right, 42, title, { size: 12, colour: "#FFFFFF", align: "right" });
  pdf.text(right, 58, subtitle, { colour: GOLD, align: "right" });
  pdf.text(left, PAGE.height - 36, "Documento de muestra, sin valor legal.", { size: 8, colour: GREY });
  pdf.text(right, PAGE.height - 36, `Página ${pdf.pageCount()}`, { size: 8, colour: GREY, align: "right" });
}

/**
 * Returns the y of the first row, 28 below the headings: a head at 264 puts it at 292, and one at
 * 130 on a later page at 158.
 */
function tableHead(pdf: Pdf, y: number) {
  pdf.text(left, y, "FECHA", { size: 8, colour: GREY });
  pdf.text(left + 64, y, "MOVIMIENTO", { size: 8, colour: GREY });
  pdf.text(right, y, "IMPORTE", { size: 8, colour: GREY, align: "right" });
  pdf.box(left, y + 8, right - left, 1, "#181818");
  return y + 28;
}

const pesos = (amount: number) => amount.toLocaleString("es-MX", { style: "currency", currency: "MXN" });
/**
 * A date without a time is parsed as midnight UTC. Formatted in Mexico's local time, the first of
 * March would show as the last day of February, so the zone is fixed here and in monthName.
 */
const day = (date: string) =>
  new Date(date).toLocaleDateString("es-MX", { day: "numeric", month: "short", timeZone: "UTC" });
/**
 * Spanish month names are lower case, so the first letter is raised for the title. The year is cut
 * from the text, which therefore has to begin with four digits of year.
 */
function monthName(date: string) {
  const name = new Date(date).toLocaleDateString("es-MX", { month: "long", timeZone: "UTC" });
  return `${name.charAt(0).toUpperCase()}${name.slice(1)} ${date.slice(0, 4)}`;
}

/**
 * Each entry is a heading followed by its paragraphs. contractPdf numbers them by position, so
 * inserting one renumbers those after it.
 */
const clauses = [
  [
    "Objeto",
    "Marvosa abre a nombre del titular una línea de crédito en pesos, que puede usar con su tarjeta en las tiendas, en la aplicación y en la tienda en línea.",
    "El límite de crédito se informa al entregar la tarjeta y en cada estado de cuenta. Sólo aumenta si el titular lo acepta.",
  ],
  [
    "Uso de la tarjeta",
    "La tarjeta es personal. El titular la firma al recibirla, cuida su número y su código de seguridad y no los comparte con nadie.",
    "Desde la aplicación puede apagar y encender la tarjeta en cualquier momento. Una tarjeta apagada no admite compras, pero sí pagos.",
  ],
  [
    "Tarjetas adicionales",
    "El titular puede pedir tarjetas para las personas que elija. Las compras de las tarjetas adicionales se cargan a su cuenta y cuentan para su límite.",
  ],
  [
    "Pagos",
    "El estado de cuenta cierra con el mes y se paga a más tardar el día 20 del mes siguiente. Si esa fecha es inhábil, el pago se recibe sin cargo el siguiente día hábil.",
    "El titular elige entre el pago mínimo, el pago mínimo más los meses sin intereses, el pago para no generar intereses y el saldo total.",
  ],
  [
    "Intereses y comisiones",
    "Los intereses se calculan sobre el saldo diario que queda después de la fecha límite de pago. Quien cubre el pago para no generar intereses no los paga.",
    "No hay comisión por apertura, por anualidad ni por reposición de la tarjeta.",
  ],
  [
    "Puntos y reembolso anual",
    "Cada compra genera Puntos Marvosa, con una vigencia de dos años. El titular los usa como dinero en cualquier tienda.",
    "Una vez al año recibe hasta el 3% de lo que compró durante el año anterior, como abono a su cuenta.",
  ],
  [
    "Robo o extravío",
    "El titular avisa de inmediato desde la aplicación o por teléfono. Desde ese momento no responde por las compras que haga otra persona.",
    "Una tarjeta reportada queda bloqueada y se repone en el área de Crédito de cualquier tienda.",
  ],
  [
    "Terminación",
    "El titular puede cancelar el contrato cuando quiera, sin costo, una vez cubierto el saldo. Quitar la tarjeta de la aplicación no cancela el contrato.",
  ],
] as const;
