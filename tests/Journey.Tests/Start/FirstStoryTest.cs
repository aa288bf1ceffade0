using Game.Board.Views.Objects;
using Game.Services.Sounds;
using Game.Settings;
using Game.Shell;
using Game.Stories;
using LocalServer.Inventory;
using QvApiModels.Inventory.Private;
using QvEngine;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Start;

/// <summary>The first minutes of a new player.</summary>
public sealed class FirstStoryTest
{
    [Fact]
    public void A_new_player_is_told_a_story_matches_fights_three_battles_and_comes_to_town()
    {
        using var game = new PlayedGame();
        game.Open(knowsTheGame: false);

        // As somebody else wants the glims, who has just signed out.
        QvUIBlockObjectBlockBase.SetSymbolDarknessData(new SettingBlockData { UseSymbol = true });
        game.Player.SignIn();
        game.Player.Until(static () => ScreenSearch.Find("_btnSkip", out _) != null);

        // Whoever leaves goes on with the story that they have not seen to its end. Without a name they are asked who they are.
        ComeBack(game);
        game.Player.Until(static () => ScreenSearch.Find("_inputNickname", out _) != null);
        Assert.Equal("BGM_Story_Calm", SoundManager.CurrentBgm);
        game.Line.Decide = static path => path == "/member/register" ? Trouble.CutAfter : null;
        game.Player.GiveName("Juno");
        game.Player.Until(static () => ScreenSearch.Find("Try Again", out _) != null);
        game.Line.Decide = static _ => null;
        ComeBack(game);
        Assert.Equal("Juno", GameService.Instance.DataManager.User.User!.Nickname);
        Match(game.Player);
        game.Arrange(static player => player.Pay(TransactionReason.CampaignPrepare, Goods.Energy(Currencies.CampaignEnergy, player.Energies.Count(Currencies.CampaignEnergy))));
        for (int battle = 1; battle <= 3; battle++)
        {
            if (battle == 3) WaitForEnergy(game);
            game.Player.SkipStory();
            Fight(game.Player);
        }

        game.Player.Until(static () => Fighter.Leave() && Player.IsInTown);
        Assert.Equal("1-1", GameService.Instance.DataManager.Campaign.ClearedStage!.StageNum);
        Assert.Empty(game.Errors);
    }

    private static void ComeBack(PlayedGame game)
    {
        game.Kill();
        game.Player.Tap("Sign in: Guest");
        game.Player.Tap("Play as Guest");
        game.Player.SkipStory();
    }

    private static void Match(Player player)
    {
        player.Until(static () => Scenes.Find<FirstUserStoryPuzzle>()!.PlaceOf(2, 1) != default);
        player.Pass(120);
        var puzzle = Scenes.Find<FirstUserStoryPuzzle>()!;
        Assert.Equal("BGM_Story_Calm", SoundManager.CurrentBgm);
        Assert.False(QvUIBlockObjectBlockBase.UseSymbol);
        player.Swipe(puzzle.PlaceOf(2, 1), puzzle.PlaceOf(1, 1));
        player.Until(() => puzzle.Matched);
    }

    /// <summary>The third battle costs some, and so did each try at it before.</summary>
    private static void WaitForEnergy(PlayedGame game)
    {
        game.Player.Until(static () => PlayedGame.Sees("You don't have enough energy."));
        game.Clock.Pass(TimeSpan.FromHours(1));
        game.Player.Tap("OK");
    }

    private static void Fight(Player player)
    {
        var fighter = new Fighter();
        player.Until(static () => Fighter.Battle != null);
        var battle = Fighter.Battle!;
        player.FollowLesson();
        player.Until(() =>
        {
            fighter.Move(battle);
            return battle.Ended;
        });
        Assert.False(battle.Failed);
    }
}
