using System;
using System.Collections.Generic;
using System.Linq;
using Microsoft.CodeAnalysis.Text;

namespace QvAnalyzers;

/// <summary>
/// What each folder of the game knows nothing of, read from the tables in its README: rows of the form
/// | `Folder` | what lives there | `Other` `Third/Part` `Fourth/*` | and, for exceptions, | `Folder/Class` | `Other` | the reason |.
/// </summary>
internal sealed class FolderTable
{
    private const string Insides = "/*";

    private readonly Dictionary<string, string[]> _unknown = new(StringComparer.Ordinal);
    private readonly Dictionary<string, string[]> _exceptions = new(StringComparer.Ordinal);

    public FolderTable(SourceText text)
    {
        foreach (var line in text.Lines)
        {
            string[] cells = line.ToString().Split('|').Select(cell => cell.Trim()).ToArray();
            if (cells.Length != 5 || !cells[1].StartsWith("`", StringComparison.Ordinal)) continue;

            // An exception names what it may use in its second cell, and has its reason in the third.
            bool isException = cells[2].StartsWith("`", StringComparison.Ordinal);
            foreach (string name in Names(cells[1]))
                if (isException && cells[3].Length > 0) _exceptions[name] = Names(cells[2]);
                else if (!isException) _unknown[name] = Names(cells[3]);
        }
    }

    public bool IsEmpty => _unknown.Count == 0;

    /// <summary>Whether the whole folder is closed to this one. Folders are written with slashes, below the game's own.</summary>
    public bool Forbids(string folder, string used) =>
        folder.Split('/')[0] != used.Split('/')[0] && Unknown(folder).Any(name => !name.EndsWith(Insides, StringComparison.Ordinal) && IsIn(used, name));

    /// <summary>Whether only the doors of the used folder are open to this one.</summary>
    public bool ShowsOnlyDoors(string folder, string used)
    {
        string[] feature = used.Split('/');
        return feature.Length > 1 && !IsIn(folder, feature[0] + "/" + feature[1]) && Unknown(folder).Contains(feature[0] + Insides);
    }

    public bool IsExcepted(string folder, string type, string used) =>
        _exceptions.Any(exception => IsIn(folder + "/" + type, exception.Key) && exception.Value.Any(name => IsIn(used, name)));

    private static bool IsIn(string folder, string outer) => folder == outer || folder.StartsWith(outer + "/", StringComparison.Ordinal);

    private static string[] Names(string cell) => cell.Split('`').Where((_, i) => i % 2 == 1).ToArray();

    private IEnumerable<string> Unknown(string folder) =>
        _unknown.TryGetValue(folder.Split('/')[0], out string[] names) ? names : Array.Empty<string>();
}
