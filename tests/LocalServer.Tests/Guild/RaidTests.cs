using LocalServer.Guild.Raids;
using LocalServer.Inventory;
using LocalServer.Postbox;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvApiModels.Guild.Ranking;
using QvApiModels.InGameVerifier;
using static QvApiModels.ErrorCodes.QvErrorCode;

namespace LocalServer.Tests.Guild;

/// <summary>The shared boss: whose damage counts, and what it brings.</summary>
public sealed class RaidTests
{
    [Fact]
    public async Task Battles_side_by_side_add_up_whatever_is_repeated_or_overtaken()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        (TestPlayer one, long guildId) = await server.NewGuild(isPublic: false);
        TestPlayer other = await server.NewMember(guildId);
        Raid start = await RaidOf(one);
        Assert.Equal(one.Deck().HeroIds, (await one.Ask(GuildApi.Decks)).Decks![0].HeroIds!.Order());       // whoever fights for the first time finds a troop there
        await one.Refused(ECG_GUILD_RAID_FIND_PREPARATION_FAIL, GuildApi.ResultRaidBattle, Result(start, 5));

        Assert.Equal(2, (await one.SendTwice(GuildApi.PrepareRaidBattle, Preparation(one, start))).Ap!.Amount);
        Assert.True((await other.Send(GuildApi.GetRaidState, new RaidStateRequest { GuildId = guildId })).Attacked);
        await Prepare(other, start);
        await one.Send(GuildApi.UpdateRaidBattle, new RaidUpdateRequest { RaidBossId = start.RaidBossId, PuzzleDamage = 700, SkillDamage = 300 });
        await one.Send(GuildApi.UpdateRaidBattle, new RaidUpdateRequest { RaidBossId = start.RaidBossId, PuzzleDamage = 200 });
        await one.Refused(EC_INVALID_REQUEST, GuildApi.ResultRaidBattle, Result(start, -1));
        Assert.Equal(start.MaxHp - 1000, (await RaidOf(other)).CurrentHp);

        await other.Send(GuildApi.ResultRaidBattle, Result(start, start.MaxHp));
        await one.Send(GuildApi.ResultRaidBattle, Result(start, 1500));
        Assert.Equal(1500, (await one.Send(GuildApi.ResultRaidBattle, Result(start, 9000))).Contribution);
        RaidResponse page = await one.Ask(GuildApi.GetGuildRaid);
        Assert.Equal((2, 1500), (page.Raid!.RaidBossLevel, page.Raid.MaxHp - page.Raid.CurrentHp));
        Assert.Equal([other.Id, one.Id], page.DamageRanks!.Select(rank => rank.UserId));
        Assert.Equal(server.Clock.NowMs / 1000, page.RecentHistories![start.StartTime][0].CreatedAt);

        for (int ticket = 0; ticket < 2; ticket++) await Fight(one, 1);
        await one.Refused(ECG_GUILD_RAID_AP_USE_FAIL, GuildApi.PrepareRaidBattle, Preparation(one, start));
    }

    [Fact]
    public async Task Mates_fight_by_the_clock_and_the_end_pays_those_who_fought_once()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        TestPlayer fighter = await server.NewMember(), leaver = await server.NewMember(), idler = await server.NewMember();
        await Fight(fighter, 5000);
        await Fight(leaver, 5000);
        server.Clock.Advance(TimeSpan.FromDays(2));
        RaidResponse midway = await fighter.Ask(GuildApi.GetGuildRaid);
        Assert.True(midway.DamageRanks!.Count > 8 && midway.Raid!.RaidBossLevel > 3);

        server.Clock.MoveTo(midway.Raid.ResultTime - Calendar.Minute);
        await idler.Refused(ECG_GUILD_RAID_INVALID_ENTERANCE_TIME, GuildApi.PrepareRaidBattle, Preparation(idler, midway.Raid));
        server.Clock.Advance(TimeSpan.FromDays(30));
        await leaver.Send(GuildApi.GetRankReward, new RankRewardRequest { UserId = leaver.Id });
        await leaver.Ask(GuildApi.WithdrawUser);
        Assert.Empty((await fighter.Ask(GuildApi.ObsoleteGetGuildLobby)).GuildRaid!.Acquires!);

        GuildRaidLobby ended = (await fighter.Lobby()).GuildRaid!;
        Assert.Equal((RaidState.Close, midway.Raid.RaidBossId), (ended.Raid!.State, ended.Raid.RaidBossId));
        int rewards = server.Tables.GuildRaidBossListRepository.GetOrThrow(ended.Raid.RaidBossId).RewardGroupId;
        long coins = server.Tables.GuildRaidRewardGroupRepository.GetRewardIdsByMaxLevel(rewards, ended.Raid.RaidBossLevel - 1)
            .Sum(id => Goods.OfReward(server.Tables, id)[0].Count);
        Assert.True((await fighter.Lobby()).GuildRaid is { Raid.State: RaidState.Open, Acquires: [] });
        Assert.Equal(coins, fighter.Holds(GuildSteps.GuildCoins));
        Assert.Equal(coins, leaver.Look(inside => inside.State<MailState>().Letters.Last(letter => letter.TemplateId == 5002).Goods[0].Count));
        Assert.Empty((await idler.Lobby()).GuildRaid!.Acquires!);
    }

    [Fact]
    public async Task A_beaten_boss_ends_the_raid_gives_latecomers_their_ticket_back_and_returns_harder()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        TestPlayer hero = await server.NewMember(), late = await server.NewMember();
        Raid start = await RaidOf(hero);
        await Prepare(late, start);

        // No beginner does that; the one who could is as strong as the whole guild.
        RaidResultResponse boast = await Fight(hero, long.MaxValue);
        Assert.True(!boast.IsClear && boast.Contribution < start.MaxHp * 30);
        await Prepare(hero, start);
        hero.Arrange(inside => inside.State<RaidBattle>().Power = int.MaxValue);
        Assert.True((await hero.Send(GuildApi.ResultRaidBattle, Result(start, long.MaxValue))).IsClear);
        Assert.True(await RaidOf(hero) is { State: RaidState.Close, RaidBossLevel: 30, CurrentHp: 0 });

        await late.Send(GuildApi.ResultRaidBattle, Result(start, 800));
        Assert.True(await late.Send(GuildApi.ResultRaidBattle, Result(start, 800)) is { ApReturn: true, Contribution: 0, Ap.Amount: 3 });
        server.Clock.MoveTo(start.EndTime);
        Assert.Equal(DifficultyOf(start) + 1, DifficultyOf(await RaidOf(hero)));

        int DifficultyOf(Raid raid) => (int)server.Tables.GuildRaidBossListRepository.GetOrThrow(raid.RaidBossId).Difficulty;
    }

    [Fact]
    public async Task Whoever_is_sent_away_during_an_attack_leaves_the_boss_to_the_others()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        (TestPlayer manager, long guildId) = await server.NewGuild(isPublic: false);
        TestPlayer fighter = await server.NewMember(guildId);
        await Prepare(fighter, await RaidOf(manager));
        Assert.True(await IsFought());
        await manager.Ask(GuildApi.KickGuildUser, fighter.Id);
        Assert.False(await IsFought());

        async Task<bool> IsFought() => (await manager.Send(GuildApi.GetRaidState, new RaidStateRequest { GuildId = guildId })).Attacked;
    }

    [Fact]
    public async Task One_raid_pays_a_player_in_one_guild_only()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        TestPlayer wanderer = await server.NewMember();
        await WinRaid();
        Assert.NotEmpty((await wanderer.Lobby()).GuildRaid!.Acquires!);

        await wanderer.Ask(GuildApi.WithdrawUser);
        server.Clock.Advance(TimeSpan.FromDays(1));
        await wanderer.Join(GuildSteps.Beginners - 1);
        await WinRaid();
        Assert.Empty((await wanderer.Lobby()).GuildRaid!.Acquires!);

        server.Clock.MoveTo((await RaidOf(wanderer)).EndTime);
        await WinRaid();
        Assert.NotEmpty((await wanderer.Lobby()).GuildRaid!.Acquires!);

        async Task WinRaid()
        {
            Raid raid = await RaidOf(wanderer);
            await Prepare(wanderer, raid);
            wanderer.Arrange(static inside => inside.State<RaidBattle>().Power = int.MaxValue);
            Assert.True((await wanderer.Send(GuildApi.ResultRaidBattle, Result(raid, long.MaxValue))).IsClear);
        }
    }

    [Fact]
    public async Task Boosts_of_the_strong_colour_count_once_each_and_only_up_to_the_limit()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        (TestPlayer player, _) = await server.NewGuild(isPublic: false);
        Raid raid = await RaidOf(player);
        string strongItems = server.Tables.GuildRaidBossListRepository.GetOrThrow(raid.RaidBossId).ItemIdArray!;
        var strong = server.Tables.BoostRepository.GetValues().Where(boost => strongItems.Contains($"{boost.ItemId}")).ToList();
        var helper = server.Tables.HelperRepository.GetValues().First(row => row.Boosts.Count(boost => boost.Id == strong[0].Id) == 1);
        int weak = helper.Boosts.First(boost => !strong.Exists(row => row.Id == boost.Id)).Id;
        player.Give(Goods.Helper(helper.Id));
        RaidPrepareRequest preparation = Preparation(player, raid);
        preparation.Deck!.HelperId = helper.Id;
        await player.Send(GuildApi.PrepareRaidBattle, preparation);

        Assert.Equal(strong[0].AddRaidColorDmgRateF2, await BonusAfter([strong[0].Id]));
        Assert.Equal(strong[0].AddRaidColorDmgRateF2, await BonusAfter([strong[0].Id, weak]));
        Assert.Equal(10000, await BonusAfter(Enumerable.Repeat(strong[0].Id, 100)));

        async Task<int> BonusAfter(IEnumerable<int> boosts)
        {
            var log = new InGameVerificationLog { Steps = [.. boosts.Select(id => new InGameStep { CommandType = InputCommandType.UseHelper, Value2 = (uint)id })] };
            await player.Send(GuildApi.UpdateRaidBattle, new RaidUpdateRequest { RaidBossId = raid.RaidBossId, InGameLog = log });
            return (await RaidOf(player)).AdditiveDamageF2;
        }
    }

    private static async Task<Raid> RaidOf(TestPlayer player) => (await player.Ask(GuildApi.GetGuildRaid)).Raid!;

    private static RaidPrepareRequest Preparation(TestPlayer player, Raid raid) => new() { RaidBossId = raid.RaidBossId, MonsterId = raid.MonsterId, Deck = player.Deck() };

    private static Task<RaidPrepareResponse> Prepare(TestPlayer player, Raid raid) => player.Send(GuildApi.PrepareRaidBattle, Preparation(player, raid));

    private static RaidResultRequest Result(Raid raid, long damage) => new() { RaidBossId = raid.RaidBossId, SkillDamage = damage };

    private static async Task<RaidResultResponse> Fight(TestPlayer player, long damage)
    {
        Raid raid = await RaidOf(player);
        await Prepare(player, raid);
        player.FightOn();
        return await player.Send(GuildApi.ResultRaidBattle, Result(raid, damage));
    }
}
