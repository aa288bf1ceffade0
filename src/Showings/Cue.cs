using System.Globalization;
using System.Numerics;
using QvEngine.Input;

namespace Showings;

/// <summary>
/// Something that a rehearsal does at a time: it taps, holds or drags what has a name or says a text, types, or presses keys. A place may
/// also be a cell of the board, as COLUMN,ROW.
/// </summary>
public sealed record Cue(float Seconds)
{
    private const float TapSeconds = 0.1f;
    private const float HoldSeconds = 1;

    /// <summary>They go down in this order and up in the other.</summary>
    public Key[] Keys { get; private init; } = [];

    /// <summary>What the player writes into the field that waits for it.</summary>
    public string? Text { get; private init; }

    /// <summary>What is touched.</summary>
    public string? From { get; private init; }

    /// <summary>Where the finger goes, if not back up.</summary>
    public string? To { get; private init; }

    /// <summary>How far the finger goes when it has no aim.</summary>
    public Vector2 Way { get; private init; }

    /// <summary>How long the finger stays down.</summary>
    public float Length { get; private init; } = TapSeconds;

    /// <summary>Whether the finger rests before it is lifted, so that a list stops where it was dragged.</summary>
    public bool Rests { get; private init; }

    /// <summary>
    /// Reads "1 tap Play", "2 hold Hero", "3 drag Hero to Slot", "3 drag List up 400", "4 swipe 3,2 3,3", "5 type Hello" or
    /// "6 key RightShift+C". Null for anything else.
    /// </summary>
    public static Cue? Parse(string text)
    {
        if (text.Trim().Split(' ', 3, StringSplitOptions.RemoveEmptyEntries) is not [var time, var action, var what]) return null;
        if (!float.TryParse(time, CultureInfo.InvariantCulture, out float seconds) || !(seconds >= 0)) return null;
        what = what.Trim();
        var cue = new Cue(seconds);
        return action switch
        {
            "tap" => cue with { From = what },
            "hold" => cue with { From = what, Length = HoldSeconds },
            "drag" => ReadDrag(cue with { Length = 0.3f, Rests = true }, what),
            "swipe" when what.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var from, var to] => cue with { From = from, To = to },
            "type" => cue with { Text = what },
            "key" when ReadKeys(what) is { } keys => cue with { Keys = keys },
            _ => null,
        };
    }

    private static Cue? ReadDrag(Cue cue, string what)
    {
        int to = what.LastIndexOf(" to ", StringComparison.Ordinal);
        if (to > 0) return cue with { From = what[..to].Trim(), To = what[(to + 4)..].Trim() };
        if (what.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [.. { Length: > 0 } from, var side, var units]) return null;
        if (!float.TryParse(units, CultureInfo.InvariantCulture, out float way)) return null;
        var direction = side switch { "up" => Vector2.UnitY, "down" => -Vector2.UnitY, "left" => -Vector2.UnitX, "right" => Vector2.UnitX, _ => default };
        return direction == default ? null : cue with { From = string.Join(' ', from), Way = direction * way };
    }

    private static Key[]? ReadKeys(string text)
    {
        var keys = new List<Key>();
        foreach (string name in text.Split('+'))
        {
            if (!Enum.TryParse(name, true, out Key key)) return null;
            keys.Add(key);
        }

        return [.. keys];
    }
}
