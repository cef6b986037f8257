/** Runs the work while no other page of the same browser runs one of this name. */
export type InOnePage = <Result>(name: string, work: () => Promise<Result>) => Promise<Result>;
