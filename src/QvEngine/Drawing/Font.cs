using System.Collections.Concurrent;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace QvEngine.Drawing;

/// <summary>
/// The letters of one language in one weight, from the system's fonts. The languages write some characters differently, so each has its
/// own face. What a face lacks is taken from whatever font of the system has it.
/// </summary>
public sealed class Font
{
    private static readonly ConcurrentDictionary<(TextLanguage Face, FontWeight Weight), Lazy<Font>> Fonts = [];
    private static readonly Dictionary<int, Font?> Stopgaps = [];

    private Font(SKTypeface typeface, FontWeight weight, TextLanguage language)
    {
        (Typeface, Weight, Face) = (typeface, weight, language);
        using var data = typeface.OpenStream(out int index);
        var face = new Face(data.ToHarfBuzzBlob(), index);
        Shaper = new HarfBuzzSharp.Font(face);
        Shaper.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        Shaper.SetFunctionsOpenType();
        UnitsPerEm = face.UnitsPerEm;
    }

    /// <summary>The player's language, whose forms of the letters all texts have that do not ask for others.</summary>
    public static TextLanguage Language
    {
        get;
        set => field = value > TextLanguage.Own ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "The player's language must be a real one.");
    } = TextLanguage.English;

    public FontWeight Weight { get; }

    /// <summary>Whose forms of the letters it has. Korean and Latin letters are in one face.</summary>
    internal TextLanguage Face { get; }

    internal SKTypeface Typeface { get; }

    internal HarfBuzzSharp.Font Shaper { get; }

    internal int UnitsPerEm { get; }

    /// <summary>The next thicker weight, for what is marked as bold.</summary>
    internal Font Bolder => Weight == FontWeight.Black ? this : Of(Weight + 1, Face);

    public static Font Of(FontWeight weight, TextLanguage language) =>
        Fonts.GetOrAdd((FaceOf(language), weight), static key => new Lazy<Font>(() => Find(key.Face, key.Weight))).Value;

    /// <summary>Looks for the fonts of the player's language on another thread: the system takes longer for each than a frame lasts.</summary>
    public static Task ReadAheadAsync()
    {
        var language = Language;
        return Task.Run(() => Array.ForEach(Enum.GetValues<FontWeight>(), weight => Of(weight, language)));
    }

    /// <summary>
    /// Width of a stroke in the letter's own colour, as a part of the size. It rounds all corners: the soft, chunky toy letter.
    /// The dense characters of Chinese, Japanese and Korean would run together.
    /// </summary>
    internal float Fatness(int codepoint) => codepoint >= 0x2E80 ? 0.012f : Weight switch { FontWeight.Medium => 0.02f, FontWeight.Bold => 0.045f, _ => 0.03f };

    internal bool Has(int codepoint) => Shaper.TryGetNominalGlyph(codepoint, out _);

    private static TextLanguage FaceOf(TextLanguage language) =>
        language is TextLanguage.Japanese or TextLanguage.TraditionalChinese or TextLanguage.SimplifiedChinese ? language : TextLanguage.Korean;

    private static Font Find(TextLanguage face, FontWeight weight)
    {
        string family = face switch
        {
            TextLanguage.Japanese => "Noto Sans CJK JP",
            TextLanguage.TraditionalChinese => "Noto Sans CJK TC",
            TextLanguage.SimplifiedChinese => "Noto Sans CJK SC",
            _ => "Noto Sans CJK KR",
        };
        var style = weight switch { FontWeight.Medium => SKFontStyleWeight.Medium, FontWeight.Bold => SKFontStyleWeight.Bold, _ => SKFontStyleWeight.Black };
        var typeface = SKTypeface.FromFamilyName(family, style, SKFontStyleWidth.Normal, SKFontStyleSlant.Upright) ?? SKTypeface.Default;
        if (typeface.FamilyName != family) Log.Warning($"The font {family} is missing, {typeface.FamilyName} takes its place. Debian has it in fonts-noto-cjk.");
        return new Font(typeface, weight, face);
    }

    /// <summary>Another font that has a character which the usual ones lack, or null.</summary>
    internal static Font? WithCharacter(int codepoint, FontWeight weight)
    {
        if (Stopgaps.TryGetValue(codepoint, out var font)) return font;

        // Asked for any font, most desktops name one that draws smileys with plain lines. This language is that of coloured ones.
        var typeface = SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, ["und-zsye"], codepoint) ?? SKFontManager.Default.MatchCharacter(null, SKFontStyle.Bold, null, codepoint);
        font = typeface is null ? null : Stopgaps.Values.FirstOrDefault(known => known is not null && known.Typeface.PostScriptName == typeface.PostScriptName);
        if (font is null && typeface is not null) font = new Font(typeface, weight, TextLanguage.Korean);
        Stopgaps.Add(codepoint, font);
        return font;
    }
}
