/** A piece of the cloud bank is a little higher than its pitch, so that no gap shows between two. */
export const bankPitch = 360;
export const bankSize = { width: 480, height: bankPitch + 4 };
