using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Game.Services.Sounds;
using Game.Shell;
using QvEngine;
using QvEngine.Audio;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using Showings;

namespace Game.Tests;

/// <summary>Looks for every picture, effect, layout, figure, sound and text that the code names. What the tables name has a check of its own.</summary>
public sealed partial class CodeNamesTests : PackageTest
{
    /// <summary>They begin like something that is painted or said, but are settings, movements, codes of errors, a table, and fields of answers and reports.</summary>
    private static readonly string[] OtherNames =
    [
        "battle_over", "check_first_yn", "check_token", "event_minigame_fever_on", "event_minigame_ready_go", "ingame_tutorial_003", "itemblock_bible_1", "itemblock_charm_1",
        "itemblock_poison_1", "league_bronze", "league_score", "legend_gacha", "result_code", "result_msg", "sign_in_provider", "stall_idle", "story_main_char_group_data", "user_payload",
        "API_ERR_EXEC", "API_ERR_PAY_USER_CANCEL", "API_ERR_REQ_WRONG", "ECE_EXPEDITION", "Day_Hour", "Story_ManaStoneMatch_",
    ];

    /// <summary>Folders in which the code looks for assets that the package keeps elsewhere. There the last part of the path is the name.</summary>
    private static readonly string[] OtherFolders = ["Atlases", "Background", "MapData", "Prefab", "Sound", "Textures"];

    private static readonly string[] TextTables = ["string_data.csv", "script_data.csv", "BuiltIn/system_string_data.csv"];

    [Fact]
    public void Everything_that_the_code_names_is_there()
    {
        var paths = LayoutLibrary.Paths.Concat(AudioClip.Paths).Concat(Resources.Folders.SelectMany(static folder => folder.PathsIn()).Select(static path => path.Split('.')[0])).ToArray();
        string[] painted = [.. Sprites(), .. paths.Where(static path => path.StartsWith("picture/", StringComparison.Ordinal)).Select(static path => path[(path.LastIndexOf('/') + 1)..])];
        // In place of a text that is missing players would read its key. Keys that begin small are those of tables, which have a check of their own.
        string[] texts = [.. TextTables.SelectMany(static table => File.ReadLines(Path.Combine(ContentPackage.Folder, "Tables", table))).Select(static line => line.Split(',')[0])];
        var known = painted.Concat(texts).Concat(ConstantKeys.All).Concat(paths).Concat(paths.SelectMany(static path => path.Split('/'))).ToHashSet(StringComparer.OrdinalIgnoreCase);
        var families = painted.Concat(texts.Where(static key => key is [>= 'A' and <= 'Z', ..])).Where(static name => name.Contains('_', StringComparison.Ordinal)).Select(static name => name.Split('_')[0]).Append("BGM").ToHashSet();
        var folders = LayoutLibrary.Paths.Concat(AudioClip.Paths).Select(static path => path.Split('/')[0]).Concat(OtherFolders).ToHashSet(StringComparer.OrdinalIgnoreCase);

        string[] asked = [.. WordsInCode().Select(static word => word.Split('.', ':')[0]).Where(word => word.Split('/') is [var folder, _, ..] ? folders.Contains(folder) : Name().IsMatch(word) && families.Contains(word.Split('_')[0]))];
        Assert.True(asked.Length > 300, $"only {asked.Length} names were found in the code");
        string[] missing = [.. asked.Except(OtherNames).Where(word => !IsThere(word) && !IsThere(word[(word.LastIndexOf('/') + 1)..]))];
        Assert.True(missing.Length == 0, string.Join('\n', missing));

        // Of a name that the code puts together only the beginning is known.
        bool IsThere(string word) => word.Length == 0 || known.Contains(word) || known.Any(name =>
            name.StartsWith(word, StringComparison.OrdinalIgnoreCase) && (word[^1] is '_' or '/' || char.IsAsciiDigit(name[word.Length])));
    }

    [Fact]
    public void Every_sound_of_the_interface_and_its_layouts_is_there()
    {
        string[] layouts = [.. Directory.EnumerateFiles(Path.Combine(Checkout.Root, "content", "Layouts"), "*.xml", SearchOption.AllDirectories).Select(File.ReadAllText)];
        var asked = Enum.GetValues<SoundManager.Btn>().Select(static sound => $"BuiltIn/Sounds/UI/UI_Btn_{sound}")
            .Concat(Enum.GetValues<SoundManager.Efx>().Select(static sound => $"Sounds/Efx/UI_Efx_{sound}"))
            .Concat(layouts.SelectMany(static text => Sound().Matches(text)).Select(static found => found.Groups[1].Value))
            .Concat(layouts.SelectMany(static text => BattleSound().Matches(text)).Select(static found => "Sounds/Ingame/" + found.Groups[1].Value));
        string[] missing = [.. asked.Except(AudioClip.Paths, StringComparer.OrdinalIgnoreCase)];
        Assert.True(missing.Length == 0, string.Join('\n', missing));
    }

    private static IEnumerable<string> Sprites() => Resources.Folders.SelectMany(static folder => folder.PathsIn())
        .Where(static path => path.StartsWith("atlas/", StringComparison.Ordinal) && path.EndsWith(".txt", StringComparison.Ordinal))
        .SelectMany(static path => QvEngine.Drawing.Sprites.Atlas(Path.GetFileNameWithoutExtension(path))!.Sprites).Select(static sprite => sprite.Name);

    /// <summary>All texts in the code of the game, its tables and its examples, also the pieces of those that are put together.</summary>
    private static List<string> WordsInCode()
    {
        var words = new List<string>();
        foreach (var type in new[] { typeof(ContentPackage), typeof(Showing), typeof(ConstantKeys) })
        {
            using var file = new PEReader(File.OpenRead(type.Assembly.Location));
            var code = file.GetMetadataReader();
            for (var word = MetadataTokens.UserStringHandle(1); !word.IsNil; word = code.GetNextHandle(word)) words.Add(code.GetUserString(word));
        }

        return words;
    }

    [GeneratedRegex("^[A-Za-z][A-Za-z0-9]*(_[A-Za-z0-9]*)+$")]
    private static partial Regex Name();

    [GeneratedRegex("\"((?:BuiltIn/)?Sounds/[^\"]+)\"")]
    private static partial Regex Sound();

    [GeneratedRegex("\"((?:SFX|Ingame_Block|Ingame_Death)_\\w+)\"")]
    private static partial Regex BattleSound();
}
