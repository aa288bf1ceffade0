namespace ContentBuilder.Sounds.Script;

/// <summary>Heights of notes in half tones: 60 is C4, the middle of a piano.</summary>
internal static class Pitch
{
    public const int MiddleC = 60;

    private const string Letters = "C D EF G A B";

    public static float Hertz(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    /// <summary>Reads "C4", "F#5" or "Bb2".</summary>
    public static int Read(string text, SoundLine line) =>
        TryReadLetter(text, out int tone, out string rest) && rest is [>= '0' and <= '8']
            ? tone + (12 * (rest[0] - '0' + 1))
            : throw line.Fault($"'{text}' is no note. Write a letter, perhaps # or b, and the octave: C4, F#5.");

    /// <summary>Reads the letter and its sign from the start of a note or a chord.</summary>
    public static bool TryReadLetter(string text, out int tone, out string rest)
    {
        (tone, rest) = (text is [>= 'A' and <= 'G', ..] ? Letters.IndexOf(text[0], StringComparison.Ordinal) : -1, "");
        if (tone < 0) return false;
        int sign = text switch { [_, '#', ..] => 1, [_, 'b', ..] => -1, _ => 0 };
        (tone, rest) = (tone + sign, text[(sign == 0 ? 1 : 2)..]);
        return true;
    }

    /// <summary>The same tone in the octave that is nearest to another pitch.</summary>
    public static int Near(int tone, int around) => around - 5 + ((((tone - around + 5) % 12) + 12) % 12);
}
