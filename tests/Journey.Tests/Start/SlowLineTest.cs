using Game.Requests;
using Game.Shell;
using QvApiModels.LogMq.Common.ClientLog;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>Answers that are long under way, and come in another order than they were asked for.</summary>
public sealed class SlowLineTest
{
    private const string Statistics = "/campaign/client/log/campaign/wave", Profile = "/member/profile", Letters = "/postbox/list";

    private static NetworkHandler Network => GameService.Instance.NetworkHandler;

    private static bool MayTap => !TouchBlock.Reasons.Any();

    [Fact]
    public void Answers_that_come_late_disturb_nobody()
    {
        using var game = new PlayedGame();
        game.Open();
        game.Player.BecomePlayer("Juno");
        game.Player.ClearScreen();
        game.Player.Until(static () => MayTap);
        BattlesGoOnWithoutTheirStatistics(game);
        TheLastAnswerFreesTheHands(game);
        WhatWasTakenStaysTaken(game);
    }

    private static void BattlesGoOnWithoutTheirStatistics(PlayedGame game)
    {
        int lost = 0;
        game.Line.Decide = path => path == Statistics && lost++ == 0 ? Trouble.CutAfter : null;
        Network.Campaign.ClientWaveAsync(new LogUpdate(), new LogEnemy());
        Assert.True(MayTap);
        game.Player.Until(() => lost == 2);
        Assert.Null(GameService.Instance.GamePopupManager.GetTopPopup());
        game.Line.Decide = static _ => null;
    }

    private static void TheLastAnswerFreesTheHands(PlayedGame game)
    {
        var letters = new TaskCompletionSource();
        game.Line.Hold = path => path == Letters ? letters.Task : Task.CompletedTask;
        bool hasLetters = false;
        Network.Inbox.ListAsync(_ => hasLetters = true);
        var profile = Network.Member.GetProfileAsync();
        game.Player.Until(() => profile.IsCompleted);
        Assert.False(MayTap || hasLetters);
        letters.SetResult();
        game.Player.Until(() => hasLetters);
        Assert.True(MayTap);
    }

    /// <summary>The town asks for the letters, and while the answer is under way the player empties them.</summary>
    private static void WhatWasTakenStaysTaken(PlayedGame game)
    {
        var inbox = GameService.Instance.DataManager.Inbox;
        var (read, arrival) = (new TaskCompletionSource(), new TaskCompletionSource());
        game.Line.Hold = path =>
        {
            if (path != Letters) return Task.CompletedTask;
            read.TrySetResult();
            return arrival.Task;
        };
        Network.InBackground(inbox.RequestMailList);
        game.Player.Until(() => read.Task.IsCompleted);
        bool isTaken = false;
        Network.Inbox.ReceiveManyAsync(_ => isTaken = true, null);
        game.Player.Until(() => isTaken);
        inbox.SetInboxList(null);
        arrival.SetResult();
        game.Player.Until(() => inbox.InBoxItems!.Count > 0);
        Assert.All(inbox.InBoxItems!, static letter => Assert.True(letter.AlreadyReceived));
    }
}
