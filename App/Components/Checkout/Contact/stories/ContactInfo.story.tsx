/*
 * Shows the contact form, section and sheet as stories; `SheetOpener` stands in as the owner that
 * the sheet needs to be opened.
 */
import { defaultStory, SheetOpener, type StoryFile } from "@developer/storyKit";
import { ContactInfoForm } from "../ContactInfoForm";
import { ContactInfoSection } from "../ContactInfoSection";
import { ContactInfoSheet } from "../ContactInfoSheet";

export default {
  group: "Checkout",
  stories: {
    ContactInfoForm: defaultStory(<ContactInfoForm />),
    ContactInfoSection: defaultStory(<ContactInfoSection email="ana@marvosa.test" phone="+123456" />),
    ContactInfoSheet: defaultStory(<SheetOpener of={ContactInfoSheet} />),
  },
} satisfies StoryFile;
