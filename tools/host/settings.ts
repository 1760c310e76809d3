/** Where the development server answers for the publisher, and the key that both sides sign with. */
export const PUBLISHER = '/publisher';
export const APP_KEY = 'trial-key';
