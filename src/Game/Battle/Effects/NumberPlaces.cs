using System.Numerics;
using QvEngine;

namespace Game.Battle.Effects;

/// <summary>Finds room for the numbers of blows, so that those of one moment can be read, whoever was hit.</summary>
internal sealed class NumberPlaces
{
    /// <summary>What a number of three digits covers.</summary>
    public static readonly Vector2 Room = new(100, 46);

    /// <summary>In rows like bricks, from the unit's middle outwards.</summary>
    public static readonly Vector2[] AroundLarge =
    [
        new(0, 24), new(68, 72), new(-68, 72), new(68, -24), new(-68, -24), new(136, 24), new(-136, 24),
        new(0, -72), new(204, -24), new(-204, -24), new(136, -72), new(-136, -72), new(272, 24), new(-272, 24), new(204, 72), new(-204, 72),
    ];

    /// <summary>The others would lie on its neighbours.</summary>
    public static readonly Vector2[] AroundSmall = AroundLarge[..7];

    /// <summary>Cards stand so close that a number beside one would seem to be the next one's. The second keeps clear of the first, which rises.</summary>
    public static readonly Vector2[] OnCard = [new(0, 24), new(0, 126), new(0, 75)];

    private const double SecondsToRead = 0.7;

    private readonly List<(Vector2 At, float Width, double Until)> _taken = [];

    /// <summary>The nearest free place, or the one that is free the soonest.</summary>
    /// <param name="stretch">How many times wider than three digits the number is. Its neighbours stand as much farther off.</param>
    public Vector2 Take(Vector2 middle, Vector2[] places, double now, float stretch = 1)
    {
        // Farther out it would be cut off.
        float width = Room.X * stretch, mostX = (Screen.Width - width) / 2;
        for (int i = _taken.Count - 1; i >= 0; i--)
            if (_taken[i].Until <= now) _taken.RemoveAt(i);
        var (best, soonest) = (middle, double.MaxValue);
        foreach (var offset in places)
        {
            var place = middle + (offset * new Vector2(stretch, 1));
            place.X = Math.Clamp(place.X, -mostX, mostX);
            double free = FreeFrom(place, width);
            if (free < soonest) (best, soonest) = (place, free);
            if (free == 0) break;
        }

        _taken.Add((best, width, now + SecondsToRead));
        return best;
    }

    /// <summary>0 when nothing is there.</summary>
    private double FreeFrom(Vector2 place, float width)
    {
        double free = 0;
        foreach (var (at, otherWidth, until) in _taken)
            if (MathF.Abs(at.X - place.X) < (width + otherWidth) / 2 && MathF.Abs(at.Y - place.Y) < Room.Y) free = Math.Max(free, until);
        return free;
    }
}
