/*
 * Turns the shop API's customer into one with the app's field names: on the left stands the app's
 * name, on the right the API's.
 */
import type { ShopCustomer } from "@domain/clients/ocapi.types";
import { renameFields } from "@lib/pure/renameFields";

export const mapCustomerResponse = (body: Partial<ShopCustomer> | undefined) =>
  renameFields(body, {
    firstName: "first_name",
    lastName: "last_name",
    login: "login",
    enabled: "enabled",
    mobilePhone: "phone_mobile",
    homePhone: "phone_home",
    email: "email",
    id: "customer_id",
    customerNumber: "customer_no",
    gender: "gender",
    lastLogin: "last_login_time",
    previousLogin: "previous_login_time",
    previousVisit: "previous_visit_time",
    authType: "auth_type",
  });

/**
 * Derived from the mapping, so a field added there shows up here too.
 */
export type Customer = ReturnType<typeof mapCustomerResponse>;
