using System.Globalization;
using QvCore.Puzzle.Common;
using QvEngine.Input;

namespace Game.Showings;

/// <summary>Something that a rehearsal does at a time: it presses keys, taps a button, or touches one cell and perhaps swipes to another.</summary>
public sealed record Cue(float Seconds)
{
    /// <summary>They go down in this order and up in the other.</summary>
    public Key[] Keys { get; private init; } = [];

    /// <summary>The name of an object on the screen.</summary>
    public string? Target { get; private init; }

    public QVCoordinate? From { get; private init; }

    public QVCoordinate? To { get; private init; }

    /// <summary>Reads "1 swipe 3,2 3,3", "2 tap 4,0", "3 tap NAME" or "4 key RightShift+C". Null for anything else.</summary>
    public static Cue? Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 3 || !float.TryParse(words[0], CultureInfo.InvariantCulture, out float seconds) || !(seconds >= 0)) return null;
        var cue = new Cue(seconds);
        return words[1..] switch
        {
            ["swipe", var from, var to] when ReadCell(from) is { } start && ReadCell(to) is { } end => cue with { From = start, To = end },
            ["tap", var at] when ReadCell(at) is { } cell => cue with { From = cell, To = cell },
            ["tap", var name] => cue with { Target = name },
            ["key", var names] when ReadKeys(names) is { } keys => cue with { Keys = keys },
            _ => null,
        };
    }

    private static QVCoordinate? ReadCell(string text) =>
        text.Split(',') is [var x, var y] && int.TryParse(x, out int column) && int.TryParse(y, out int row) ? new QVCoordinate(column, row) : null;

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
