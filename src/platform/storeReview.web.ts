export const canAskForReview = () => false;

export const askForReview = async () => false;
