using Game.Features.GuildDuels;
using Game.Services;
using Game.Shell;
using LocalServer.Guild.Decks;
using Play.Tests.Data;
using QvMetaTable.Defines;

namespace Play.Tests.Lobby;

/// <summary>The duels of a guild's members with a real server behind them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildDuelTest : IDisposable
{
    private readonly GuildMember _member = new();

    private static GameService Game => GameService.Instance;

    public void Dispose() => _member.Dispose();

    [Fact]
    public void A_duel_is_fought_where_the_player_likes_and_neither_costs_nor_brings_anything()
    {
        _member.Arrive();
        _member.Enter(static town => town.OnStartGuildDuelField());
        Assert.True(IsOnPage());
        var before = _member.Belongings();
        Tap("GuildDuelPage/_btnAttack", "GuildWarDefenseInfoPopup/_btnDuel", "DeckSetupPage/_btnFieldType", "Silver League", "GuildDuelFieldTypePopup/_btnSelect");
        Assert.Equal(StatRateType.LeagueWarSilver, Util.GetStatRateType());
        Assert.Equal(GameMode.GuildDuel, _member.Fight().Mode);
        _member.Player.Until(IsOnPage);
        Assert.Equal(before, _member.Belongings());

        // Another look changes nothing unless the key says so.
        Tap("GuildDuelPage/_btnAttack", "GuildWarDefenseInfoPopup/_btnDuel", "DeckSetupPage/_btnFieldType", "Guild War", "GuildDuelFieldTypePopup/_btnClose");
        Assert.Equal(StatRateType.LeagueWarSilver, Util.GetStatRateType());
    }

    [Fact]
    public void The_others_meet_the_troop_that_the_player_leaves_for_them()
    {
        _member.Arrive();
        _member.Enter(static town => town.OnStartGuildDuelField());
        Tap("GuildDuelPage/_btnSetDefence", "DeckSetupPage/_btnStart");
        _member.Player.Until(IsOnPage);
        int kept = 0;
        _member.Server.Arrange(player => kept = player.State<GuildDecks>().DuelDefence.Count);
        Assert.Equal(1, kept);
    }

    private static bool IsOnPage() => Game.PageManager.CurrentPage is GuildDuelPage { IsOpened: true } && !Game.SceneController.IsBusy;

    private void Tap(params string[] keys)
    {
        foreach (string key in keys) _member.Player.Tap(key);
    }
}
