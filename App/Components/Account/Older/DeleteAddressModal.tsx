/*
 * Shows a question over the dimmed screen and reports the answer through one of two callbacks.
 * Whether it is visible is entirely up to the owner, so both callbacks have to lead to isVisible
 * becoming false.
 */
import { tailwind } from "@lib/pure/tailwind";
import { Colors } from "@themes/Colors";
import { Modal, View } from "react-native";
import { Button } from "../../DesignSystem/Legacy/Button";
import { Text } from "../../DesignSystem/Text/Text";

type DeleteAddressModalProps = { isVisible: boolean; onDeleteAddress: () => void; onCancel: () => void };

/** Asks before an address is deleted. It stays until its owner hides it. */
export function DeleteAddressModal({ isVisible, onDeleteAddress, onCancel }: DeleteAddressModalProps) {
  // The modal must be transparent for the half-dark layer to let the screen show through. It names
  // both orientations because iOS otherwise keeps a modal upright. The handlers are wrapped so
  // that the owner's callbacks do not receive the press event.
  return (
    <Modal
      transparent
      animationType="fade"
      visible={isVisible}
      supportedOrientations={["portrait", "landscape"]}
      aria-label="Delete Address"
    >
      <View style={tailwind`flex-1 items-center justify-center bg-black/40 p-4`}>
        <View style={tailwind`w-full max-w-90 gap-4 rounded-[15px] border border-border bg-white p-5`}>
          <Text role="heading" fontWeight="medium" className="text-center text-lg">
            Delete Address
          </Text>
          <Text className="mb-2 text-center">Are you sure you want to delete this address?</Text>
          <Button
            title="YES. DELETE IT"
            buttonStyle={{ backgroundColor: Colors.red }}
            onPress={() => onDeleteAddress()}
          />
          <Button title="NO, CANCEL IT" type="outline" onPress={() => onCancel()} />
        </View>
      </View>
    </Modal>
  );
}
