/**
 * Holds the help topics for cards, from which three places draw. The Help screen turns each topic
 * into a row with the key as its label and the path as the component to open; texts.ts turns the
 * key into the row's wording, from es or en; the sections are the body of the page, written in
 * Spanish only. A section may leave out any of its fields: the one on statements opens with steps
 * alone, and the last one on turning a card off is a single text. Keys have to be unique, because
 * a repeated one would overwrite the earlier wording.
 */
export type Section = { heading?: string; text?: string; steps?: string[] };

/** Each topic is a row of the help screen, whose text is the key's, and a delivered page behind it. */
export const helpTopics: { key: string; path: string; es: string; en: string; sections: Section[] }[] = [
  {
    key: "credit.help.Card1",
    path: "Components/Help/AddCard",
    es: "Agregar mi tarjeta a la app",
    en: "Add my card to the app",
    sections: [
      {
        text: "Ten a la mano tu tarjeta y el celular que registraste al solicitarla.",
        steps: [
          "Entra a Mi Tarjeta y toca Agregar tarjeta.",
          "Escribe el número, la fecha de vencimiento y el código de seguridad.",
          "Confirma con el código que te enviamos por mensaje de texto.",
        ],
      },
      {
        heading: "¿No te llega el código?",
        text: "Espera dos minutos y pide uno nuevo. Si cambiaste de número, actualízalo en cualquiera de nuestras tiendas con una identificación oficial.",
      },
    ],
  },
  {
    key: "credit.help.Card2",
    path: "Components/Help/PayCard",
    es: "Pagar mi tarjeta",
    en: "Pay my card",
    sections: [
      {
        text: "Puedes pagar con cualquier tarjeta de débito emitida en México.",
        steps: [
          "En Pagos, elige la tarjeta que quieres pagar.",
          "Selecciona el pago mínimo, el pago para no generar intereses u otra cantidad.",
          "Captura tu tarjeta de débito y autoriza el cargo con tu banco.",
        ],
      },
      {
        heading: "¿Cuándo se refleja?",
        text: "Tu saldo se actualiza en cuanto el banco autoriza el pago. Guarda el número de operación que aparece al final.",
      },
    ],
  },
  {
    key: "credit.help.Card3",
    path: "Components/Help/LostCard",
    es: "Perdí mi tarjeta o me la robaron",
    en: "My card was lost or stolen",
    sections: [
      {
        text: "Repórtala de inmediato: desde ese momento nadie puede comprar con ella.",
        steps: [
          "Abre la tarjeta y toca Más opciones.",
          "Elige Bloquear tarjeta e indica si fue robo o extravío.",
          "Recoge tu reposición en el módulo de crédito de tu tienda.",
        ],
      },
      {
        heading: "¿Solo no la encuentras?",
        text: "Apágala mientras la buscas. Un bloqueo por robo o extravío no se puede deshacer.",
      },
    ],
  },
  {
    key: "credit.help.Card4",
    path: "Components/Help/TurnOffCard",
    es: "Apagar y encender mi tarjeta",
    en: "Turn my card off and on",
    sections: [
      {
        text: "Una tarjeta apagada rechaza compras nuevas. Tus pagos, puntos y meses sin intereses siguen igual.",
        steps: [
          "Abre la tarjeta.",
          "Toca Apagar tarjeta y confirma.",
          "Para volver a usarla, toca Encender tarjeta.",
        ],
      },
      { text: "Espera un minuto entre apagarla y encenderla." },
    ],
  },
  {
    key: "credit.help.Card5",
    path: "Components/Help/Points",
    es: "Usar mis puntos",
    en: "Use my points",
    sections: [
      {
        text: "Ganas puntos con cada compra que pagas con tu Tarjeta Marvosa. Úsalos como dinero en caja, completos o en parte.",
      },
      {
        heading: "Vigencia",
        text: "En la sección Puntos ves cuántos están por vencer y la fecha límite para aprovecharlos.",
      },
    ],
  },
  {
    key: "credit.help.Card6",
    path: "Components/Help/Statements",
    es: "Consultar mi estado de cuenta",
    en: "See my statement",
    sections: [
      {
        steps: [
          "Abre la tarjeta y toca Estados de cuenta.",
          "Elige el mes que quieres consultar.",
          "Descarga el PDF o compártelo desde la vista previa.",
        ],
      },
      {
        heading: "¿Ves un cargo que no reconoces?",
        text: "Tienes 90 días a partir de la fecha de corte para aclararlo. Escríbenos por la Línea Marvosa.",
      },
    ],
  },
];
