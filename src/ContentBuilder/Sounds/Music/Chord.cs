using ContentBuilder.Sounds.Script;

namespace ContentBuilder.Sounds.Music;

/// <summary>A chord as song books write it: "F", "Dm7", "C/E".</summary>
/// <param name="Steps">Half tones from the root to each of its notes.</param>
internal sealed record Chord(int Root, int Bass, int[] Steps)
{
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus"] = [0, 5, 7],
        ["dim"] = [0, 3, 6],
        ["m7b5"] = [0, 3, 6, 10],
    };

    public static Chord Read(string text, SoundLine line)
    {
        string[] parts = text.Split('/');
        if (Pitch.TryReadLetter(parts[0], out int root, out string kind) && Kinds.TryGetValue(kind, out int[]? steps) && Pitch.TryReadLetter(parts[^1], out int bass, out _))
            return new Chord(root, bass, steps);
        throw line.Fault($"'{text}' is no chord. Write its root, perhaps one of{string.Join(' ', Kinds.Keys)}, and perhaps /bass.");
    }

    /// <summary>All its notes close around a pitch: from chord to chord each voice then moves as little as it can.</summary>
    public IEnumerable<int> Around(int pitch) => Steps.Select(step => Pitch.Near(Root + step, pitch)).Order();

    /// <summary>Its root (1), third (3), fifth (5) or top note (7), or the same an octave higher (8, 10, 12, 14) or two (15).</summary>
    public int? Degree(int degree, int around)
    {
        var (octave, inOctave) = Math.DivRem(degree - 1, 7);
        if (degree < 1 || inOctave % 2 == 1) return null;
        return Pitch.Near(Root, around) + (12 * octave) + (inOctave / 2 < Steps.Length ? Steps[inOctave / 2] : 12);
    }

    /// <summary>What a second singer would take: its highest note that lies a third or more below the tune, and no tritone.</summary>
    public int Below(int tune)
    {
        int pitch = tune - 3;
        while (tune - pitch == 6 || !Steps.Any(step => (pitch - Root - step) % 12 == 0)) pitch--;
        return pitch;
    }
}
