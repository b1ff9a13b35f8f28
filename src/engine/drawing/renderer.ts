// Draws the running scene with PixiJS. PixiJS gets no copy of the tree but one flat list of pictures in draw order,
// each with its place on the screen: opacity, anchors and z then mean what the nodes say, and neighbours from one
// sheet always share a draw call. The list is made anew only when nodes come, go or change their order; otherwise a
// frame touches just what carries a mark, and a frame in which nothing changed isn't drawn at all.
import type { Container } from 'pixi.js';
import { director } from '../director';
import type { Node } from '../node';
import { ClipNode } from '../pictures/clip_node';
import { combine, identity, type Transform } from '../tree/transform';
import { view } from '../view';
import { BELOW, drawList, EVERYTHING, PLACE, SHADE } from './changes';
import type { PictureNode } from './picture_node';
import type { Pixi } from './pixi';

/** A PixiJS object on the list. */
interface Listed extends Container {
  /** The list on which it was last put, and when. */
  group?: Group;
  round?: number;
}

/** A container with the list of what belongs into it. */
interface Group {
  readonly container: Container;
  readonly wanted: Listed[];
}

/** A subtree that is drawn as one picture. */
interface Baked {
  readonly group: Group;
  readonly place: Transform;
  isFresh: boolean;
}

const NOWHERE = identity();
/** Places are written by the nodes, not worked out from PixiJS's own properties. */
const keepTransform = () => {};

export class Renderer {
  private readonly root: Group;
  private readonly groups = new Map<Container, Group>();
  private readonly baked = new Map<Node, Baked>();
  /** All nodes that have a PixiJS object. */
  private pictures: PictureNode[] = [];
  private round = 0;
  private resized = true;

  constructor(
    private readonly pixi: Pixi,
    private readonly output: InstanceType<Pixi['WebGLRenderer']>,
  ) {
    this.root = { container: new pixi.Container(), wanted: [] };
    view.onChange(() => {
      this.resized = true;
    });
  }

  /** Answers whether there was anything new to draw. */
  draw(): boolean {
    const { scene } = director;
    if (this.resized) this.fitWindow();
    if (!drawList.stale && !this.resized && !scene?.changes) return false;
    if (drawList.stale) this.listEverything(scene);
    drawList.stale = false;
    this.resized = false;
    if (scene) this.refresh(scene, NOWHERE, 0, 1);
    this.output.render({ container: this.root.container });
    return true;
  }

  private fitWindow(): void {
    const { width, height } = view.frameSize;
    const { container } = this.root;
    this.output.resize(width, height, view.pixelRatio);
    container.scale.set(width / view.width, -height / view.height);
    container.position.set(0, height);
    for (const { group } of this.baked.values()) this.paintBaked(group.container);
  }

  // ---- the list

  private listEverything(scene: Node | undefined): void {
    this.round++;
    this.root.wanted.length = 0;
    if (scene) this.list(scene, this.root);
    this.forgetBaked();
    this.arrange(this.root);
    for (const group of this.groups.values()) this.arrange(group);
    this.releaseLeft();
  }

  private list(node: Node, group: Group): void {
    if (!node.visible) return;
    if (node.isBaked) this.listBaked(node, group);
    else this.listParts(node, group);
  }

  private listParts(node: Node, group: Group): void {
    const children = node.liveChildren;
    const count = children.length;
    let i = 0;
    for (; i < count && (children[i] as Node).z < 0; i++) this.listChild(node, children[i] as Node, group);
    if (node.picture) this.put(this.viewOf(node.picture), group);
    for (; i < count; i++) this.listChild(node, children[i] as Node, group);
  }

  private listChild(parent: Node, child: Node, group: Group): void {
    if (!(parent instanceof ClipNode)) {
      this.list(child, group);
      return;
    }
    const clip = parent.prepare(this.pixi);
    this.list(child, this.groupOf(child === parent.stencil ? clip.stencil : clip.content));
  }

  private listBaked(node: Node, group: Group): void {
    let baked = this.baked.get(node);
    if (!baked) {
      const container: Listed = new this.pixi.Container();
      container.updateLocalTransform = keepTransform;
      baked = { group: { container, wanted: [] }, place: identity(), isFresh: true };
      this.baked.set(node, baked);
      this.listParts(node, baked.group);
      this.arrange(baked.group);
    }
    this.put(baked.group.container, group);
  }

  private put(listed: Listed, group: Group): void {
    listed.group = group;
    listed.round = this.round;
    group.wanted.push(listed);
  }

  private viewOf(node: PictureNode): Listed {
    if (node.view) return node.view;
    const made = node.prepare(this.pixi);
    made.updateLocalTransform = keepTransform;
    node.changes = EVERYTHING;
    this.pictures.push(node);
    return made;
  }

  private groupOf(container: Container): Group {
    let group = this.groups.get(container);
    if (!group) {
      group = { container, wanted: [] };
      this.groups.set(container, group);
    }
    return group;
  }

  /** Makes the container hold what is wanted, in that order. */
  private arrange(group: Group): void {
    const { container, wanted } = group;
    const children: Listed[] = container.children;
    let same = children.length === wanted.length;
    for (let i = 0; same && i < wanted.length; i++) same = children[i] === wanted[i];
    if (same) return;

    const leaving = children.filter((child) => child.round !== this.round || child.group !== group);
    if (leaving.length > 0) {
      const staying = children.filter((child) => child.round === this.round && child.group === group);
      for (let i = 0; i < children.length; i++)
        children[i] = (staying[i] ?? leaving[i - staying.length]) as Listed;
      container.removeChildren(staying.length);
    }
    for (const listed of wanted) if (listed.parent !== container) container.addChild(listed);
    for (let i = 0; i < wanted.length; i++) children[i] = wanted[i] as Listed;
    const owner = container.renderGroup ?? container.parentRenderGroup;
    if (owner) owner.structureDidChange = true;
  }

  private forgetBaked(): void {
    for (const [node, { group }] of this.baked) {
      if (node.isRunning && node.isBaked) continue;
      this.baked.delete(node);
      group.container.cacheAsTexture(false);
      group.container.removeFromParent();
    }
  }

  /** Hidden nodes keep their PixiJS object; those that left the stage give it back. */
  private releaseLeft(): void {
    let kept = 0;
    for (const node of this.pictures) {
      if (node.isRunning) this.pictures[kept++] = node;
      else node.release();
    }
    this.pictures.length = kept;
    for (const container of this.groups.keys()) if (container.destroyed) this.groups.delete(container);
  }

  // ---- the changes

  /** `inherited`: marks of the parents that hold for everything below. `passed`: the opacity that they pass on. */
  private refresh(node: Node, outer: Transform, inherited: number, passed: number): void {
    const changes = node.changes | inherited;
    if (changes === 0) return;
    if (!node.visible) {
      node.changes = changes;
      return;
    }
    node.changes = 0;
    const baked = node.isBaked ? this.baked.get(node) : undefined;
    if (baked) {
      this.refreshBaked(node, baked, outer, passed);
      return;
    }
    if (changes & PLACE) combine(outer, node.toParent(), node.world);
    if (changes & SHADE) node.shade = (node.opacity / 255) * passed;
    this.refreshParts(node, changes);
  }

  private refreshParts(node: Node, changes: number): void {
    const { picture } = node;
    if (picture) {
      picture.draw(changes, this.pixi);
      // Tells PixiJS that the place was written.
      picture.view?._onUpdate();
    }
    const below = changes & (PLACE | SHADE);
    if (below === 0 && (changes & BELOW) === 0) return;
    const children = node.liveChildren;
    const passed = node.cascadeOpacity ? node.shade : 1;
    for (let i = 0; i < children.length; i++) this.refresh(children[i] as Node, node.world, below, passed);
  }

  private refreshBaked(node: Node, baked: Baked, outer: Transform, passed: number): void {
    const { container } = baked.group;
    const { a, b, c, d, x, y } = combine(outer, node.toParent(), baked.place);
    const opacity = (node.opacity / 255) * passed;
    container.localTransform.set(a, b, c, d, x, y);
    container.alpha = node.cascadeOpacity ? opacity : 1;
    container._onUpdate();
    if (!baked.isFresh) return;
    baked.isFresh = false;
    Object.assign(node.world, identity());
    node.shade = node.cascadeOpacity ? 1 : opacity;
    this.refreshParts(node, EVERYTHING);
    this.paintBaked(container);
  }

  private paintBaked(container: Container): void {
    const pixels = (view.frameSize.width / view.width) * view.pixelRatio;
    container.cacheAsTexture(false);
    container.cacheAsTexture({ resolution: pixels });
  }
}
