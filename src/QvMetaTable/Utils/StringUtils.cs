using System.Globalization;

namespace QvMetaTable.Utils;

/// <summary>Numbers and lists out of a text, with commas between them. A piece that is no number is an error.</summary>
public static class StringUtils
{
    public static int ParseInt(string s) => int.Parse(s.Trim(), CultureInfo.InvariantCulture);

    public static float ParseFloat(string s) => float.Parse(s.Trim(), CultureInfo.InvariantCulture);

    /// <summary>Empty pieces stay, and so do the spaces around each.</summary>
    public static List<string> ParseStringList(string s) => [.. s.Trim().Split(',')];

    public static List<int> ParseIntList(string s) => ParseStringList(s).ConvertAll(ParseInt);

    public static List<float> ParseFloatList(string s) => ParseStringList(s).ConvertAll(ParseFloat);
}
