export { CreditCard } from "./CreditCard";
