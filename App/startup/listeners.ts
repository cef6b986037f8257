// Modules load when they are first used. These listen to what happens before, or clear up after a former owner.
import "@domain/session/otherPages";
import "@domain/session/renewal";
import "@navigation/linking/ownAddresses";
import "@navigation/screenLoader";
import "@platform/pressKeys";
import "@storage/secure";
import "@domain/checkout/secureEntries";
