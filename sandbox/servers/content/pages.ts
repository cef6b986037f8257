/** Headings with their paragraphs; a list within a paragraph's place is a list of points. */
type Chapters = [heading: string, ...content: (string | string[])[]][];

/**
 * Keeps the parts in their order: a string becomes a paragraph and an array becomes one list. So
 * ["Pago", "Elige:", ["A", "B"]] gives the heading, one paragraph and a list of two points.
 * Nothing is escaped, which lets the texts carry links and anchors, so a literal ampersand or
 * angle bracket has to be written as an entity. The function must stand above the pages, because
 * they call it while the module loads.
 */
const html = (intro: string, chapters: Chapters) =>
  `<p>${intro}</p>${chapters
    .map(
      ([heading, ...content]) =>
        `<h2>${heading}</h2>${content
          .map((part) =>
            typeof part === "string"
              ? `<p>${part}</p>`
              : `<ul>${part.map((point) => `<li>${point}</li>`).join("")}</ul>`,
          )
          .join("")}`,
    )
    .join("")}`;

/**
 * The 3 to 5 working days for delivery, the 30 days for returns and the 10 working days for
 * refunds also stand in the questions and in the shipping and returns pages, so a new figure has
 * to be changed in all of them. In chapter 5 the second paragraph introduces the list after it,
 * and the order of the parts therefore matters. The numbers in the headings are plain text: adding
 * or removing a chapter means renumbering the later ones by hand.
 */
export const termsOfService = html(
  "Estos términos rigen tus compras en la app y en el sitio de Marvosa. Al hacer un pedido aceptas la versión vigente en ese momento.",
  [
    [
      "1. Tu cuenta",
      "Puedes comprar como invitado o con una cuenta. Para abrirla necesitas ser mayor de edad y darnos datos verdaderos. Cuida tu contraseña: lo que se haga con ella se considera hecho por ti hasta que nos avises.",
    ],
    [
      "2. Productos y precios",
      "Los precios están en pesos mexicanos e incluyen IVA. Las fotografías muestran el producto con la mayor fidelidad posible; el tono puede variar según tu pantalla.",
      "Si un precio contiene un error evidente, te avisamos antes de enviar el pedido y decides si lo conservas al precio correcto o lo cancelas sin costo.",
    ],
    [
      "3. Pedidos y pago",
      "Tu pedido queda confirmado cuando autorizamos el pago y recibes el correo con su número. Aceptamos Tarjeta Marvosa, tarjetas bancarias y PayPal. Los meses sin intereses aparecen antes de pagar, con las tarjetas que participan.",
    ],
    [
      "4. Envío y entrega",
      "Entregamos en todo el país de 3 a 5 días hábiles. El envío no tiene costo. También puedes recoger en tienda sin costo, con tu número de pedido y una identificación oficial.",
    ],
    [
      "5. Cambios y devoluciones",
      "Tienes 30 días naturales desde la entrega para cambiar o devolver un producto sin uso, con etiquetas y empaque. Reembolsamos a la misma forma de pago en un máximo de 10 días hábiles.",
      "Por higiene no aceptamos devoluciones de:",
      [
        "ropa interior y trajes de baño sin su protector;",
        "cosméticos y fragancias abiertos;",
        "alimentos y bebidas.",
      ],
    ],
    [
      "6. Garantía",
      "Todos los productos tienen al menos 90 días de garantía contra defectos de fabricación, además de la que ofrezca el fabricante. Preséntalos con el comprobante en cualquiera de nuestras tiendas.",
    ],
    [
      "7. Promociones y códigos",
      "Cada promoción indica su vigencia y los productos que participan. No se acumulan entre sí, salvo que se diga lo contrario. Un código sin vigencia no se puede reponer.",
    ],
    [
      "8. Ley aplicable",
      "Estos términos se rigen por las leyes de los Estados Unidos Mexicanos. La Procuraduría Federal del Consumidor es competente en la vía administrativa para resolver cualquier diferencia.",
    ],
  ],
);

/**
 * Chapter 3 puts a list straight after its heading, which html accepts because no paragraph is
 * required. Its three payments grow in scope: the minimum, the minimum with the period's
 * instalments, and all purchases of the period. The 90 days of chapter 6 run from the cut-off
 * date, as in the help topic on statements, and chapter 5 goes with the topic on lost cards, so
 * these texts should change together.
 */
export const cardTerms = html(
  "Resumen de las condiciones de tu Tarjeta Marvosa. El contrato completo está en la app, en Más opciones, Descargar contrato.",
  [
    [
      "1. Tu línea de crédito",
      "Asignamos tu límite según tu historial y tus ingresos comprobables. Puedes pedir que lo reduzcamos en cualquier momento; un aumento siempre requiere tu autorización.",
    ],
    [
      "2. Fecha de corte y de pago",
      "Tu estado de cuenta se genera cada mes. Tienes 20 días naturales desde el corte para pagar. Si ese día es inhábil, puedes hacerlo el siguiente día hábil sin recargo.",
    ],
    [
      "3. Tipos de pago",
      [
        "Pago mínimo: mantiene tu cuenta al corriente y genera intereses sobre el resto.",
        "Pago mínimo más meses sin intereses: cubre además las mensualidades del periodo.",
        "Pago para no generar intereses: cubre todas las compras del periodo.",
      ],
    ],
    [
      "4. Tarjetas adicionales",
      "Respondes por las compras hechas con las tarjetas adicionales que solicites. Puedes apagarlas o cancelarlas desde la app.",
    ],
    [
      "5. Robo o extravío",
      "Bloquea tu tarjeta desde la app o llama a la Línea Marvosa. No respondes por los cargos posteriores a tu reporte.",
    ],
    [
      "6. Aclaraciones",
      "Tienes 90 días naturales desde la fecha de corte para objetar un cargo. Mientras lo revisamos no tienes que pagarlo ni genera intereses.",
    ],
  ],
);

/**
 * The link in the introduction jumps to the id on the span in the fourth heading, so the two have
 * to keep the same name. The span can sit there because html puts a heading into its tag
 * unchanged. Strings that hold attributes are in single quotes, which spares escaping the double
 * quotes inside. The path for deleting an account is the one that the questions give.
 */
export const privacy = html(
  'Marvosa, con domicilio en Avenida de los Fresnos 120, Ciudad de México, es responsable del uso y la protección de tus datos personales. Conoce <a href="#derechos">tus derechos</a>.',
  [
    [
      "Qué datos usamos",
      [
        "De identificación y contacto: nombre, correo, teléfono y domicilios.",
        "De compra: pedidos, devoluciones, favoritos y formas de pago. No guardamos el código de seguridad de tus tarjetas.",
        "Del dispositivo: modelo, versión de la app y, si lo permites, ubicación y notificaciones.",
      ],
    ],
    [
      "Para qué los usamos",
      "Para entregar tus pedidos, cobrar, dar garantía, prevenir fraudes y atenderte. Con tu consentimiento, también para recomendarte productos y enviarte promociones; puedes retirarlo en Preferencias de suscripción.",
    ],
    [
      "Con quién los compartimos",
      "Con las empresas de mensajería, los bancos y los proveedores que procesan datos por nuestra cuenta, solo en la medida en que lo necesitan. No vendemos tus datos.",
    ],
    [
      '<span id="derechos">Tus derechos</span>',
      'Puedes pedir acceso a tus datos, corregirlos, cancelarlos u oponerte a su uso. Escribe a <a href="mailto:privacidad@marvosa.test">privacidad@marvosa.test</a> desde el correo de tu cuenta. Respondemos en un máximo de 20 días hábiles.',
    ],
    [
      "Eliminar tu cuenta",
      "En Mi cuenta, Eliminar cuenta. Conservamos únicamente lo que la ley nos obliga a guardar, como las facturas.",
    ],
    [
      "Cambios a este aviso",
      "Publicamos aquí cada cambio y te avisamos por correo cuando modifica para qué usamos tus datos.",
    ],
  ],
);

/**
 * The cart's first help row opens this page. Free pickup with an order number and an official
 * identification repeats chapter 4 of the terms, and the 24 hours repeat an answer in the
 * questions.
 */
export const shipping = html("Elige cómo recibir tu pedido antes de pagar.", [
  ["A domicilio", "De 3 a 5 días hábiles en todo el país. Es gratis."],
  [
    "Recoge en tienda",
    "Gratis y listo en 24 horas. Te avisamos por correo; lleva tu número de pedido y una identificación oficial. Lo guardamos 7 días.",
  ],
  ["Sin bajar de tu auto", "Estaciónate en la zona de entrega, avísanos desde tu pedido y te lo llevamos."],
]);

/**
 * The methods listed here also stand in chapter 3 of the terms and in the questions, so a new one
 * has to be added to all three. One code for each order fits chapter 7 of the terms, where
 * promotions don't add up unless they say so.
 */
export const payments = html("Tus pagos viajan cifrados y tu banco puede pedirte autorizarlos.", [
  ["Formas de pago", ["Tarjeta Marvosa", "Tarjetas de crédito y débito", "PayPal"]],
  [
    "Meses sin intereses",
    "Con Tarjeta Marvosa tienes hasta 18 meses, según tu nivel. Las promociones de otros bancos aparecen al elegir tu tarjeta.",
  ],
  ["Códigos de promoción", "Escríbelos en tu bolsa antes de pagar. Se aplica un código por pedido."],
]);

/**
 * The last part of the link is the slug "terms-of-service", a key of the table in contents.ts. The
 * conditions for the product, unused and with its tags and packaging, are those of chapter 5
 * there.
 */
export const returns = html("Tienes 30 días desde que recibes tu pedido.", [
  [
    "En tienda",
    "Lleva el producto sin uso, con etiquetas y empaque, y tu número de pedido. El cambio es inmediato.",
  ],
  ["Desde tu casa", "Pide la recolección en el detalle de tu pedido. Pasamos en 2 días hábiles, sin costo."],
  [
    "Tu reembolso",
    'Regresa a la misma forma de pago en un máximo de 10 días hábiles, según los <a href="/content/terms-of-service">términos y condiciones</a>.',
  ],
]);

/**
 * The points follow a parcel's way from payment to delivery, so a new step belongs at its place in
 * that order. The second chapter explains why tracking goes by parcel: one order can leave from
 * several stores. The link is a path without an origin, unlike the font address, which readable
 * writes in full.
 */
export const orderTracking = html('Sigue cada paquete desde <a href="/ordenes">Mis pedidos</a>.', [
  [
    "Los pasos de tu pedido",
    [
      "Confirmado: recibimos tu pago.",
      "En preparación: lo estamos empacando.",
      "En camino: ya puedes abrir el rastreo de la mensajería.",
      "Entregado o listo para recoger.",
    ],
  ],
  [
    "¿Llegó incompleto?",
    "Los productos pueden salir de tiendas distintas y llegar en paquetes separados. Cada uno tiene su rastreo.",
  ],
]);
