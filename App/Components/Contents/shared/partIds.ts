/** Names the parts of a member after the member: "hero" gives "hero_title", for the third item "hero_title#2". */
export const partIds = (testID?: string) => (part: string, index?: number) =>
  testID && `${testID}_${part}${index === undefined ? "" : `#${index}`}`;
