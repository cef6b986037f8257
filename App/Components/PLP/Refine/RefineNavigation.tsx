/*
 * Builds a stack of screens in a navigation container of its own: the list of filters, the
 * category steps, and one screen for each other refinement that has values. The data comes in as
 * props and is handed down by render functions, so open screens follow new refinements. Saving,
 * showing results and clearing are callbacks passed to the screens, while the removal of a screen
 * is reported from here, through onLeave with its attribute id.
 */
import { AppConstants } from "@lib/AppConstants";
import { DefaultTheme, NavigationContainer, NavigationIndependentTree } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Routes } from "@routes/RootNavigation";
import { Colors } from "@themes/Colors";
import { useTranslation } from "react-i18next";
import { BackTitle } from "./BackTitle";
import { FilterDetail } from "./FilterDetail";
import { Filters } from "./Filters";
import { HeaderTitle } from "./HeaderTitle";
import { RefinementCategoryList } from "./RefinementCategoryList";
import type { Refinements, RefineParams } from "./refineParams";

const { REFINEMENT_CATEGORY_ID } = AppConstants;

/**
 * Created once, outside the component: a navigator made during render would be a new component
 * type each time, and React would remount it and lose the current screen.
 */
const Stack = createStackNavigator<RefineParams>();
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: Colors.white } };

type RefineNavigationProps = {
  refinements: Refinements;
  total: number;
  initialCategoryId?: string;
  loading: boolean;
  isImageSearchResults: boolean;
  onSavePress: () => void;
  onSeeAllPress: () => void;
  onCancelAllPress: () => void;
  /** A screen is left: what was chosen there and not saved is forgotten. */
  onLeave: (attributeId: string) => void;
};

/** The sheet's own screens. They know nothing of the app's, and the app's back button works in them first. */
export function RefineNavigation(props: RefineNavigationProps) {
  const { refinements, total, initialCategoryId, loading, isImageSearchResults } = props;
  const { onSavePress, onSeeAllPress, onCancelAllPress, onLeave } = props;
  const { t } = useTranslation();
  // Refinements without values get neither a row nor a screen. Both are made from this one array,
  // so a row can't lead to a route that isn't registered.
  const listed = refinements.filter(({ values }) => values?.length);

  // The independent tree is what allows a second container inside the app's own. The document
  // title is switched off so that moving between these screens leaves the browser tab's title
  // alone.
  return (
    <NavigationIndependentTree>
      <NavigationContainer theme={theme} documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name={Routes.Filters}>
            {({ navigation }) => (
              <>
                <HeaderTitle total={total} />
                <Filters
                  {...{ navigation, initialCategoryId, loading, isImageSearchResults }}
                  {...{ onSeeAllPress, onCancelAllPress }}
                  refinements={listed}
                />
              </>
            )}
          </Stack.Screen>
          <Stack.Screen
            name={Routes.RefinementCategoryList}
            listeners={{ beforeRemove: () => onLeave(REFINEMENT_CATEGORY_ID) }}
          >
            {(screen) => (
              <>
                <BackTitle title={t("plp.refinementCategory.title")} />
                <RefinementCategoryList {...screen} {...{ refinements, onSavePress, isImageSearchResults }} />
              </>
            )}
          </Stack.Screen>
          {listed.map((refinement) => {
            const { attributeId, label } = refinement;
            // The category has its own screen above, which can be pushed several times with
            // different params. The navigator ignores a null child.
            if (attributeId === REFINEMENT_CATEGORY_ID) return null;
            return (
              <Stack.Screen
                key={attributeId}
                name={attributeId}
                listeners={{ beforeRemove: () => onLeave(attributeId) }}
              >
                {({ navigation }) => (
                  <>
                    <BackTitle title={label} />
                    <FilterDetail {...{ navigation, refinement, onSavePress, isImageSearchResults }} />
                  </>
                )}
              </Stack.Screen>
            );
          })}
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
}
