/** The app strips every tag from this document before it reads it, so answers are plain text. */
export const faq = {
  askedQuestions: [
    {
      title: "Pedidos y envíos",
      data: [
        {
          q: "¿Cuánto tarda mi pedido?",
          a: "De 3 a 5 días hábiles a domicilio. Si recoges en tienda, está listo en 24 horas.",
        },
        { q: "¿Cuánto cuesta el envío?", a: "Nada: el envío es gratis en todo el país." },
        {
          q: "¿Puedo cambiar la dirección?",
          a: "Sí, mientras el pedido no haya salido. Escríbenos por la Línea Marvosa con tu número de pedido.",
        },
      ],
    },
    {
      title: "Cambios y devoluciones",
      data: [
        { q: "¿Cuánto tiempo tengo?", a: "30 días naturales desde que recibes tu pedido." },
        {
          q: "¿Necesito el ticket?",
          a: "No. Con tu número de pedido o la tarjeta con la que pagaste encontramos tu compra.",
        },
        { q: "¿Cuándo recibo mi dinero?", a: "En un máximo de 10 días hábiles, en la misma forma de pago." },
      ],
    },
    {
      title: "Pagos y promociones",
      data: [
        { q: "¿Qué formas de pago aceptan?", a: "Tarjeta Marvosa, tarjetas de crédito y débito, y PayPal." },
        {
          q: "¿Por qué no se aplica mi código?",
          a: "Revisa su vigencia y el monto mínimo. Algunos códigos solo valen para ciertos productos.",
        },
        {
          q: "¿Hay meses sin intereses?",
          a: "Sí. Las opciones aparecen al elegir tu tarjeta, antes de confirmar.",
        },
      ],
    },
    {
      title: "Tallas y productos",
      data: [
        { q: "¿Cómo elijo mi talla?", a: "Abre la guía de tallas en la página del producto." },
        {
          q: "¿Me avisan cuando vuelva un producto?",
          a: "Guárdalo en Favoritos. Ahí ves en cuanto está disponible de nuevo.",
        },
      ],
    },
    {
      title: "Mi cuenta",
      data: [
        {
          q: "Olvidé mi contraseña",
          a: "En Iniciar sesión toca ¿Olvidaste tu contraseña? y te enviamos un enlace.",
        },
        { q: "¿Cómo elimino mi cuenta?", a: "En Mi cuenta, Eliminar cuenta. El cambio es definitivo." },
      ],
    },
  ],
  messageUs: "Escríbenos",
  talkToUs: "Llámanos",
};
