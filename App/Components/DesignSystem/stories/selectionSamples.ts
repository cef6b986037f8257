const message = "Consectetur adipiscing elit, sed do eiusmod tempor incididunt.";

/** The states that the stories of the checkbox and of the radio button share. */
export const selectionSamples = (checked: string) => ({
  Default: {},
  Required: { required: true },
  [checked]: { checked: true },
  [`Required and ${checked}`]: { required: true, checked: true },
  "Default with additional message": { message },
  Error: { message, error: true },
  [`${checked} Error`]: { message, checked: true, error: true },
  Disabled: { message },
});
