import type { ComponentProps } from "react";
import { Button } from "../../DesignSystem/Legacy/Button";

export type ButtonSubmitProps = ComponentProps<typeof Button>;

type SubmitButtonProps = Omit<ButtonSubmitProps, "disabled"> & {
  form: { isValid: boolean; dirty: boolean; submitForm: () => unknown };
  /** The caller's: laid over the button's own, but `disabled` can only add to the form's rule. */
  buttonSubmitProps?: ButtonSubmitProps;
};

/** Submits a checkout form, once all its values are good and any differs from those it started with. */
export function SubmitButton({ form, buttonSubmitProps, ...button }: SubmitButtonProps) {
  return (
    <Button
      onPress={() => form.submitForm()}
      {...button}
      {...buttonSubmitProps}
      disabled={buttonSubmitProps?.disabled || !form.isValid || !form.dirty}
    />
  );
}
