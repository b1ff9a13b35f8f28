/** Inserted by the build (`vite.config.ts`). */
declare const __BUILD_ID__: string | undefined;

/** Identifies the running code: 40 hexadecimal digits, all zeros if nothing was built. */
export const version: string = typeof __BUILD_ID__ === 'string' ? __BUILD_ID__ : '0'.repeat(40);
