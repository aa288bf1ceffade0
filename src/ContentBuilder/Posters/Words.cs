using QvApiModels.Common;

namespace ContentBuilder.Posters;

/// <summary>One text in all languages.</summary>
internal sealed record Words(string Ko, string En, string Cht, string Ja, string Chs)
{
    public string this[Region.Language language] => language switch
    {
        Region.Language.KO => Ko,
        Region.Language.CHT => Cht,
        Region.Language.JA => Ja,
        Region.Language.CHS => Chs,
        Region.Language.EN => En,
    };

    /// <summary>Without the breaks of a <see cref="Caption"/>. Only Korean and English put spaces between words.</summary>
    public Words InOneLine() => new(Joined(Ko, " "), Joined(En, " "), Joined(Cht, ""), Joined(Ja, ""), Joined(Chs, ""));

    private static string Joined(string text, string gap) => string.Join(gap, text.Split(Caption.LineBreak));
}
