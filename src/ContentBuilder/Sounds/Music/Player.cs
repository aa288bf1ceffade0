using System.Globalization;
using ContentBuilder.Sounds.Script;
using ContentBuilder.Sounds.Synthesis;

namespace ContentBuilder.Sounds.Music;

/// <summary>One member of the band: an instrument, its place in the room, and the register in which it takes a chord's notes.</summary>
internal sealed class Player
{
    private readonly int _around;

    public Player(SoundLine line, SoundBook book)
    {
        line.Allow("level", "pan", "room", "around", "hold", "strum", "up");
        Instrument = book.Instrument(line.Words.Count > 2 ? line.Words[2] : line.Name, line);
        Level = line.Level("level");
        Pan = line.Number("pan", 0, -1, 1);
        Room = line.Number("room", 1, 0, 3);
        Hold = line.Number("hold", .95f, .1f, 8);
        Strum = line.Number("strum", 0, 0, .2f);
        Up = line.Number("up", 0, -36, 36);
        _around = line.Settings.TryGetValue("around", out string? note) ? Pitch.Read(note, line) : Pitch.MiddleC;
    }

    public Instrument Instrument { get; }

    public float Level { get; }

    public float Pan { get; }

    public float Room { get; }

    /// <summary>The share of its written length for which a note is held.</summary>
    public float Hold { get; }

    /// <summary>Seconds from one note of a chord to the next.</summary>
    public float Strum { get; }

    /// <summary>Half tones by which it plays everything higher than written.</summary>
    public float Up { get; }

    /// <summary>The pitches that a word means while this chord sounds.</summary>
    public IEnumerable<int> Pitches(string word, Chord chord, SoundLine line) => word.Split('+').SelectMany(part => part switch
    {
        "." => [],
        "x" or "o" => [_around],
        "c" => chord.Around(_around),
        "b" => [Pitch.Near(chord.Bass, _around)],
        "B" => [Pitch.Near(chord.Bass, _around) + 12],
        "f" => [Pitch.Near(chord.Root + chord.Steps[2], _around)],
        _ when int.TryParse(part, CultureInfo.InvariantCulture, out int degree) =>
            [chord.Degree(degree, _around) ?? throw line.Fault($"a chord has no {degree}. Write 1, 3, 5, 7, 8, 10, 12, 14 or 15.")],
        _ => [Pitch.Read(part, line)],
    });
}
