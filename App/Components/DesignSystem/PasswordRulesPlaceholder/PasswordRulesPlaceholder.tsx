/*
 * Checks the password against the shared table on each render and lists the five rules with a sign
 * and a colour. Nothing is stored: the form's value and touched flag decide everything. A met rule
 * is green at once, an unmet one turns from grey to red only when `unmetColor` allows it.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Icons } from "@themes/Icons";
import type { FieldMetaProps } from "formik";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { Text } from "../Text/Text";
import { passwordRegex } from "./passwordRegex";

type Props = { passwordMetaProps: Pick<FieldMetaProps<string>, "value" | "touched"> };

/** The password rules, ticked off while the customer types. */
export function PasswordRulesPlaceholder({ passwordMetaProps: { value, touched } }: Props) {
  const { t } = useTranslation();
  const { minLength, number, uppercase, lowercase, specialCharacter } = passwordRegex;
  // The patterns have no `g` flag, so `test` remembers no position and gives the same answer on
  // each render. The translated text is also the key of its row, so no two rules may read the
  // same.
  const rules = [
    { text: t("form.validation.error.minLength", { min: minLength }), isMet: value.length >= minLength },
    { text: t("form.validation.error.hasNumber", { min: 1 }), isMet: number.test(value) },
    { text: t("form.validation.error.uppercase", { min: 1 }), isMet: uppercase.test(value) },
    { text: t("form.validation.error.lowercase", { min: 1 }), isMet: lowercase.test(value) },
    { text: t("form.validation.error.specialCharacter", { min: 1 }), isMet: specialCharacter.test(value) },
  ];
  // An empty value is falsy and stays grey even when touched. "abc" is grey while the field is
  // untouched and red for its missing rules afterwards.
  const unmetColor = value && touched ? "text-service-error" : "text-disabled-text";

  return (
    <View style={tailwind`mb-4`}>
      <Text className="mb-2 text-xs text-gray15">{t("passwordRulesPlaceholder.title")}</Text>
      <View role="list">
        {rules.map(({ text, isMet }) => (
          <View key={text} role="listitem" accessible style={tailwind`flex-row items-center py-2`}>
            {/* Screen readers speak the signs in the customer's language. */}
            <View role="img" aria-label={isMet ? "✓" : "✗"} style={tailwind`mr-2`}>
              {isMet ? <Icons.CheckmarkInEllipse /> : <Icons.Ellipse style={tailwind.style(unmetColor)} />}
            </View>
            <Text className={["shrink text-xs", isMet ? "text-green2" : unmetColor]}>{text}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}
