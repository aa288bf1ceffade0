using System.Runtime.Intrinsics;

namespace QvCore.Puzzle.Ingame.MatchingFinder;

/// <summary>The cells that complete a shape around an anchor cell, as offsets and as a mask over <see cref="MatchGrid.Around"/>.</summary>
internal sealed class MatchPattern
{
    private ulong _mask;

    public MatchPattern(params (int X, int Y)[] offsets)
    {
        Offsets = new List<QVCoordinate>(offsets.Length);
        foreach ((int x, int y) in offsets) Add(new QVCoordinate(x, y));
    }

    private MatchPattern(List<QVCoordinate> source, float degrees)
    {
        Offsets = new List<QVCoordinate>(source.Count);
        foreach (QVCoordinate offset in source) Add(QVCoordinate.Rotate(offset, degrees));
    }

    /// <summary>Handed out with every match and only read.</summary>
    public List<QVCoordinate> Offsets { get; }

    /// <summary>Whether all cells of the pattern hold blocks of the kind that the surroundings were taken for.</summary>
    public bool IsIn(ulong around) => (around & _mask) == _mask;

    /// <summary>The base patterns, then each of them turned by 90, 180 and 270 degrees, then the others. The first complete one counts.</summary>
    public static MatchPattern[] Turned(MatchPattern[] bases, params MatchPattern[] others)
    {
        var patterns = new List<MatchPattern>(bases);
        foreach (MatchPattern pattern in bases)
        {
            for (int degrees = 90; degrees < 360; degrees += 90) patterns.Add(new MatchPattern(pattern.Offsets, degrees));
        }

        return [.. patterns, .. others];
    }

    /// <summary>The masks of the patterns, filled up to whole vectors with masks that no surroundings complete.</summary>
    public static ulong[] GetMasks(MatchPattern[] patterns)
    {
        int vectorCount = (patterns.Length + Vector128<ulong>.Count - 1) / Vector128<ulong>.Count;
        var masks = new ulong[vectorCount * Vector128<ulong>.Count];
        Array.Fill(masks, ulong.MaxValue);
        for (int i = 0; i < patterns.Length; i++) masks[i] = patterns[i]._mask;

        return masks;
    }

    private void Add(QVCoordinate offset)
    {
        Offsets.Add(offset);
        _mask |= MatchGrid.MaskOf(offset);
    }
}
