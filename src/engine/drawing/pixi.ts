// The only door to PixiJS. It is loaded when the renderer starts, so the tree of nodes runs without it; naming what
// the game uses keeps the rest out of the built page.
export {
  BlurFilter,
  Container,
  Graphics,
  GraphicsContext,
  ImageSource,
  Matrix,
  Mesh,
  MeshGeometry,
  NineSliceSprite,
  Particle,
  ParticleContainer,
  Rectangle,
  RenderTexture,
  Sprite,
  Text,
  Texture,
  TextureSource,
  WebGLRenderer,
} from 'pixi.js';

export type Pixi = typeof import('./pixi');
