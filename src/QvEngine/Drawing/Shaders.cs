using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>Small programs that run for every pixel, in memory as well as on the graphics card.</summary>
internal static class Shaders
{
    public static SKRuntimeEffect Compile(string source) =>
        SKRuntimeEffect.CreateShader(source, out string errors) ?? throw new InvalidOperationException($"A shader does not compile: {errors}");

    public static SKRuntimeEffect CompileFilter(string source) =>
        SKRuntimeEffect.CreateColorFilter(source, out string errors) ?? throw new InvalidOperationException($"A colour filter does not compile: {errors}");

    /// <summary>A shader round another one, which its program knows as "picture".</summary>
    public static SKShader Wrap(SKRuntimeEffect program, SKShader picture, SKRuntimeEffectUniforms? values = null) =>
        program.ToShader(values ?? new SKRuntimeEffectUniforms(program), new SKRuntimeEffectChildren(program) { { "picture", picture } });
}
