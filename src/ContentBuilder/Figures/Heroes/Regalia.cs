using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Figures.Heroes;

/// <summary>What an awakened hero wears on the head and holds instead of the weapon: the same things as on the large picture.</summary>
/// <param name="Crest">Paints it in head units.</param>
/// <param name="Treasure">Paints it upright, with the grip at (0, 0).</param>
/// <param name="Size">How large the treasure is here, compared with the large picture.</param>
internal sealed record Regalia(Action<SKCanvas> Crest, Action<SKCanvas> Treasure, float Size)
{
    /// <summary>A crest may take the hat's place, or have its foot under the hat.</summary>
    public bool IsHat { get; init; }
    public bool IsUnderHat { get; init; }

    /// <summary>Small figures have large heads, so most crests are a little smaller on them.</summary>
    public void OnHead(SKCanvas c) => c.At(0, IsHat ? 0 : -5, IsHat ? 1 : .88f, () => Studio.Bold(1.6f, () => Crest(c)));

    public void InHand(SKCanvas c) => c.At(0, 0, Size, () => Studio.Bold(1.15f / Size, () => Treasure(c)));
}
