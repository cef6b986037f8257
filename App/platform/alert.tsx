import { Alert } from "react-native";
import type { AlertHostComponent, ShowAlert } from "./alert.types";

export const alert: ShowAlert = Alert.alert;

export const AlertHost: AlertHostComponent = () => null;
