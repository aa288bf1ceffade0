using Game.Features.GuildRaids;
using Game.Lobby;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Campaign;
using Play.Tests.Data;
using Play.Tests.Start;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Play.Tests.Lobby;

/// <summary>The guild's raid with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildRaidTest : IDisposable
{
    private const long Beginners = 80;

    private readonly SignedInGame _game = new();
    private readonly Player _player = new();
    private readonly Fighter _fighter = new();

    private static GameService Game => GameService.Instance;

    private static GuildRaidContent Raid => ContentBase.OfScene<GuildRaidContent>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void An_attack_leads_back_to_the_boss_and_the_end_pays_once()
    {
        Arrive();
        var way = Game.SceneController.LobbyScene!.Enter(static () => Game.SceneController.LobbyScene!.Territory.OnStartGuildRaid());
        _player.Until(() => way.IsCompleted);
        Assert.True(IsOnPage());
        _player.Tap("GuildRaidPage/_btnEnter");
        _player.Tap("_btnStart");
        _player.Until(() =>
        {
            // Others may be fighting already, and whoever goes without a helper is asked whether that is meant.
            if (Game.PopupManager.GetTopPopup() is MessagePopup { IsOpened: true }) _player.Tap("_btnConfirm");
            return Fighter.Battle != null;
        });
        var battle = Fighter.Battle!;
        _player.Until(() =>
        {
            _fighter.Move(battle);
            return battle.Ended;
        });
        _player.Until(Fighter.Leave);
        _player.Until(IsOnPage);
        Assert.True(SignedInGame.Data.Guild.RaidResponse!.Participation);

        _game.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(Raid.Data.Raid.ResultTime) - _game.Clock.GetUtcNow() + TimeSpan.FromMinutes(1);
        int paid = 0;
        for (int visit = 0; visit < 2; visit++)
        {
            var look = Raid.OnReqRaid();
            _player.Until(() =>
            {
                if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return look.IsCompleted;
                if (popup is GuildRaidResultConfirmPopup) paid++;
                popup.Close();
                return false;
            });
        }

        Assert.Equal((1, RaidState.Close), (paid, Raid.Data.Raid.State));
        _player.Tap("GuildRaidPage/_btnResult");
        Assert.True(Game.PopupManager.IsOpenPopup(PopupId.GuildRaidResult));
    }

    private static bool IsOnPage() => Game.PageManager.CurrentPage is GuildRaidPage { IsOpened: true } && !Game.SceneController.IsBusy;

    /// <summary>Somebody of a guild, with heroes who can stand a raid, while one goes on.</summary>
    private void Arrive()
    {
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = 2000026;
            foreach (var hero in player.Heroes.All) hero.Level = 50;
            player.Heroes.Refresh();
        });
        _game.Arrive();
        _game.Ask<SendJoinGuildResponse>(static done => Game.NetworkHandler.Guild.SendJoinGuildAsync(Beginners, done));
        while (_game.Get(static () => Game.NetworkHandler.Guild.GetGuildRaidAsync(null))!.Raid!.State != RaidState.Open) _game.Clock.Ahead += TimeSpan.FromHours(1);
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        Game.SetLocalizeType(LocalizeType.ENG, true);
        Game.GameObject.KeepAcrossScenes();
        Game.SceneController.OpenScene(SceneId.Lobby);
        _player.Until(static () => Player.IsInTown && Game.PageManager.CurrentPage != null);
    }
}
