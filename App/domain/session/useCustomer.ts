import { useQuery } from "@tanstack/react-query";
import { ocapi } from "../clients/ocapi";
import { CUSTOMER } from "./userQueries";

const QUARTER_OF_AN_HOUR = 900_000;

export const generateGetCustomerKey = (customerId?: string | null) => [...CUSTOMER, customerId];

/** The customer's record in the shop; null without a customer. A form that sends it back asks for a new one. */
export const useCustomer = (customerId?: string | null, { staleTime = QUARTER_OF_AN_HOUR } = {}) =>
  useQuery({
    queryKey: generateGetCustomerKey(customerId),
    queryFn: () => (customerId ? ocapi.getCustomer(customerId) : null),
    gcTime: QUARTER_OF_AN_HOUR,
    staleTime,
  });
