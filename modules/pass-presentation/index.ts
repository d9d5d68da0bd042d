/** Only iPhones bring up their wallet by themselves. */
export const keepWalletAway = () => () => undefined;
