import { formatDistanceToNow } from "date-fns/formatDistanceToNow";
import { es } from "date-fns/locale/es";

/** "3 horas". Messages are written in Spanish, so their times are too. */
export const formatTimeAgo = (date: Date | number | string) => formatDistanceToNow(date, { locale: es });
