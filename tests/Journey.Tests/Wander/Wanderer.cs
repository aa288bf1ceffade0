using System.Diagnostics;
using System.Numerics;
using System.Text.RegularExpressions;
using Game.Features.FindWay;
using Game.Lobby;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Wander;

/// <summary>
/// Somebody who has never seen the game and touches whatever there is, mostly what is still new. The dice decide, so the same seed goes the same
/// way, as far as the server's pace allows.
/// </summary>
internal sealed partial class Wanderer(PlayedGame game, int seed)
{
    private const int StepsBetweenReturns = 80, MostOfBattle = 30, MostTapsHome = 150, StepsOfCircle = 20, StepsOfDay = 25, Remembered = 30;

    private const string Guest = "_guest";

    /// <summary>Ways out of the account or the game, which would be the end of the walk.</summary>
    private static readonly HashSet<string> Avoided = ["_googlePlayGame", "_facebook", Guest];

    private readonly Random _dice = new(seed);
    private readonly Dictionary<string, int> _known = [];
    private readonly Queue<string> _way = [];
    private readonly Dictionary<string, string> _complaints = [];
    private string? _wayApart;
    private int _inBattle;
    private int _errors;

    private static GameService Game => GameService.Instance;

    private static bool IsSignedIn => Game.SceneController.GetCurScene()?.GetId() is SceneId.Lobby or SceneId.Ingame;

    /// <summary>Every place where the walk came by, with how many things were touched there.</summary>
    public IEnumerable<string> Places => _known.Keys.GroupBy(static thing => thing.Split(": ")[0]).Select(static place => $"{place.Key} {place.Count()}").Order();

    public string Complaints => string.Join("\n\n", _complaints.Values);

    public void Walk(int steps)
    {
        for (int i = 1; i <= steps; i++)
        {
            if (i % StepsBetweenReturns == 0) GoHome();
            else if (_dice.Next(StepsOfDay) == 0) PassMidnight();
            else if (_dice.Next(16) == 0) PressBack();
            else if (_dice.Next(16) == 0) Swipe();
            else TouchSomething();
        }

        GoHome();
    }

    /// <summary>From wherever it is, the back key leads to the road and to the question whether to leave the game; what asks for a tap gets one.</summary>
    private void GoHome()
    {
        long start = Stopwatch.GetTimestamp();
        string last = "";
        for (int i = 0; !AsksToLeave(); i++)
        {
            // What still loads takes its time, however fast the frames fly by.
            if (i >= MostTapsHome && Stopwatch.GetElapsedTime(start) > Patience.Long) Fail("There is no way back to the road");
            string before = Place();

            // Some questions come again until they get another answer than the back key's.
            if (i % StepsOfCircle == StepsOfCircle - 1) TouchSomething();
            else PressBack();

            // Back from the question whether to stop something leads to what runs, and from there to the question.
            if ((Place() == before || Place() == last) && !AsksToLeave()) TouchSomething();
            last = before;
        }

        for (int i = 0; AsksToLeave(); i++)
        {
            if (i == MostTapsHome) Fail("The question whether to leave the game does not go");

            // What was asked for on the way and came late stands before the question, and some of it wants a tap.
            if (IsAskedLast()) PressBack();
            else TouchSomething();
        }

        Settle();
    }

    /// <summary>With nothing left to read, the player has what the server's books say. An answer that is still under way gets its time.</summary>
    private void Settle()
    {
        long start = Stopwatch.GetTimestamp();
        while (CompareHoldings() is [_, ..] differences)
        {
            if (Stopwatch.GetElapsedTime(start) > Patience.Long) Fail($"{string.Join('\n', differences)}\nThe way to where they parted:\n  {_wayApart}");
            if (Game.PopupManager.GetTopPopup() is { IsOpened: true } late) late.OnClick_Escape();
            game.Player.Pass(1);
            Thread.Yield();
        }
    }

    /// <summary>Some rewards are handed out only when the player has read of them, so a difference on the way is no fault yet. But it is known where it began.</summary>
    private string[] CompareHoldings()
    {
        string[] differences = [];
        if (IsSignedIn) game.Arrange(player => differences = Holdings.Differences(player));
        _wayApart = differences.Length == 0 ? null : _wayApart ?? Way();
        return differences;
    }

    /// <summary>The game hears of it with its next answer.</summary>
    private void PassMidnight()
    {
        Note($"{Place()}: a day ends");
        game.Clock.Ahead += game.Clock.NextDay - game.Clock.GetUtcNow();
        if (IsSignedIn) Game.DataManager.Ap.RefreshData();
        Look();
    }

    private static bool AsksToLeave() => Player.Texts().Contains(LocalText.GetString("Common_Game_Quit"));

    private static bool IsAskedLast() => Place() == nameof(MessagePopup);

    private void TouchSomething()
    {
        if (AsksToLeave() && IsAskedLast())
        {
            PressBack();
            return;
        }

        var things = new List<GameObject>();
        CollectAll(things);
        string place = Place();
        foreach (var (thing, name) in things.ConvertAll(thing => (thing, $"{place}: {Describe(thing)}")).OrderBy(one => _known.GetValueOrDefault(one.Item2) + (_dice.NextDouble() * 3)))
        {
            if (name.Contains(LocalText.GetString("Setting_Unregister"), StringComparison.Ordinal) || ScreenSearch.ObstacleTo(thing) != null) continue;
            _known[name] = _known.GetValueOrDefault(name) + 1;
            Note(name);
            var spot = thing.Transform.ToWorld(thing.Transform.Rect.Center);
            for (int taps = _dice.Next(8) == 0 ? 2 : 1; taps > 0; taps--) Tap(spot);
            if (thing.Get<QvEngine.Widgets.InputField>() != null) InputFeed.Text("Ho <b>");
            Look();
            return;
        }

        Note($"{place}: nothing to touch");
        WaitForSomething();
    }

    /// <summary>The title takes as long as its downloads, and then a tap anywhere.</summary>
    private void WaitForSomething()
    {
        long start = Stopwatch.GetTimestamp();
        var things = new List<GameObject>();
        while (!things.Exists(static thing => ScreenSearch.ObstacleTo(thing) == null))
        {
            if (Stopwatch.GetElapsedTime(start) > Patience.Long) Fail("There is nothing to touch");
            Tap(default);
            Look();
            things.Clear();
            CollectAll(things);
        }
    }

    private void Tap(Vector2 spot)
    {
        InputFeed.TouchDown(0, spot);
        game.Player.Pass(1);
        InputFeed.TouchUp(0, spot);
        game.Player.Pass(1);
    }

    private void PressBack()
    {
        Note($"{Place()}: back");
        InputFeed.KeyDown(Key.Back);
        game.Player.Pass(1);
        InputFeed.KeyUp(Key.Back);
        Look();
    }

    private void Swipe()
    {
        Note($"{Place()}: swipe");
        int way = _dice.Next(2) == 0 ? 300 : -300;
        game.Player.Swipe(new(0, -way / 2), new(_dice.Next(4) == 0 ? way : 0, way / 2));
        Look();
    }

    /// <summary>Waits as long as the game wants to, and looks whether everything is in order.</summary>
    private void Look()
    {
        game.Player.Pass(_dice.Next(6) == 0 ? 40 : 8);
        long start = Stopwatch.GetTimestamp();
        while (TouchBlock.Reasons.Any() || Game.SceneController.IsBusy)
        {
            if (Stopwatch.GetElapsedTime(start) > Patience.Long) Fail($"Nothing can be touched: {string.Join(", ", TouchBlock.Reasons)}");
            game.Player.Pass(1);
            Thread.Yield();
        }

        if (Game.EchoScreenManager is { } sleep && sleep != null) sleep.Clear();
        foreach (string error in game.Errors.Skip(_errors)) Complain(error);
        _errors = game.Errors.Length;
        foreach (string text in Player.Texts().Where(static text => RawText().IsMatch(text)).ToArray()) Complain($"\"{text}\" is no text for players");
        if (PopupFault() is { } fault) Complain(fault);
        CompareHoldings();
        LeaveLongBattle();
    }

    /// <summary>A popup shows something, and only a popup dims the scene.</summary>
    private static string? PopupFault()
    {
        if (Game.PopupManager.GetTopPopup() is { } top && top != null)
        {
            var graphics = new List<Graphic>();
            top.GameObject.GetAllInChildren(graphics);
            return graphics.Exists(static graphic => graphic.IsActiveAndEnabled) ? null : $"{top.GetType().Name} is empty";
        }

        var layer = Scenes.Find<PopupView>();
        return layer != null && layer.GameObject.Find("_boardDimmed") is { } dimmer && dimmer != null && dimmer.ActiveInHierarchy ? "The scene is dimmed without a popup" : null;
    }

    /// <summary>Battles are tested elsewhere; here one looks around in them, and goes.</summary>
    private void LeaveLongBattle()
    {
        if (Game.PageManager.CurrentPage is FindWayPage { IsOpened: true })
        {
            // There the back key only stops the clock, and goes on.
            if (++_inBattle <= MostOfBattle) return;
            Note("gives the game up");
            ContentBase.OfScene<FindWayContent>().CloseFindWay();
        }

        if (Game.SceneController.GetCurScene()?.GetId() != SceneId.Ingame) _inBattle = 0;
        else if (++_inBattle > MostOfBattle)
        {
            _inBattle = 0;
            Note("leaves the battle");
            ((SceneBase)Game.SceneController.GetCurScene()!).LeaveForLobby();
            game.Player.Until(static () => Player.IsInTown);
        }
    }

    private static void CollectAll(List<GameObject> things)
    {
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) Collect(root, things);
    }

    private static void Collect(GameObject here, List<GameObject> things)
    {
        if (!here.ActiveSelf || (Avoided.Contains(here.Name) && !IsWayIn(here))) return;
        foreach (var component in here.Components)
            if (component is ITouchClick or ITouchPress)
            {
                things.Add(here);
                break;
            }

        foreach (var child in here.Children) Collect(child, things);
    }

    /// <summary>On the title the same key leads back to the same guest.</summary>
    private static bool IsWayIn(GameObject key) => key.Name == Guest && Game.SceneController.GetCurScene()?.GetId() == SceneId.Intro;

    private static string Describe(GameObject thing)
    {
        var texts = new List<Text>();
        thing.GetAllInChildren(texts);
        string said = texts.Find(static text => text.IsActiveAndEnabled && text.Value.Length > 0) is { } label && label != null ? $" \"{label.Value.Replace('\n', ' ')}\"" : "";
        return $"{(thing.Parent is { } above && above != null ? above.Name : "")}/{thing.Name}{said}";
    }

    private static string Place()
    {
        var popup = Game.GamePopupManager.GetTopPopup();
        if (popup == null) popup = Game.PopupManager.GetTopPopup();
        if (popup != null) return popup.GetType().Name;
        var scene = Game.SceneController.GetCurScene();
        return scene is LobbyScene && Game.PageManager.CurrentPage is { } page && page != null ? page.GetId().ToString() : $"{scene?.GetId()}";
    }

    private void Note(string step)
    {
        _way.Enqueue(step);
        if (_way.Count > Remembered) _way.Dequeue();
    }

    private string Way() => string.Join("\n  ", _way);

    /// <summary>Remembers a fault, once, and goes on: a walk finds several.</summary>
    private void Complain(string fault)
    {
        string kind = fault.Split('\n')[0];
        if (_complaints.ContainsKey(kind)) return;
        _complaints[kind] = $"{fault}\nThe way there:\n  {Way()}\nOn the screen: {string.Join(" | ", Player.Texts().Take(60))}";
    }

    private void Fail(string fault)
    {
        Complain(fault);
        Assert.Fail(Complaints);
    }

    /// <summary>A key of a text, or a place for a value.</summary>
    [GeneratedRegex(@"\{\d|^[A-Z][A-Za-z0-9]*(_[A-Za-z0-9]+)+$")]
    private static partial Regex RawText();
}
