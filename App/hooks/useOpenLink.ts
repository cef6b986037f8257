import { openUrl } from "@lib/links/openUrl";
import { useLinkTo } from "@react-navigation/native";
import { currentRedirects } from "@routes/linking/redirects";
import { LINKING_PREFIXES, stringHasScheme, urlToPath } from "@routes/linking/urlToPath";
import { Routes } from "@routes/RootNavigation";

type Navigation = { navigate(name: typeof Routes.CommonWebView, params: { uri: string }): void };

/** The one way in which content opens links: web pages inside the app, its own links as screens, others outside. */
export function useOpenLink(navigation: Navigation) {
  const linkTo = useLinkTo();
  return async (link: string) => {
    if (!URL.canParse(link)) return;
    const isWebPage = stringHasScheme(link) && /^https?:/i.test(link);
    if (isWebPage) return navigation.navigate(Routes.CommonWebView, { uri: link });
    if (!LINKING_PREFIXES.some((prefix) => link.startsWith(prefix))) return openUrl(link);
    linkTo(urlToPath(link, currentRedirects()).navigationPath.replace(/^\/?/, "/"));
  };
}
