/*
 * Binds each tier to its header, picture and colours. The faces pass their props to TierFace and
 * the headers to TierHeader, so the tiers differ only in the values given here.
 */
import type { CardFaceProps, CardHeaderProps } from "./cardFace.types";
import { TierFace } from "./TierFace";
import { TierHeader } from "./TierHeader";

/**
 * The header is declared further down. That works because it is read when the face renders, after
 * the module has loaded.
 */
export const CreditCardOrbel = (props: CardFaceProps) => (
  <TierFace
    {...props}
    Header={CreditCardOrbelHeader}
    picture="orbelCardBackground"
    ground="bg-[#1B3F49]"
    bandGround="bg-[#E4DCCD]"
    ink="text-white"
  />
);

/**
 * No ink is given, so the name doesn't take the white of the face below, which would be faint on
 * this light band.
 */
export const CreditCardOrbelHeader = (props: CardHeaderProps) => (
  <TierHeader {...props} pill="bg-white-alpha-50" />
);

export const CreditCardVanta = (props: CardFaceProps) => (
  <TierFace
    {...props}
    Header={CreditCardVantaHeader}
    picture="vantaCardBackground"
    ground="bg-[#1D1C1C]"
    bandGround="bg-[#3A3734]"
    ink="text-white"
  />
);

/**
 * The band is dark here, so the pill and the name both get white text.
 */
export const CreditCardVantaHeader = (props: CardHeaderProps) => (
  <TierHeader {...props} pill="bg-black/40" ink="text-white" />
);

/**
 * Also the face for a tier that is null or not known.
 */
export const CreditCardMarvosa = (props: CardFaceProps) => (
  <TierFace
    {...props}
    Header={CreditCardMarvosaHeader}
    picture="marvosaCardBackground"
    ground="bg-[#F1E8DE]"
    bandGround="bg-[#DCCAB8]"
    ink="text-black"
  />
);

/** Its picture bears the name of the card. */
export const CreditCardMarvosaHeader = (props: CardHeaderProps) => (
  <TierHeader {...props} pill="bg-white-alpha-20" isNameInPicture />
);
