using System.Text.Json;
using Game.Shell;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvCore.Puzzle.Maps;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using Showings.Interface;
using Showings.Practice;

namespace Showings;

/// <summary>Opens single layouts and scenes by name: for looking at them while they are made, and for tests.</summary>
public static class Showing
{
    /// <summary>The front page.</summary>
    public const string Home = "Gallery/Home";

    private const string Puzzle = "puzzle";
    private const string Attendance = "attendance";
    private const string Battle = "battle";
    private const string Popup = "popup";
    private const string Part = "part";
    private const string Page = "page";
    private const string Story = "story";

    /// <summary>The page that was opened last, for whoever changes its layout.</summary>
    private static (string Name, GameObject Root)? _page;

    public static IEnumerable<string> Names() =>
    [
        Puzzle,
        Battle,
        .. BattleStage.Names.Concat(AfterBattleExamples.All.Keys).Select(static mode => $"{Battle}:{mode}"),
        .. PracticeMaps.Names().Select(static map => $"{Puzzle}:{map}"),
        .. PopupExamples.All.Keys.Select(static id => $"{Popup}:{id}"),
        .. PageExamples.All.Keys.Select(static id => $"{Page}:{id}"),
        .. RowExamples.All.Keys.Select(static rows => RowsPage.Path + rows),
        .. PartExamples.All.Keys.Select(static part => $"{Part}:{part}"),
        .. LayoutLibrary.Paths,
    ];

    /// <summary>Opens what has this name, or what a player sees first.</summary>
    public static bool TryOpen(string? name, out string problem)
    {
        name = name switch { null => Home, Puzzle => $"{Puzzle}:{PracticeMaps.First}", Battle => $"{Battle}:{BattleStage.First}", _ => name };
        problem = "";
        try
        {
            if (Find(name) is { } open) open();
            else problem = $"There is no {name}. --list names all that can be opened; pages and parts are those of src/Showings/Interface.";
        }
        catch (Exception fault) when (fault is LayoutException or PuzzleMapException or JsonException or KeyNotFoundException)
        {
            problem = fault.Message;
        }

        return problem.Length == 0;
    }

    /// <summary>Shows the open page as its layout is now. While that has faults, they are in the log and the page stays.</summary>
    public static void Reopen()
    {
        if (_page is not var (name, root) || root == null) return;
        try
        {
            LayoutLibrary.Load(name);
        }
        catch (LayoutException fault)
        {
            Log.Error(fault.Message);
            return;
        }

        Leave(root, name);
    }

    /// <summary>Takes away the page that an object is on and opens another. One that is broken is a line in the log and leads to the front page.</summary>
    public static void Leave(GameObject part, string next)
    {
        var page = part;
        while (page.Parent != null) page = page.Parent;
        page.DestroyNow();
        if (TryOpen(next, out string problem)) return;
        Log.Error(problem);
        if (next != Home) TryOpen(Home, out _);
    }

    private static Action? Find(string name) => name.Split(':', 2) switch
    {
        [Puzzle, var map] when PracticeMaps.Has(map) => () => QvDummyScene.Open(map),
        [Attendance, var day] when File.Exists(day) => () => GuildAttendanceReplayScene.Open(day),
        [Battle, var mode] when BattleStage.Has(mode) => () => BattleStage.Open(mode),
        [Battle, var test] when File.Exists(test) => () => GameServiceForTestScene.Open(test),
        [Story, var number] when int.TryParse(number, out int story) =>
            () => InterfaceStage.Show(game => game.StoryManager.PlayStoryByGroupId(story, null, hideStoryOnFinished: true)),
        _ when FindExample(name.Split(':')) is var (example, language) => () => InterfaceStage.Show(example, language),
        _ when name.StartsWith(RowsPage.Path, StringComparison.Ordinal) && FindRows(name[RowsPage.Path.Length..].Split(':')) is var (rows, language) =>
            () => InterfaceStage.Show(game => RowsPage.Open(rows, game.SceneController.GetCurScene()!.GetPageView()!.GameObject), language),
        _ when LayoutLibrary.Has(name) => () => OpenLayout(name),
        _ => null,
    };

    private static void OpenLayout(string name)
    {
        // Read side by side while the objects are built and the window opens; the first frame would read them one by one.
        Layout layout = LayoutLibrary.Load(name);
        _ = layout.LoadPicturesAsync();
        _page = (name, layout.Create());
    }

    /// <summary>"Events", or in another language "Events:JPN".</summary>
    private static (string Rows, LocalizeType Language)? FindRows(string[] name)
    {
        var language = LocalizeType.ENG;
        return RowExamples.All.ContainsKey(name[0]) && (name.Length < 2 || Enum.TryParse(name[1], out language)) ? (name[0], language) : null;
    }

    /// <summary>"popup:CommonReward", or in another language "popup:CommonReward:JPN"; pages and parts likewise.</summary>
    private static (Action<GameService> Example, LocalizeType Language)? FindExample(string[] name)
    {
        var language = LocalizeType.ENG;
        if (name is [_, _, var wanted] && !Enum.TryParse(wanted, out language)) return null;
        return name switch
        {
            [Popup, var popup, ..] when Enum.TryParse(popup, out PopupId id) && PopupExamples.All.TryGetValue(id, out var open) =>
                (game => open(game.PopupManager), language),
            [Page, var page, ..] when Enum.TryParse(page, out PageId id) && PageExamples.All.TryGetValue(id, out var start) => (start, language),
            [Battle, var moment, ..] when AfterBattleExamples.All.TryGetValue(moment, out var tell) => (tell, language),
            [Part, var part, ..] when PartExamples.All.TryGetValue(part, out var show) => (show, language),
            _ => null,
        };
    }
}
