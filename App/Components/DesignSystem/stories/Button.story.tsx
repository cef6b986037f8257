/*
 * Shows the button in its variants and states, one use case each. Small base objects are spread
 * into `samples`, whose entries the story draws in order, all with the check icon on the left.
 */
import { Story, type StoryFile, UseCase } from "@developer/storyKit";
import { Icons } from "@themes/Icons";
import { Button, type ButtonProps } from "../Button/Button";
import type { IconStyle } from "../Icon/RenderIcon";

/**
 * Functions, since the button passes the style in.
 */
const check = (style: IconStyle) => <Icons.CheckMark {...style} />;
const copy = (style: IconStyle) => <Icons.CardCopy {...style} />;

const primary: ButtonProps = { title: "Primary Button", variant: "primary" };
const loading: ButtonProps = { title: "Primary", variant: "primary", rightIcon: copy, loading: true };
const secondary: ButtonProps = { title: "Secondary Button", variant: "secondary" };
const tertiary: ButtonProps = { title: "Tertiary Button", variant: "tertiary" };
const error: ButtonProps = { title: "Error Button", variant: "error" };

/**
 * The key is caption and React key in one, so it must be unique. A later property wins in a
 * spread, which lets a state build on its base.
 */
const samples: Record<string, ButtonProps> = {
  Primary: { ...primary, rightIcon: copy },
  "Primary Disabled": { ...primary, disabled: true },
  "Primary Loading": loading,
  "Primary Loading and Disabled": { ...loading, disabled: true },
  Secondary: secondary,
  "Secondary Disabled": { ...secondary, disabled: true },
  "Secondary Loading": { ...secondary, loading: true },
  Tertiary: tertiary,
  "Tertiary Disabled": { ...tertiary, disabled: true },
  Error: error,
  "Error Disabled": { ...error, disabled: true },
};

export default {
  group: "Button",
  stories: {
    // leftIcon stands before the spread, so a sample could bring its own.
    Variants: () => (
      <Story>
        {Object.entries(samples).map(([text, props]) => (
          <UseCase key={text} text={text}>
            <Button leftIcon={check} {...props} />
          </UseCase>
        ))}
      </Story>
    ),
  },
} satisfies StoryFile;
