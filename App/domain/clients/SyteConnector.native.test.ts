/*
 * Sends a photo through an axios adapter that fails at once, and checks that the body reached it
 * as an object with the bare Base64 text.
 */
import axios from "axios";
import { SyteConnector } from "./SyteConnector";

test("a phone's network gets a photo in the form that it decodes itself", async () => {
  const send = jest.fn().mockRejectedValue(new Error("offline"));
  // Set before the connector is made, because `axios.create` takes over the defaults of that
  // moment.
  axios.defaults.adapter = send;
  const syte = new SyteConnector({ baseURL: "https://visual.test", accountId: "1", signature: "2" });
  await expect(syte.getVisualSearchOffers({ imageBase64: "data:image/jpeg;base64,/9j/" })).rejects.toMatch(
    "Sorry",
  );
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ data: { base64: "/9j/" } }));
});
