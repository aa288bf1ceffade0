using System.Globalization;
using QvValues;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Takes the tags out of a text: &lt;b&gt; &lt;i&gt; &lt;size=30|120%&gt; &lt;color=#rrggbb[aa]|name&gt; &lt;material=name&gt;
/// &lt;sprite=name&gt; &lt;mspace=0.6em&gt; &lt;quad size=30&gt; &lt;br&gt;, and \n &amp;lt; &amp;gt; &amp;amp;. What is no known tag stays as it is written.
/// </summary>
internal sealed class TagReader
{
    private static readonly Dictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> ColorNames = new Dictionary<string, Color>(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = Color.White,
        ["black"] = Color.Parse("#000000"),
        ["grey"] = Color.Parse("#808080"),
        ["gray"] = Color.Parse("#808080"),
        ["red"] = Color.Parse("#FF0000"),
        ["green"] = Color.Parse("#008000"),
        ["lime"] = Color.Parse("#00FF00"),
        ["blue"] = Color.Parse("#0000FF"),
        ["yellow"] = Color.Parse("#FFFF00"),
        ["orange"] = Color.Parse("#FFA500"),
        ["purple"] = Color.Parse("#800080"),
    }.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>The tags that come in pairs.</summary>
    private static readonly string[] Pairs = ["b", "i", "size", "color", "mspace", "material"];

    private readonly List<(string Name, TextStyle Before)> _open = [];
    private char[] _characters = new char[32];
    private int[] _sources = new int[32];
    private int _count;
    private int _spanStart;
    private bool _joinsLines;

    public List<TextSpan> Spans { get; } = [];

    /// <summary>The text without its tags.</summary>
    public ReadOnlySpan<char> Characters => _characters.AsSpan(0, _count);

    /// <summary>Where each character stands in the text with tags.</summary>
    public ReadOnlySpan<int> Sources => _sources.AsSpan(0, _count);

    public void Read(string text, bool hasTags, float size, bool joinsLines)
    {
        _joinsLines = joinsLines;
        Spans.Clear();
        _open.Clear();
        _count = _spanStart = 0;
        var style = new TextStyle();
        for (int i = 0; i < text.Length; i++)
        {
            char c = text[i];
            if (hasTags && c == '<' && text.IndexOf('>', i) is var end and > 0 && ReadTag(text.AsSpan(i + 1, end - i - 1), i, size, ref style))
            {
                i = end;
            }
            else if (hasTags && c is '\\' or '&' && ReadEscape(text.AsSpan(i), out char escaped, out int length))
            {
                Put(escaped, i);
                i += length - 1;
            }
            else if (c != '\r')
            {
                Put(c, i);
            }
        }

        EndSpan(style);
    }

    private static bool ReadEscape(ReadOnlySpan<char> text, out char escaped, out int length)
    {
        (escaped, length) = text switch
        {
            ['\\', 'n', ..] => ('\n', 2),
            ['&', 'l', 't', ';', ..] => ('<', 4),
            ['&', 'g', 't', ';', ..] => ('>', 4),
            ['&', 'a', 'm', 'p', ';', ..] => ('&', 5),
            _ => ('\0', 0),
        };
        return length > 0;
    }

    private static bool TryReadLength(ReadOnlySpan<char> text, float size, out float part)
    {
        float unit = 1 / size;
        if (text.EndsWith("%"))
        {
            text = text[..^1];
            unit = 0.01f;
        }
        else if (text.EndsWith("em"))
        {
            text = text[..^2];
            unit = 1;
        }

        bool isRead = float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out part) && part >= 0 && float.IsFinite(part);
        part = Math.Min(part * unit, 20);
        return isRead;
    }

    private static bool TryReadColor(ReadOnlySpan<char> text, out Color color) =>
        Color.TryParse(text, out color) || ColorNames.TryGetValue(text, out color);

    private bool ReadTag(ReadOnlySpan<char> tag, int source, float size, ref TextStyle style)
    {
        if (tag.StartsWith("/")) return Close(tag[1..], ref style);
        int equals = tag.IndexOf('=');
        var name = equals < 0 ? tag.TrimEnd("/ ") : tag[..equals];
        var value = equals < 0 ? default : tag[(equals + 1)..].Trim("\"' ");
        var before = style;
        switch (name)
        {
            case "b": style = style with { IsBold = true }; break;
            case "i": style = style with { IsItalic = true }; break;
            case "size" when TryReadLength(value, size, out float scale): style = style with { Scale = scale }; break;
            case "color" when TryReadColor(value, out var color): style = style with { Color = color }; break;
            case "mspace" when TryReadLength(value, size, out float pitch): style = style with { Pitch = pitch }; break;
            case "material": style = style with { Material = TextMaterial.Named.GetValueOrDefault(value.ToString()) }; break;
            case "br": Put('\n', source); return true;
            case "sprite": PutPicture(source, style, value.ToString(), 0); return true;
            case "quad name" or "quad size" when ReadQuadSize(tag) is var blank and > 0: PutPicture(source, style, null, blank); return true;
            default: return false;
        }

        EndSpan(before);
        _open.Add((FindPair(name)!, before));
        return true;
    }

    private static float ReadQuadSize(ReadOnlySpan<char> tag)
    {
        int at = tag.IndexOf("size=");
        if (at < 0) return 0;
        var value = tag[(at + 5)..];
        int end = value.IndexOfAnyExceptInRange('.', '9');
        return float.TryParse(end < 0 ? value : value[..end], NumberStyles.Float, CultureInfo.InvariantCulture, out float size) ? Math.Min(size, 1000) : 0;
    }

    /// <summary>Ends the last open tag of this name. Tags may end in any order.</summary>
    private bool Close(ReadOnlySpan<char> name, ref TextStyle style)
    {
        var pair = FindPair(name);
        if (pair is null) return false;
        EndSpan(style);
        int at = _open.FindLastIndex(open => ReferenceEquals(open.Name, pair));
        if (at < 0) return true;
        var before = _open[at].Before;
        _open.RemoveAt(at);
        style = pair switch
        {
            "b" => style with { IsBold = before.IsBold },
            "i" => style with { IsItalic = before.IsItalic },
            "size" => style with { Scale = before.Scale },
            "color" => style with { Color = before.Color },
            "mspace" => style with { Pitch = before.Pitch },
            _ => style with { Material = before.Material },
        };
        return true;
    }

    private static string? FindPair(ReadOnlySpan<char> name)
    {
        foreach (var pair in Pairs)
            if (name.SequenceEqual(pair)) return pair;
        return null;
    }

    private void Put(char character, int source)
    {
        if (character == '\n' && _joinsLines)
        {
            // Words have a blank between them; Chinese and Japanese characters have none.
            if (_count == 0 || LineBreaks.IsBlank(_characters[_count - 1]) || LineBreaks.IsIdeograph(_characters[_count - 1])) return;
            character = ' ';
        }

        if (_count == _characters.Length)
        {
            Array.Resize(ref _characters, _count * 2);
            Array.Resize(ref _sources, _count * 2);
        }

        (_characters[_count], _sources[_count]) = (character, source);
        _count++;
    }

    private void PutPicture(int source, TextStyle style, string? sprite, float blank)
    {
        EndSpan(style);
        Put('\uFFFC', source);
        Spans.Add(new TextSpan(_spanStart, 1, style) { SpriteName = sprite, Blank = blank });
        _spanStart = _count;
    }

    private void EndSpan(TextStyle style)
    {
        if (_count > _spanStart) Spans.Add(new TextSpan(_spanStart, _count - _spanStart, style));
        _spanStart = _count;
    }
}
