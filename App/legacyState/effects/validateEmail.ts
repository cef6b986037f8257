const words = /[^\s"(),.:;<>@[\\\]]+/.source;
const localPart = `(${words}(\\.${words})*|".+")`;
const domain = "(\\[\\d{1,3}(\\.\\d{1,3}){3}\\]|([a-z\\d-]+\\.)+[a-z]{2,})";
const email = new RegExp(`^${localPart}@${domain}$`, "i");

/** Tells an e-mail address from a login name. */
export const validateEmail = (text: string) => email.test(text);
