/*
 * Offers a button for each kind of toast; a press calls the ToastHelper method of that name with
 * its sample text.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { tailwind } from "@lib/pure/tailwind";
import { ToastHelper } from "@lib/ToastHelper";
import { View } from "react-native";
import { Button } from "../Button/Button";

/**
 * Each key has to name a ToastHelper method that accepts a text. A new entry gets its button
 * without further changes.
 */
const samples = {
  showResendCodeInfo: "Te enviamos otro código",
  info: "Tu pedido llega mañana",
  success: "Agregaste el producto a tu bolsa",
  textOnly: "Copiado",
  warning: "Quedan pocas piezas de este producto",
  debug: "302 /bag",
  error: "No pudimos guardar la dirección. Revisa los datos e inténtalo otra vez en unos minutos.",
} as const;

/**
 * Object.keys returns string[], so the cast is needed to index ToastHelper and samples.
 */
const kinds = Object.keys(samples) as (keyof typeof samples)[];

export default {
  group: "Toast",
  stories: {
    Variants: () => (
      <Story>
        <UseCase text="All kinds">
          <View style={tailwind`gap-2`}>
            {kinds.map((kind) => (
              <Button
                key={kind}
                variant="tertiary"
                title={kind}
                onPress={() => ToastHelper[kind](samples[kind])}
              />
            ))}
          </View>
        </UseCase>
      </Story>
    ),
  },
} satisfies StoryFile;
