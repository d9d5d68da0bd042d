/** A phone gets to the component gallery from the developer menu. */
export const startsInGallery = () => false;
