// Modules load when they are first used. These listen to what happens before.
import "@domain/session/unauthorizedHandling";
import "@navigation/session/cardSignIn";
import "@platform/pressKeys";
