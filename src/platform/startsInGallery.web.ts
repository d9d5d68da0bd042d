/** The address "/?gallery" opens the component gallery in place of the app. */
export const startsInGallery = () => new URLSearchParams(window.location.search).has('gallery');
