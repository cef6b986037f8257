/**
 * Texts that the content server doesn't know: names for screen readers, and what only the browser needs.
 * They are there from the start and stay when the server's texts arrive.
 */
export const ownTexts = {
  es: {
    _loading: "Cargando",
    _refresh: "Actualizar",
    "video.play": "Reproducir",
    "video.pause": "Pausar",
    "video.mute": "Silenciar",
    "video.unmute": "Activar el sonido",
    "video.fullScreen": "Pantalla completa",
    "video.position": "Avance del video",
    "video.showControls": "Mostrar los controles",
    "imageList.image": "Imagen {{number}}",
    "header.add": "Agregar",
    "header.searchByPhoto": "Buscar con una foto",
    "header.share": "Compartir",
  },
  en: {
    _loading: "Loading",
    _refresh: "Refresh",
    "video.play": "Play",
    "video.pause": "Pause",
    "video.mute": "Mute",
    "video.unmute": "Unmute",
    "video.fullScreen": "Full screen",
    "video.position": "Video position",
    "video.showControls": "Show the controls",
    "imageList.image": "Picture {{number}}",
    "header.add": "Add",
    "header.searchByPhoto": "Search with a photo",
    "header.share": "Share",
  },
};
