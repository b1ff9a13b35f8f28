/** Put in by the build (`vite.config.ts`). */
declare const __BUILD_ID__: string | undefined;

/** Names the code that runs: 40 hexadecimal digits, all zeros where nothing was built. */
export const version: string = typeof __BUILD_ID__ === 'string' ? __BUILD_ID__ : '0'.repeat(40);
