/*
 * Shows the address pieces of the account in the story viewer, with made-up data and handlers that
 * do nothing. Most are plain elements wrapped by defaultStory; those that need a background or
 * padding setting, or several cases, build their Story by hand. The Address shown is the one from
 * the Map folder.
 */
import { Address } from "@components/Map/Address";
import { defaultStory, Story, type StoryFile, UseCase } from "@developer/storyKit";
import { noop } from "@lib/pure/noop";
import { useState } from "react";
import { Button } from "react-native";
import { AddressContent } from "../Older/AddressContent";
import { DeleteAddressModal } from "../Older/DeleteAddressModal";
import { Location } from "../Older/Location";
import { SearchAddressBar } from "../Older/SearchAddressBar";

/**
 * Shared by the Address and AddressContent stories, so a change here shows in both.
 */
const address = {
  addressLine1: "350 Sample Street",
  addressLine2: "Suite 12",
  addressType: "type",
  city: "Springfield",
  fullName: "Ann Sample",
  firstName: "Ann",
  lastName: "Sample",
  postalCode: "62701",
};

/**
 * The modal's visibility belongs to its owner, so the story needs a component that keeps the
 * state. Cancelling sets it back to false; onDeleteAddress is a noop and leaves it as it is.
 */
function Deleting() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button title="Open modal" onPress={() => setVisible(true)} />
      <DeleteAddressModal isVisible={isVisible} onDeleteAddress={noop} onCancel={() => setVisible(false)} />
    </>
  );
}

export default {
  group: "Account",
  stories: {
    Address: defaultStory(<Address address={address} />),
    AddressContent: () => (
      <Story>
        <UseCase text="Default" noBackground>
          <AddressContent
            title="Test"
            recipient={address.fullName}
            address="350 Sample Street, Springfield, IL"
            country="United States"
            phoneNumber="217-555-0142"
            isPrimaryAddress
            addressObject={address}
            onEditAddress={noop}
            onPrimaryAddressToggle={noop}
            onRemoveAddress={noop}
          />
        </UseCase>
      </Story>
    ),
    DeleteAddressModal: defaultStory(<Deleting />),
    // The second address is long on purpose, to show what happens to text beyond two lines, and it
    // has the bottom border switched on.
    Location: () => (
      <Story>
        <UseCase text="Default" noPad>
          <Location address="Some address" />
        </UseCase>
        <UseCase text="Longer than two lines, with a border" noPad>
          <Location
            address="350 Sample Street, Suite 12, between the old harbour and the market hall, Springfield, Illinois 62701, United States"
            showBorderBottom
          />
        </UseCase>
      </Story>
    ),
    SearchAddressBar: defaultStory(<SearchAddressBar onSearchAddress={noop} />),
  },
} satisfies StoryFile;
