using System.Globalization;

namespace QvEngine.Animation.Skeletons;

/// <summary>Takes a line apart, word by word, without making texts of them.</summary>
internal ref struct Words(ReadOnlySpan<char> line)
{
    private ReadOnlySpan<char> _rest = line.Trim();

    /// <summary>What was not read yet.</summary>
    public readonly ReadOnlySpan<char> Rest => _rest;

    public readonly bool IsAtEnd => _rest.IsEmpty;

    /// <summary>Whether the next word is a number, not a name.</summary>
    public readonly bool IsNumber => !_rest.IsEmpty && (char.IsAsciiDigit(_rest[0]) || (_rest[0] is '-' or '.' && _rest.Length > 1 && _rest[1] != ' '));

    public ReadOnlySpan<char> Next()
    {
        if (_rest.IsEmpty) throw new FormatException("the line ends too early.");
        int end = _rest.IndexOfAny(' ', '\t');
        var word = end < 0 ? _rest : _rest[..end];
        _rest = end < 0 ? default : _rest[end..].TrimStart();
        return word;
    }

    public float Number() => Number(Next());

    public int Whole() =>
        Next() is var word && int.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)
            ? number : throw new FormatException($"'{word}' is no whole number.");

    /// <summary>The next number if there is one, else <paramref name="usual"/>.</summary>
    public float NumberOr(float usual) => IsNumber ? Number() : usual;

    private static float Number(ReadOnlySpan<char> word) =>
        float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : throw new FormatException($"'{word}' is no number.");
}
