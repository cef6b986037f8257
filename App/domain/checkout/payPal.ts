/*
 * Offers the PayPal calls for a token, an order and its capture as mutations. Each keeps what it
 * got: the token and the order's id as secure entries, the capture in the query cache.
 */
import { useMutation } from "@tanstack/react-query";
import { forAsker } from "../clients/forAsker";
import { queryClient } from "../queryClient";
import { type PaypalPurchase, paypalApi } from "./paypalApi";
import { SecureEntries, writeSecureEntry } from "./secureEntries";

export const useGetPaypalTokenMutation = () =>
  useMutation({
    mutationFn: () => forAsker(() => paypalApi.getPaypalToken()),
    onSuccess(answer) {
      // Without a token in the answer nothing is written, and an entry from before stays as it is.
      if (answer?.access_token) writeSecureEntry(SecureEntries.paypalToken, answer.access_token);
    },
  });

export const usePostPaypalOrderMutation = () =>
  useMutation({
    mutationFn: (purchase: PaypalPurchase) => forAsker(() => paypalApi.postCreatePaypalOrder(purchase)),
    onSuccess(order) {
      // Only the id is stored; the caller gets the whole order from the mutation.
      if (order?.id) writeSecureEntry(SecureEntries.paypalOrderId, order.id);
    },
  });

export const usePostCapturePaypalOrderMutation = () =>
  useMutation({
    mutationFn: (order: { orderId: string }) => forAsker(() => paypalApi.postCapturePaypalOrder(order)),
    onSuccess(capture) {
      // `forAsker` may give nothing when nobody waits any more; then the cache isn't touched.
      if (capture) queryClient.setQueryData(["currentPaypalUser"], capture);
    },
  });
