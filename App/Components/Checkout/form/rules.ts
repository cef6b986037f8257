/*
 * Builds the validation rules that checkout forms share, each with the field's label in its
 * messages.
 */
import AppConfig from "@config/appConfig";
import { regexp } from "@lib/pure/regexp";
import { string } from "yup";

export const required = (label: string) => string().required(`${label} is required`);

/**
 * `required` comes first so that an empty phone is reported as missing and not as lacking digits.
 * The 10 in the last message is plain text: change it along with the configured minimum.
 */
export const phoneNumber = (label: string) =>
  required(label)
    .matches(regexp.onlyDigits, `${label} requires digits to be entered`)
    .min(AppConfig.phoneLength.min, `${label} requires at least 10 digits to be entered`);
