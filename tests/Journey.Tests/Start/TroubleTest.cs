using System.Diagnostics;
using Game.Features.Heroes;
using Game.Shell;
using Game.Ui.Popups;
using LocalServer.Campaign;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>Whatever happens to a request of the start, the player reads something, can go on, and has what they had.</summary>
public sealed class TroubleTest
{
    private static readonly Trouble[] Kinds = [Trouble.CutBefore, Trouble.CutAfter, Trouble.Refusal, Trouble.Breakdown, Trouble.Nonsense];

    public static TheoryData<Trouble> Each => new(Kinds);

    private static readonly string[] WaysOn = ["Try Again", "OK", "Tap to begin"];

    /// <summary>Each request fails in one way: all ways for all of them take minutes. Each way has its own test, since whatever takes minutes on a busy machine is ended as hanging.</summary>
    [Theory]
    [MemberData(nameof(Each))]
    public void Every_request_may_fail(Trouble kind)
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        string[] owned = Owned();
        int before = game.Line.Requests.Length;
        GoToTown(game);
        // In an order that no line changes, so that every request has its way.
        string[] chain = [.. game.Line.Requests.Skip(before).Order(StringComparer.Ordinal)];
        Assert.True(chain.Length > 30, string.Join(' ', chain));

        var stuck = new List<string>();
        for (int i = Array.IndexOf(Kinds, kind); i < chain.Length; i += Kinds.Length)
        {
            int left = chain.Take(i + 1).Count(path => path == chain[i]);
            game.Line.Decide = path => path == chain[i] && --left == 0 ? kind : null;
            bool arrived = GoToTown(game);
            if (!arrived || !owned.SequenceEqual(Owned())) stuck.Add($"{chain[i]}: {string.Join(' ', Owned())}, {string.Join(" | ", Player.Texts())}");
        }

        Assert.Equal("", string.Join('\n', stuck));
    }

    [Fact]
    public void Features_that_break_down_keep_nobody_out_of_the_others()
    {
        string[] broken = ["advent", "attendance", "challenge-tower", "event", "expedition", "flea-market", "league", "mission", "tavern"];
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Arrange(static player => player.State<CampaignState>().ClearedStageId = 2000026);
        game.Line.Decide = path => broken.Contains(path.Split('/')[1]) ? Trouble.Breakdown : null;
        GameService.Instance.Restart();
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () => Player.IsInTown);
        game.Player.Pass(60);
        Assert.IsNotType<MessagePopup>(GameService.Instance.PopupManager.GetTopPopup());
        game.Player.ClearScreen();
        game.Player.Tap("Heroes");
        game.Player.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroesPage { IsOpened: true });

        // As soon as the server has recovered, the road knows all that the start had to do without.
        game.Line.Decide = static _ => null;
        var data = GameService.Instance.DataManager;
        Assert.False(data.Mission.IsAvailSeasonPass() || data.FleaMarket.KnowsStalls || data.Event.HasBegun);
        game.Player.Tap("Campaign");
        game.Player.Until(() => data.Mission.IsAvailSeasonPass() && data.FleaMarket.KnowsStalls && data.Event.HasBegun);
    }

    private static string[] Owned()
    {
        var data = GameService.Instance.DataManager;
        return [$"{data.Inventory.Gold} {data.Inventory.Dia} {data.Hero.GetHeroInventoryUnits().Count} {data.User.User?.Nickname}"];
    }

    /// <summary>Starts again and taps whatever leads on. False when nothing does.</summary>
    private static bool GoToTown(PlayedGame game)
    {
        GameService.Instance.Restart();
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < Patience.Long)
        {
            // Half a second: to read the screen takes as long as many frames.
            game.Player.Pass(30);
            if (Player.IsInTown) return true;
            string? key = Array.Find(WaysOn, static key => ScreenSearch.Find(key, out _) != null);
            if (key != null) game.Player.TapIfThere(key);
        }

        return false;
    }
}
