/*
 * Turns the attributes of one section into elements: the entry labelled "longDescription" becomes
 * a Detail over the full width, and the others become rows of label and HTML value. Each value
 * measures its own box before its HTML is rendered.
 */
import type { DisplayTemplate } from "@domain/content";
import { useLayout } from "@hooks/useLayout";
import { tailwind } from "@lib/pure/tailwind";
import { View } from "react-native";
import { HTMLRenderer } from "../../Contents/HTMLRenderer";
import { Text } from "../../DesignSystem/Text/Text";
import { Detail } from "../Gallery/Detail";
import type { ProductInfoSection } from "./infoSections";

type ContentProps = { section: ProductInfoSection; template?: DisplayTemplate };

/** The facts of one section: long texts as they stand, all others beside their names. */
export function Content({ section, template }: ContentProps) {
  const look = template?.pdp?.infoAccordion;
  // A section whose specAttributes are null yields undefined, which renders nothing.
  return section.specAttributes?.map(({ label, value }, index) =>
    label === "longDescription" ? (
      <Detail
        key={label}
        aria-label={section.group ?? undefined}
        description={value ?? ""}
        template={template}
      />
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a label may stand twice
      <View key={index} style={tailwind`flex-row py-2`}>
        <Text fontWeight="medium" className={["mr-4 flex-1 text-xs", look?.specLabel]}>
          {label}
        </Text>
        <Value html={value} fontFamily={look?.webviewTagStyle?.fontFamily} />
      </View>
    ),
  );
}

/**
 * The outer View is there even without a value: it keeps the columns aligned and reports the
 * width, without which the HTML is not rendered.
 */
function Value({ html, fontFamily }: { html: string | null; fontFamily?: string }) {
  const { width, onLayout } = useLayout();
  return (
    <View style={styles.value} onLayout={onLayout}>
      {!!html && width > 0 && <HTMLRenderer source={{ html }} contentWidth={width} fontFamily={fontFamily} />}
    </View>
  );
}

/**
 * Against the label's flex-1, the value gets three of four parts of the row's free width.
 */
const styles = { value: { flex: 3 } };
