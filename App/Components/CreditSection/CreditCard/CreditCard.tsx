/*
 * Chooses the face for a store card from its status and tier, and hands it the card's data at a
 * width of at most 358. When the owner's name is wanted, the details are fetched after the first
 * render. Until both parts of the name are there the face gets no ownerName and shows what it
 * would without one.
 */
import type { MarvosaCard } from "@domain/credit/MarvosaCard";
import { useCreditCardDetailsLazyQuery } from "@domain/credit/useCreditCardDetailsLazyQuery";
import { tailwind } from "@lib/pure/tailwind";
import { useEffect } from "react";
import { View } from "react-native";
import { CreditCardExpired } from "./CreditCardExpired";
import { CreditCardFrozen } from "./CreditCardFrozen";
import type { CardFaceProps } from "./cardFace.types";
import { CreditCardMarvosa, CreditCardOrbel, CreditCardVanta } from "./tierFaces";

type CreditCardProps = Pick<
  CardFaceProps,
  "cardData" | "onChangeSelectedCard" | "showShadow" | "isCovered"
> & {
  /** The word for the card's tier. */
  variant?: string | null;
  /** In place of the balances. */
  isShowOwnerName?: boolean;
};

/** A store card as its holder knows it. */
export function CreditCard({ variant, isShowOwnerName = false, ...props }: CreditCardProps) {
  const { id, cardStatus, cardType } = props.cardData;
  const { getCardDetails, detailsInfo } = useCreditCardDetailsLazyQuery(id);
  // The query is lazy: nothing is fetched for a card that doesn't ask for the name.
  useEffect(() => {
    if (isShowOwnerName) void getCardDetails();
  }, [isShowOwnerName, getCardDetails]);

  const { ownerFirstName, ownerLastName } = detailsInfo;
  // Both parts are needed. With "Ana" and no last name this is falsy, so the balances stay rather
  // than half a name.
  const hasOwner = isShowOwnerName && ownerFirstName && ownerLastName;
  const Face = faceOf(cardStatus, variant);
  return (
    <View style={tailwind`w-full max-w-[358px] self-center`}>
      <Face
        key={id} // A number that is shown doesn't stay so for the next card.
        isSecondary={cardType === "ADDITIONAL"}
        ownerName={hasOwner ? `${ownerFirstName} ${ownerLastName}` : undefined}
        {...props}
      />
    </View>
  );
}

/**
 * Status is looked at before tier, so a FROZEN card of the tier VANTA gets the frozen face. The
 * tier must match exactly: "vanta", null and unknown words all end at CreditCardMarvosa.
 */
function faceOf(status: MarvosaCard["cardStatus"], tier: CreditCardProps["variant"]) {
  if (status === "EXPIRED") return CreditCardExpired;
  if (status === "FROZEN" || status === "INACTIVE" || status === "BLOCKED") return CreditCardFrozen;
  if (tier === "ORBEL" || tier === "TELLARO") return CreditCardOrbel;
  return tier === "VANTA" ? CreditCardVanta : CreditCardMarvosa;
}
