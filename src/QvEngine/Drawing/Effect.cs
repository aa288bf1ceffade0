using SkiaSharp;

namespace QvEngine.Drawing;

/// <summary>A filter over one graphic. Values may change every frame; graphics that share an effect object share a batch.</summary>
public abstract class Effect
{
    /// <summary>Rises with every change of a value.</summary>
    internal int Version { get; private set; }

    /// <summary>
    /// Whether it shows next to each other what lies far apart in the texture. A graphics card takes that for a picture made very small, and
    /// would draw a line from the texture's smallest copy.
    /// </summary>
    internal virtual bool HasSeams => false;

    /// <summary>Changes the colours, premultiplied ones, after the graphic's own tint.</summary>
    internal virtual SKColorFilter? MakeFilter() => null;

    /// <summary>Changes the picture itself. The points that a shader gets are pixels of the texture.</summary>
    internal virtual SKShader Shade(SKShader picture, Texture texture) => picture;

    private protected void Set<T>(ref T field, T value) where T : struct, IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        Version++;
    }
}
