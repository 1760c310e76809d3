/** Where everything is at the wedding, as its drawing has it; what stands is given by its foot. */
export const places = {
  lights: [375, 50],
  doves: [128, 216],
  crackers: [704, 120],
  sea: [375, 175],
  arch: [375, 604],
  piano: [104, 604],
  host: [590, 612],
  cake: [690, 606],
  champagne: [228, 744],
  ring: [372, 716],
  swan: [500, 742],
  car: [372, 892],
  photographer: [640, 860],
} satisfies Record<string, [x: number, y: number]>;
