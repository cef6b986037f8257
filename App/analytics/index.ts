export { AnalyticsProvider, useAnalytics } from "./AnalyticsProvider";
export { AnalyticsScreenNames } from "./AnalyticsScreenNames";
export { analyticsEvents } from "./analyticsEvents";
export { formatProductItemForAnalytics } from "./formatProductItemForAnalytics";
