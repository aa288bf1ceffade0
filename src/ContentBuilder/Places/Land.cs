using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>What a map knows about its ground: where water and cliffs are, and which spots are taken.</summary>
internal sealed class Land(float horizon, float bottom)
{
    private const int Cell = 6;

    private readonly HashSet<(int, int)> _taken = [];

    /// <summary>What grows at the foot of cliffs.</summary>
    public required Tone Grass { get; init; }

    /// <summary>Places of the stages, in their order.</summary>
    public List<SKPoint> Stops { get; } = [];

    public List<SKPath> Waters { get; } = [];
    public List<SKPath> Cliffs { get; } = [];

    /// <summary>Size of things by their place: what lies higher in the picture is farther away.</summary>
    public float Scale(float y) => .66f + .4f * Math.Clamp((y - horizon) / (bottom - horizon), 0, 1.1f);

    public void Take(float left, float top, float right, float low)
    {
        for (int x = (int)left / Cell; x <= (int)right / Cell; x++)
            for (int y = (int)top / Cell; y <= (int)low / Cell; y++) _taken.Add((x, y));
    }

    public bool IsFree(float left, float top, float right, float low)
    {
        for (int x = (int)left / Cell; x <= (int)right / Cell; x++)
            for (int y = (int)top / Cell; y <= (int)low / Cell; y++)
                if (_taken.Contains((x, y))) return false;
        return true;
    }

    /// <summary>Number of the first stop that something would hide, or 0.</summary>
    public int Hidden(float left, float top, float right, float low) =>
        Stops.FindIndex(stop => stop.X + 32 > left && stop.X - 32 < right && stop.Y + 12 > top && stop.Y - 20 < low) + 1;

    public bool IsDry(float x, float y) => !Waters.Exists(water => water.Contains(x, y)) && !Cliffs.Exists(cliff => cliff.Contains(x, y));
}
