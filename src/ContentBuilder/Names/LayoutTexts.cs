using System.Text.RegularExpressions;

namespace ContentBuilder.Names;

/// <summary>The texts for which layouts ask by key. The game would show the bare key.</summary>
internal static partial class LayoutTexts
{
    /// <param name="content">Where the layouts are.</param>
    /// <param name="known">The keys of all texts.</param>
    public static IEnumerable<string> Missing(ContentFolder content, HashSet<string> known) =>
        from file in content.Files("Layouts", "*.xml")
        let text = File.ReadAllText(file)
        from Match match in Key().Matches(text)
        where !known.Contains(match.Groups[1].Value)
        select $"{file}({text.AsSpan(0, match.Index).Count('\n') + 1}): there is no text '{match.Groups[1].Value}' in string_data";

    // What a piece is given stands in braces, and is a key where it comes from.
    [GeneratedRegex("""[ .]key="([^"{]+)["{]""")]
    private static partial Regex Key();
}
