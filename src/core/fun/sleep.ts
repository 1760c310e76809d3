import type { Component } from '#engine';

/** Settles after that much game time, and never once the component's timers are gone. */
export const sleep = (component: Component, seconds = 0): Promise<void> =>
  new Promise(resolve => component.scheduleOnce(() => resolve(), seconds));
