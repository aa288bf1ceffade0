using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>A large picture that is loaded alone. Sizes are units of the 720 x 1280 canvas.</summary>
internal sealed record Picture(string Name, float Width, float Height, Action<SKCanvas> Paint)
{
    /// <summary>Whether something shows through its edges.</summary>
    public bool IsCutOut { get; init; }

    /// <summary>Full paths of the files that it is described in, if it is.</summary>
    public string[] Files { get; init; } = [];
}
