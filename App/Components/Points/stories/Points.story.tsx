/*
 * Shows the sections of the points screen with fixed sample data, one story for each. Most stories
 * are plain functions that return their element; the header needs a small component of its own, as
 * it can't open by itself. Presses on the other sections lead nowhere.
 */
import { Story, type StoryFile } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { tailwind } from "@lib/pure/tailwind";
import { useState } from "react";
import { View } from "react-native";
import { ConvertPointsSection } from "../ConvertPointsSection";
import { HeaderPointsSection } from "../HeaderPointsSection";
import { PointCardSection } from "../PointCardSection";
import { PointsOpportunitiesSection } from "../PointsOpportunitiesSection";
import { TotalPointsSection } from "../TotalPointsSection";

/**
 * Plays the owner of the header: it keeps the flag that the header just reads and flips it on each
 * press. Without scrollY the title keeps its full size of 20.
 */
function Selector() {
  const [isOpen, setOpen] = useState(false);
  return (
    <HeaderPointsSection
      value="Card *1234"
      isOpenCardSelector={isOpen}
      isOpenAndroidCardSelector={false}
      handleOpenSelector={() => setOpen(!isOpen)}
    />
  );
}

/**
 * Shared by both kinds, so that the two cards differ by `type` alone.
 */
const sample = { points: 1000, convertedPoints: 2000, handleOpenInfo: noop };

export default {
  group: "Points",
  stories: {
    ConvertPointsSection: () => (
      <Story>
        <View style={tailwind`mb-1 border`}>
          <ConvertPointsSection type="bonus" {...sample} />
        </View>
        <View style={tailwind`border`}>
          <ConvertPointsSection type="purchase" {...sample} />
        </View>
      </Story>
    ),
    HeaderPointsSection: () => <Selector />,
    PointCardSection: () => (
      <PointCardSection
        title="MIS DESEOS DE NAVIDAD CON MI TARJETA MARVOSA"
        description="No te pierdas todo lo que puedes hacer con tu tarjeta Marvosa"
        btnText="Discover"
        onPress={noop}
      />
    ),
    // No percentage is given, so the hint about the next refund stays out.
    PointsOpportunitiesSection: () => (
      <PointsOpportunitiesSection refunds={1000} expireDate="2023-06-30" missing={300} />
    ),
    TotalPointsSection: () => <TotalPointsSection totalPoints={3000} onPress={noop} />,
  },
} satisfies StoryFile;
