using Game.Features.GuildRaids;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Play.Tests.Data;
using QvApiModels.Guild.Raid;

namespace Play.Tests.Lobby;

/// <summary>The guild's raid with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildRaidTest : IDisposable
{
    private readonly GuildMember _member = new();

    private static GameService Game => GameService.Instance;

    private static GuildRaidContent Raid => ContentBase.OfScene<GuildRaidContent>();

    public void Dispose() => _member.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]                          // the raid ends while the player fights once more
    public void An_attack_leads_back_to_the_boss_and_the_end_pays_once(bool endsInBattle)
    {
        var (server, player) = (_member.Server, _member.Player);
        _member.Arrive(() =>
        {
            while (server.Get(static () => Game.NetworkHandler.Guild.GetGuildRaidAsync(null))!.Raid!.State != RaidState.Open) server.Clock.Ahead += TimeSpan.FromHours(1);
        });
        _member.Enter(static town => town.OnStartGuildRaid());
        Assert.True(IsOnPage());
        long end = Raid.Data.Raid.ResultTime;
        player.Tap("GuildRaidPage/_btnEnter");
        _member.Fight();
        player.Until(IsOnPage);
        Assert.True(SignedInGame.Data.Guild.RaidResponse!.Participation);
        if (!endsInBattle) EndRaid();
        else
        {
            player.Tap("GuildRaidPage/_btnEnter");
            _member.Fight(EndRaid);
            player.Until(IsOnPage);
        }

        int paid = 0;
        for (int visit = 0; visit < 2; visit++)
        {
            var look = Raid.OnReqRaid();
            player.Until(() =>
            {
                if (Game.PopupManager.GetTopPopup() is not { IsOpened: true } popup) return look.IsCompleted;
                if (popup is GuildRaidResultConfirmPopup) paid++;
                popup.Close();
                return false;
            });
        }

        Assert.Equal((1, RaidState.Close), (paid, Raid.Data.Raid.State));
        player.Tap("GuildRaidPage/_btnResult");
        Assert.True(Game.PopupManager.IsOpenPopup(PopupId.GuildRaidResult));

        void EndRaid() => server.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(end) - server.Clock.GetUtcNow() + TimeSpan.FromMinutes(1);
    }

    private static bool IsOnPage() => Game.PageManager.CurrentPage is GuildRaidPage { IsOpened: true } && !Game.SceneController.IsBusy;
}
