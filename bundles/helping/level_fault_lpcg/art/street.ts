/** After so much of it the street that passes the window begins anew. */
export const STREET = 560;
