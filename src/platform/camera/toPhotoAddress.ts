/** For a picture in a browser's memory. As on the phone, the end of the address tells what kind it is. */
export const toPhotoAddress = (photo: Blob) => `${URL.createObjectURL(photo)}#photo.jpg`;
