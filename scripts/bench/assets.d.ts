/**
 * Types font imports ending in ?url as text: Vite gives their address.
 */
declare module '*.ttf?url' {
  const address: string;
  export default address;
}
