using System.Globalization;
using QvEngine;

namespace Showings.Gallery;

/// <summary>A figure of the package, with its name and the colour that it is shown on.</summary>
public sealed record CastMember(string Path, string Title, string Color, int Stars)
{
    /// <summary>All that the content builder has listed.</summary>
    public static IEnumerable<CastMember> All()
    {
        foreach (string line in (Resources.ReadText("figures.txt") ?? "").Split('\n'))
            if (line.Split('\t') is [var path, var title, var color, var stars]) yield return new CastMember(path, title, color, int.Parse(stars, CultureInfo.InvariantCulture));
    }
}
