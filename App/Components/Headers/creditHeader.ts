import { type CreditHeaderConfig, creditRootConfig, creditStackHeaderOptions } from ".";

type HeaderProps = Parameters<typeof creditRootConfig>[0];

/** For `options` of a store-card screen: help and messages stand at the right. */
export const creditHeader = (config: CreditHeaderConfig) => (props: HeaderProps) =>
  creditStackHeaderOptions({ ...creditRootConfig(props), ...config });

/** The screen itself shows its title, larger. */
export const untitled = creditHeader({ hideTitle: true, titleAlignLeft: false, backButtonLikeBack: true });
