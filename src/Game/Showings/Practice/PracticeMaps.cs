using System.Globalization;
using Game.GameService.Resources;
using QvCore.Puzzle.Maps;

namespace Game.Showings.Practice;

/// <summary>The maps that can be played for practice: those of the stages, and any file that a designer is drawing.</summary>
public static class PracticeMaps
{
    public const string First = "practice";

    private const string Folder = "Maps/";

    /// <summary>Those made for practice come first.</summary>
    public static List<string> Names() =>
    [
        .. QvEngine.Resources.Folders.SelectMany(static folder => folder.Paths)
            .Where(static path => path.StartsWith(Folder, StringComparison.Ordinal))
            .Select(static path => Path.GetFileNameWithoutExtension(path))
            .OrderBy(static name => !name.StartsWith(First, StringComparison.Ordinal))
            .ThenBy(static name => name, StringComparer.Ordinal),
    ];

    public static bool Has(string name) => Names().Contains(name) || File.Exists(name);

    public static PuzzleMapData Load(string name) => Names().Contains(name)
        ? ResourceManager.LoadResource<PuzzleMapData>("MapData/" + name, ResourceManager.Bundle.mapdata)!
        : PuzzleMapReader.Read(name, File.ReadAllText(name));

    /// <summary>"stone_2" as "Stone 2".</summary>
    public static string TitleOf(string name) =>
        CultureInfo.InvariantCulture.TextInfo.ToTitleCase(Path.GetFileNameWithoutExtension(name).Replace('_', ' '));
}
