import {
  DefaultBatcher,
  defaultValue,
  extractAttributesFromGlProgram,
  type GlProgram,
  GlProgramData,
  GlShaderSystem,
  getUboData,
  getUniformData,
  type Shader,
} from 'pixi.js';

/**
 * Has the graphics card make the program that nearly everything is drawn with before there is something to draw. The
 * renderer would ask at once what has become of it, and the page would stand still until then.
 */
export class EarlyShader extends GlShaderSystem {
  private early: { program: GlProgram; linked: WebGLProgram } | undefined;

  prepare(maxTextures: number): void {
    const gl = this._gl;
    const program = new DefaultBatcher({ maxTextures }).shader.glProgram;
    const linked = gl.createProgram()!;
    const parts = [
      [gl.VERTEX_SHADER, program.vertex],
      [gl.FRAGMENT_SHADER, program.fragment],
    ] as const;
    for (const [type, source] of parts) {
      const shader = gl.createShader(type)!;
      gl.shaderSource(shader, source!);
      gl.compileShader(shader);
      gl.attachShader(linked, shader);
      gl.deleteShader(shader);
    }
    // By their names, as in all programs of the renderer: they share what they draw.
    const attributes = [...program.vertex!.matchAll(/^\s*in \w+ (\w+)/gm)].map(([, name]) => name!);
    for (const [place, name] of attributes.sort().entries()) gl.bindAttribLocation(linked, place, name);
    gl.linkProgram(linked);
    this.early = { program, linked };
  }

  override bind(shader: Shader, skipSync?: boolean): void {
    if (this.early?.program._key === shader.glProgram._key) this.take(shader.glProgram);
    super.bind(shader, skipSync);
  }

  private take(program: GlProgram): void {
    const gl = this._gl;
    const { linked } = this.early!;
    this.early = undefined;
    // The renderer makes its own one when the context was lost meanwhile, and tells what is wrong with it.
    if (!gl.getProgramParameter(linked, gl.LINK_STATUS)) return;
    program._attributeData = extractAttributesFromGlProgram(linked, gl);
    program._uniformData = getUniformData(linked, gl);
    program._uniformBlockData = getUboData(linked, gl);
    const uniforms = Object.entries(program._uniformData).map(([name, { type, size }]) => [
      name,
      { location: gl.getUniformLocation(linked, name), value: defaultValue(type, size) },
    ]);
    // biome-ignore lint/complexity/useLiteralKeys: the types let a private field be set only like this
    this['_programDataHash'][program._key] = new GlProgramData(linked, Object.fromEntries(uniforms));
  }
}
