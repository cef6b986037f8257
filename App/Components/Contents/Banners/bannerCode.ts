import type { CmsBanner } from "@domain/content";

/** What the content server sends in place of code. */
const NO_CODE = 'define([],function(){"use strict";});';

/** The component that a banner is delivered as. Most are a picture or a video. */
export function deliveryOf({ id, variants }: CmsBanner) {
  const { code, revision, signature, image, video } = variants?.[0] ?? {};
  if (!code || code === NO_CODE || (image && video)) return undefined;
  return { subject: `banner/${id}`, code, revision, signature };
}
