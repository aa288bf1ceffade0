using System.Globalization;
using System.Text.RegularExpressions;
using QvMetaTable.Tables;

namespace QvMetaTable.Custom;

/// <summary>Writes the descriptions of skills and status effects.</summary>
public static partial class FunctionDescFormat
{
    /// <summary>The description with its places filled in. Empty when there is none.</summary>
    public static string ConvertStr(IGetFuncDesc desc, TextCustomRepository<StringData> texts) =>
        string.IsNullOrEmpty(desc.DescString) ? "" : Token().Replace(texts.GetString(desc.DescString), token => desc.Convert(token.Value));

    /// <summary>A skill's own text, then an empty line and what each of its functions does.</summary>
    public static string GetPassiveString(string? strDesc, SkillFunctionCustomData[] functions, TextCustomRepository<StringData> texts)
    {
        string text = string.IsNullOrEmpty(strDesc) ? "" : texts.GetString(strDesc);
        string functionText = JoinLines(functions.Select(function => function.GetDesc()));
        return text == "" ? functionText : $"{text}\n{(functionText == "" ? "" : "\n")}{functionText}";
    }

    internal static string JoinLines(IEnumerable<string> lines) => string.Join('\n', lines.Where(line => line != ""));

    /// <summary>The size of a number. Whether it is gained or lost is said by the text around it. Seven digits hide that 0.3 is not exact.</summary>
    internal static string Amount(float value) => MathF.Abs(value).ToString("G7", CultureInfo.InvariantCulture);

    internal static string Percent(float value) => (MathF.Abs(value) * 100).ToString("F1", CultureInfo.InvariantCulture);

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Token();
}
