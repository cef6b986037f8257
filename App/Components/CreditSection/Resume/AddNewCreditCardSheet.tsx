/*
 * Shows a form for a card in a sheet that its owner opens through a ref, and hands the typed
 * values to onSave. The fields are controlled: each keystroke goes into state, and saving reads
 * number, name and code from there. A second sheet, opened from the button in the code field,
 * explains that code and leaves the form as it is. Nothing is sent or stored here; what becomes of
 * the card is up to the receiver of onSave.
 */
import { AppConstants } from "@lib/AppConstants";
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Icons } from "@themes/Icons";
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import MaskInput from "react-native-mask-input";
import { CVVInfoSheet } from "../../CreditPayments/CVVInfoSheet";
import { getCreditPaymentCardIconByNumber } from "../../CreditPayments/cardIcons";
import { Button } from "../../DesignSystem/Button/Button";
import { CloseButton } from "../../DesignSystem/HeaderButton/CloseButton";
import { InfoButton } from "../../DesignSystem/InfoButton/InfoButton";
import PageSheet, { type PageSheetHandle } from "../../DesignSystem/PageSheet/PageSheet";
import { Text } from "../../DesignSystem/Text/Text";
import { TextInput } from "../../DesignSystem/TextInput/TextInput";

type NewCreditCard = { cardNumber: string; nameOnCard: string; cvv: string };

type AddNewCreditCardSheetProps = {
  ref?: Ref<PageSheetHandle>;
  onSave?: (card: NewCreditCard) => void;
};

/**
 * Both the visible heading and the name that a screen reader gives the dialog, so the two can't
 * drift apart.
 */
const TITLE = "Add Marvosa Card";
/** From here on the first digit tells the brand. */
const DIGITS_OF_BRAND = 4;

/** Takes a card as it was typed. What was typed is still there after the sheet was closed. */
export function AddNewCreditCardSheet({ ref, onSave }: AddNewCreditCardSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<PageSheetHandle>(null);
  // The help sheet is a sibling of the form's sheet, not its child, and has a handle of its own:
  // closing the help doesn't close the form.
  const codeInfo = useRef<PageSheetHandle>(null);
  // Passes PageSheet's own handle on to the owner. React attaches the refs of children before it
  // runs this for the parent, so a handle set on mounting is there by then; the cast only drops
  // the null from the type. Without a dependency list it is passed on anew after each render.
  useImperativeHandle(ref, () => sheet.current as PageSheetHandle);

  // Kept in this component and not inside the sheet's content, so closing the sheet doesn't touch
  // it; unmounting does. It holds bare digits, and the icon counts on that: at "604" there is
  // none, at "6048" it is looked up by "6".
  const [cardNumber, setCardNumber] = useState("");
  const [nameOnCard, setNameOnCard] = useState("");
  const [cvv, setCVV] = useState("");

  // The mask input reports the text twice, with the mask and without. Only the second is kept:
  // "6048 11a0" becomes "6048110".
  const handleOnCardNumberChange = (_masked: string, digits: string) => setCardNumber(digits);
  const close = () => sheet.current?.close();
  // The values are reported before the sheet closes, and it closes without waiting for what onSave
  // does. The button needs a number and nothing else, so name and code can be empty strings here.
  const save = () => {
    onSave?.({ cardNumber, nameOnCard, cvv });
    close();
  };

  return (
    <>
      <PageSheet
        ref={sheet}
        withHandle={false}
        aria-label={TITLE}
        scrollViewProps={{ contentContainerStyle: tailwind`grow` }}
      >
        <View style={tailwind`grow p-4 pb-14`}>
          <View style={tailwind`grow`}>
            <View style={tailwind`mb-7 flex-row items-center justify-between`}>
              <Text role="heading" className="text-sm uppercase">
                {TITLE}
              </Text>
              <CloseButton disableSpaceRight onPress={close} />
            </View>
            <TextInput
              required
              label="Card Number"
              helperText="16 digits, no dashes or spaces"
              error="Please enter the 16 digits"
              value={cardNumber}
              onChange={handleOnCardNumberChange}
              inputComponent={MaskInput}
              inputProps={{ mask: AppConstants.CREDIT_CARD_INPUT_MASK, placeholderFillCharacter: "" }}
              rightIcon={() =>
                cardNumber.length >= DIGITS_OF_BRAND && getCreditPaymentCardIconByNumber(cardNumber[0])
              }
              containerClassName="mb-10"
            />
            <TextInput
              required
              label="Name on Card"
              value={nameOnCard}
              onChange={setNameOnCard}
              containerClassName="mb-6"
            />
            <View style={tailwind`mb-5 flex-row`}>
              <Text className="mr-0.5 text-xs">Expiry Date</Text>
              <Icons.RequiredDot color={Colors.accent} />
            </View>
            <View style={tailwind`mb-5 flex-row gap-4`}>
              <ExpiryBox name="Month" />
              <ExpiryBox name="Year" />
            </View>
            <TextInput
              required
              label="CVV/CVC"
              value={cvv}
              onChange={setCVV}
              inputProps={{ maxLength: 3, secureTextEntry: true, keyboardType: "numeric" }}
              rightIcon={({ color }) => (
                <InfoButton
                  title={t("card.securityCodeHelp")}
                  color={color}
                  onPress={() => codeInfo.current?.open()}
                  testID="add-card-cvv-info-button"
                />
              )}
              containerClassName="mb-5 w-32"
            />
          </View>
          <Button title="Save" disabled={!cardNumber} onPress={save} />
        </View>
      </PageSheet>
      <CVVInfoSheet ref={codeInfo} onClose={() => codeInfo.current?.close()} />
    </>
  );
}

const ExpiryBox = ({ name }: { name: string }) => (
  <View style={tailwind`flex-1 flex-row items-center justify-between border-b border-border pb-1`}>
    <Text className="text-sm">{name}</Text>
    <Icons.ChevronDown color={Colors.black} />
  </View>
);
