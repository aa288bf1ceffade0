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

    /// <summary>Farther out a number would be cut off.</summary>
    private static readonly float MostX = (Screen.Width - Room.X) / 2;

    private readonly List<(Vector2 At, double Until)> _taken = [];

    /// <summary>The nearest free place, or the one that is free the soonest.</summary>
    public Vector2 Take(Vector2 middle, Vector2[] places, double now)
    {
        for (int i = _taken.Count - 1; i >= 0; i--)
            if (_taken[i].Until <= now) _taken.RemoveAt(i);
        var (best, soonest) = (middle, double.MaxValue);
        foreach (var offset in places)
        {
            var place = middle + offset;
            place.X = Math.Clamp(place.X, -MostX, MostX);
            double free = FreeFrom(place);
            if (free < soonest) (best, soonest) = (place, free);
            if (free == 0) break;
        }

        _taken.Add((best, now + SecondsToRead));
        return best;
    }

    /// <summary>0 when nothing is there.</summary>
    private double FreeFrom(Vector2 place)
    {
        double free = 0;
        foreach (var (at, until) in _taken)
            if (MathF.Abs(at.X - place.X) < Room.X && MathF.Abs(at.Y - place.Y) < Room.Y) free = Math.Max(free, until);
        return free;
    }
}
