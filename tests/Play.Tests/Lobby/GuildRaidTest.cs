using Game.Features.Decks;
using Game.Features.GuildRaids;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using LocalServer.Guild;
using LocalServer.Guild.Raids;
using LocalServer.Inventory;
using Play.Tests.Data;
using QvApiModels.Guild.Raid;
using Showings;
using Tests.Shared.Play;

namespace Play.Tests.Lobby;

/// <summary>The guild's raid with a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class GuildRaidTest : IDisposable
{
    private const int LessonAboutLevels = 2;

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
        GoToBoss();
        Assert.True(IsOnPage());
        long end = Raid.Data.Raid.ResultTime;

        // The ticket is spent, so the battle goes on without the count of tickets and the notes between its turns.
        var client = Game.NetworkHandler.Client!.Impl;
        string host = client.Host;
        using var line = new FaultyLine(host);
        line.Decide = static path => path is "/inventory/ap/mono-current" or "/guild/raid/battle/update" ? Trouble.Breakdown : null;
        client.Host = line.Address;
        player.Tap("GuildRaidPage/_btnEnter");
        _member.Fight();
        client.Host = host;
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

    [Fact]
    public void What_the_guild_has_earned_waits_for_the_end_of_a_lesson()
    {
        _member.Arrive();
        _member.Server.Get(static () => SignedInGame.Data.Guild.OnReqGetGuildAndUserAsync(null));
        _member.Server.Arrange(static player => player.State<GuildDues>().ForWars = [Goods.Currency(Currencies.Gold, 100)]);
        Game.TutorialManager.Play(LessonAboutLevels, TutorialType.OutGame);
        Game.SceneController.LobbyScene!.OnSelectTerritory(true, null);
        _member.Player.Pass(10);
        _member.Server.Get(static () => SignedInGame.Data.Guild.OnReqGetGuildAndUserAsync(null));
        _member.Server.Arrange(static player => Assert.NotEmpty(player.State<GuildDues>().ForWars));
        TownStage.SkipLesson();
        _member.Player.Until(static () =>
        {
            // An offer may have been quicker than the answer.
            var top = Game.PopupManager.GetTopPopup();
            if (top is CommonRewardPopup { IsOpened: true }) return true;
            if (top != null) top.OnClick_Escape();
            return false;
        });
    }

    [Fact]
    public void Whoever_follows_a_reward_of_the_guild_to_the_road_stays_there()
    {
        _member.Arrive();
        var lobby = Game.SceneController.LobbyScene!;
        lobby.OnSelectTerritory(false, null);
        _member.Player.Pass(10);
        _member.Server.Arrange(static player => player.State<GuildDues>().ForWars = [Goods.Currency(Currencies.Gold, 100)]);
        var entering = lobby.Territory.OnReqGetGuildAndUser();
        _member.Player.Until(static () => Game.PopupManager.GetTopPopup() is CommonRewardPopup { IsOpened: true });
        lobby.OnSelectCampaign(true);
        _member.ClosePopupsUntil(() => entering.IsCompleted);
        Assert.Equal(PageId.Campaign, Game.PageManager.CurrentPage!.GetId());
    }

    [Fact]
    public void Whoever_is_in_the_hall_on_Monday_is_offered_what_the_week_has_earned()
    {
        _member.Arrive();
        _member.Enter(static town => town.OnReqGetGuildAndUserAsync(true));
        var today = _member.Server.Clock.GetUtcNow().UtcDateTime.Date;
        _member.Server.PassTo(today.AddDays(7 - (((int)today.DayOfWeek + 6) % 7)).AddMinutes(1));
        _member.Player.Tap("GuildPage/_btnRankReward");
    }

    [Fact]
    public void The_last_level_counts_as_beaten_and_the_next_raid_is_seen_on_the_open_page()
    {
        GoToBoss();
        _member.Server.Arrange(static player =>
        {
            var raid = GuildRaid.Current(player.Call, Lodges.OfUser(player.Call, player.Id)!);
            var attack = new RaidProgress.Attack { UserId = player.Id, At = player.Call.NowMs };
            raid.Progress.Attacks.Add(attack);
            raid.Hit(attack, raid.Boss.Health);
        });
        LookAgain();
        var last = Raid.GetRewardGroup(Raid.Data.LevelsBeaten)[0];
        Assert.Equal((Raid.Data.Level, true, true, false), (last.Level, last.IsMine, last.IsClear, last.IsGauge));

        long end = Raid.Data.Raid.EndTime;
        _member.Server.Clock.Ahead += DateTimeOffset.FromUnixTimeMilliseconds(end) - _member.Server.Clock.GetUtcNow() + TimeSpan.FromMinutes(1);
        LookAgain();
        Assert.Equal((RaidState.Open, false), (Raid.Data.Raid.State, SignedInGame.Data.Guild.IsNewRaid));

        void LookAgain()
        {
            var look = Raid.OnReqRaid();
            _member.ClosePopupsUntil(() => look.IsCompleted);
        }
    }

    [Fact]
    public void The_boss_stands_in_the_battle_as_the_others_have_left_him()
    {
        GoToBoss();
        var seen = Boss();
        Strike();
        _member.Player.Tap("GuildRaidPage/_btnEnter");
        _member.Player.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true });
        Assert.NotEqual(seen, seen = Boss());
        Strike();
        _member.Fight(() => Assert.NotEqual(seen, Boss()));

        void Strike() => _member.Server.Arrange(static me =>
        {
            var guild = Lodges.OfUser(me.Call, me.Id)!;
            var raid = GuildRaid.Current(me.Call, guild);
            var attack = new RaidProgress.Attack { UserId = guild.MadeUpMembers().First().UserId, At = me.Call.NowMs };
            raid.Progress.Attacks.Add(attack);
            raid.Hit(attack, raid.Boss.Health / 20);
        });

        static (int Level, long Health) Boss() => SignedInGame.Data.Guild.RaidResponse!.Raid is { } raid ? (raid.RaidBossLevel, raid.CurrentHp) : default;
    }

    [Fact]
    public void The_question_about_the_helper_goes_with_the_troops_page_when_the_raid_ends()
    {
        GoToBoss();
        var player = _member.Player;
        long end = Raid.Data.Raid.ResultTime;
        player.Tap("GuildRaidPage/_btnEnter");
        player.ChooseTroop();
        player.Tap("DeckSetupPage/_btnStart");
        player.Until(static () => Game.PopupManager.IsOpenPopup(PopupId.CommonMessageCheckBox));
        _member.Server.PassTo(DateTimeOffset.FromUnixTimeMilliseconds(end).AddMinutes(1));
        player.Until(static () => Game.PageManager.CurrentPage is not DeckSetupPage);
        Assert.False(Game.PopupManager.IsOpenPopup(PopupId.CommonMessageCheckBox));
    }

    private void GoToBoss()
    {
        var server = _member.Server;
        _member.Arrive(() =>
        {
            while (server.Get(static () => Game.NetworkHandler.Guild.GetGuildRaidAsync(null))!.Raid!.State != RaidState.Open) server.Clock.Ahead += TimeSpan.FromHours(1);
        });
        _member.Enter(static town => town.OnStartGuildRaid());
    }

    private static bool IsOnPage() => Game.PageManager.CurrentPage is GuildRaidPage { IsOpened: true } && !Game.SceneController.IsBusy;
}
