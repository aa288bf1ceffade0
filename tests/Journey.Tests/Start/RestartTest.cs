using Game.Features.Events;
using Game.Services.Sounds;
using Game.Shell;
using Game.Shell.Loading;
using Game.Shell.Start;
using LocalServer.Campaign;
using QvEngine;
using Showings;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>A restart is the way out of every trouble, so the tenth must be as good as the first.</summary>
public sealed class RestartTest
{
    private const int Restarts = 10;

    /// <summary>A guild that takes everybody.</summary>
    private const long Beginners = 80;

    private const int StageOfGuilds = 2000029;

    [Fact]
    public void Ten_restarts_leave_nothing_behind()
    {
        using var game = new PlayedGame();

        // The pool of connections grows and shrinks with how many requests happen to be under way at once.
        game.Line.HangsUp = true;
        game.Open();
        game.Player.BecomePlayer("Juno");

        SeeEventsOfToday(game);

        // The first ones fill what is kept for good: layouts, pictures, tables.
        for (int i = 0; i < 3; i++) GoRound(game);
        var first = Count();
        for (int i = 0; i < Restarts; i++) GoRound(game);

        // The push channel is one connection with both its ends here. On a busy machine old ones take their time to close.
        int most = first.Connections + 4;
        var last = first;
        SpinWait.SpinUntil(
            () =>
            {
                game.Player.Pass(1);
                last = Count();
                return last.Connections <= most;
            },
            Patience.Long);

        Assert.Equal(first.Objects, last.Objects);
        Assert.Equal(first.Listeners, last.Listeners);
        Assert.InRange(last.Files, 0, first.Files + Restarts - 1);
        Assert.InRange(last.Connections, 0, most);
        // Buffers for answers stay in the runtime's pool, one set for each thread that was ever busy with them.
        Assert.InRange(last.Bytes - first.Bytes, long.MinValue, 2_500_000);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_guilds_member_hears_the_guild_from_the_start()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Arrange(static player => player.State<CampaignState>().ClearedStageId = StageOfGuilds);
        string? channel = null;
        GameService.Instance.NetworkHandler.Guild.SendJoinGuildAsync(Beginners, answer => channel = answer.GuildAndUser?.ChatChannelId);
        game.Player.Until(() => channel != null);
        GoRound(game);
        Assert.Equal(channel, GameService.Instance.ChatManager.GuildChannel);
    }

    [Fact]
    public void The_title_has_its_music_each_time()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        GameService.Instance.Restart();

        // As slowly as players see it: the title is ready before the way to it has ended.
        game.Player.Until(static () =>
        {
            SpinWait.SpinUntil(static () => false, 5);
            return GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is IntroScene;
        });
        game.Player.Pass(30);
        Assert.Equal("BGM_Title", SoundManager.CurrentBgm);
    }

    private static void GoRound(PlayedGame game)
    {
        GameService.Instance.Restart();

        // A late answer would still lead into a battle.
        GameService.Instance.SceneController.OpenScene(SceneId.Ingame);
        game.Player.Tap("Tap to begin");
        game.Player.Until(static () =>
        {
            Assert.True(Scenes.Find<LoadingScene>() == null || Scenes.Find<LoadingUIView>() != null, "The window went dark between title and town.");
            return Player.IsInTown;
        });
        game.Player.Pass(60);
    }

    /// <summary>They call once a day, some time after the player has arrived. Until then each start makes their popup ready.</summary>
    private static void SeeEventsOfToday(PlayedGame game)
    {
        GoRound(game);
        TownStage.SkipLesson();
        bool hasSeen = false;
        game.Player.Until(() =>
        {
            var top = GameService.Instance.PopupManager.GetTopPopup();
            if (top == null || !top.IsOpened) return hasSeen;
            hasSeen |= top is EventBannerPopup;
            top.OnClick_Escape();
            return false;
        });
    }

    private static (int Objects, string Listeners, int Files, int Connections, long Bytes) Count()
    {
        var components = new List<Component>();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) root.GetAllInChildren(components);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();

        var open = OpenFiles();
        int connections = CountConnections(open);
        // The runtime opens its libraries when they are first needed, and keeps them.
        int libraries = open.Count(static target => target.EndsWith(".dll", StringComparison.Ordinal));
        return (components.Count, Listeners.Count(components), open.Count - connections - libraries, connections, GC.GetTotalMemory(true));
    }

    /// <summary>One that is closed at this moment has no target any more.</summary>
    private static List<string> OpenFiles() => Directory.Exists("/proc/self/fd")
        ? [.. Directory.GetFiles("/proc/self/fd").Select(static file => new FileInfo(file).LinkTarget ?? "").Where(static target => target.Length > 0)]
        : [];

    private static int CountConnections(List<string> open) => open.Count(static target => target.StartsWith("socket:", StringComparison.Ordinal));
}
