using Game.Data;
using Game.Features.Leagues;
using Game.Lobby;
using Game.Shell;
using Game.Ui;
using LocalServer.Campaign;
using Play.Tests.Data;
using Play.Tests.Start;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Play.Tests.Lobby;

/// <summary>The arena as a player walks through it, with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ArenaTest : IDisposable
{
    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Fighter _fighter = new();

    private static GameService Game => GameService.Instance;

    private static LeagueDataManager League => SignedInGame.Data.League;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void From_the_door_into_a_match_and_back_and_the_season_is_settled_once()
    {
        Arrive();
        Enter(static () => Game.SceneController.LobbyScene!.Outside.OnStartLeagueSelectAsync());
        _player.Tap("Bronze League");
        _player.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
        _player.Tap("_btnStartBattle");
        _player.Until(static () => League.CurrentOpponent != null);
        _player.Tap("_btnStart");
        _player.Until(static () => Game.PageManager.CurrentPage is LeagueMatchingPage { IsOpened: true });
        Assert.False(Game.PageManager.CurrentPage!.OnClick_Escape());
        _player.Until(static () => Fighter.Battle != null);
        var battle = Fighter.Battle!;
        _player.Until(() =>
        {
            _fighter.Move(battle);
            return battle.Ended;
        });
        _player.Until(Fighter.Leave);
        _player.Until(static () => Game.PageManager.CurrentPage is LeagueLobbyPage { IsOpened: true });
        var user = League.GetLeagueLobby()!.LeagueUser!;
        Assert.Equal((1, battle.Failed ? 0 : 1), (user.WinCount + user.LoseCount, user.WinCount));

        // The season ends while the player looks at the league.
        _game.Clock.Ahead += TimeSpan.FromDays(7);
        int seen = 0;
        for (int visit = 0; visit < 2; visit++)
        {
            var way = ContentOf<LeagueLobbyContent>().OnReqLeagueLobbyAsync();
            _player.Until(() =>
            {
                if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return way.IsCompleted;
                if (popup is LeagueLobbyEndPopup) seen++;
                popup.Close();
                return false;
            });
        }

        Assert.Equal(1, seen);
        Assert.Equal(0, League.GetLeagueLobby()!.LeagueUser!.WinCount);
    }

    private static T ContentOf<T>() where T : ContentBase, new() => ContentBase.OfScene<T>();

    private void Enter(Func<Task> way)
    {
        var going = Game.SceneController.LobbyScene!.Enter(way);
        _player.Until(() => going.IsCompleted);
    }

    /// <summary>Somebody who has walked far enough, with heroes who win.</summary>
    private void Arrive()
    {
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = 2000026;
            foreach (var hero in player.Heroes.All) hero.Level = 50;
            player.Heroes.Refresh();
        });

        // The league rests in the last hours of a week.
        if (_game.Clock.GetUtcNow().DayOfWeek == DayOfWeek.Sunday) _game.Clock.Ahead += TimeSpan.FromDays(1);
        _game.Arrive();
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Lobby);
        _player.Until(static () => Player.IsInTown && Game.PageManager.CurrentPage != null);
    }
}
