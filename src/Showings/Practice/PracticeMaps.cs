using System.Globalization;
using Game.Board.Views;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Maps;
using QvEngine.Drawing;

namespace Showings.Practice;

/// <summary>The maps that can be played for practice: those of the stages, and any file that a designer is drawing.</summary>
public static class PracticeMaps
{
    public const string First = "practice";

    private const string Folder = "Maps/";

    /// <summary>Those made for practice come first.</summary>
    public static List<string> Names() =>
    [
        .. QvEngine.Resources.Folders.SelectMany(static folder => folder.PathsIn(Folder))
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

    /// <summary>A map is known by the rarest thing that stands on it: the crates around are only its setting.</summary>
    public static Sprite? IconOf(string name)
    {
        var rarest = Load(name).Blocks
            .Where(static block => block.HasCoveredType || block.ExtType > BlockTypeExt.Normal)
            .GroupBy(static block => (block.coveredType, block.ExtType))
            .MinBy(static kind => kind.Count())?.First();
        if (rarest is null) return QvPuzzleUISpriteUtils.GetBlockIcon(BlockType.Red + (name.Length % 5), BlockTypeExt.Normal);
        return rarest.HasCoveredType
            ? QvPuzzleUISpriteUtils.GetPropertyIcon(rarest.coveredType, rarest.PropHP)
            : QvPuzzleUISpriteUtils.GetBlockIcon(rarest.Type, rarest.ExtType, rarest.HP, rarest.dmgType);
    }
}
