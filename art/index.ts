export * from './library.ts';
export * from './palette.ts';
export * from './picture.ts';
export * from './props.tsx';
export * from './rooms/index.ts';
export * from './shadow.tsx';
export * from './svg.ts';
export * from './text.tsx';
