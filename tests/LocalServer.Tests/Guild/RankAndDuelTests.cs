using LocalServer.Guild;
using LocalServer.Inventory;
using LocalServer.Postbox;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.Guild.Duel;
using QvApiModels.Guild.Ranking;
using QvApiModels.Guild.War;
using static QvApiModels.ErrorCodes.QvErrorCode;

namespace LocalServer.Tests.Guild;

/// <summary>The weekly ranking, and the decks of duels.</summary>
public sealed class RankAndDuelTests
{
    [Fact]
    public async Task A_guild_is_ranked_from_its_second_week_and_pays_those_who_were_in_it()
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer founder, long guildId) = await server.NewGuild();
        RankResponse first = await Rank(founder);
        Assert.Equal((0, guildId, 80), (first.PlayerGuild!.Order, first.PlayerGuild.GuildId, first.GuildRanks!.Count));
        await founder.Refused(ECG_GUILD_RANK_NOT_FOUND, GuildApi.GetRankReward, Claim(founder));
        TestPlayer leaver = await server.NewMember(guildId);

        server.Clock.Advance(TimeSpan.FromDays(7));
        TestPlayer newcomer = await server.NewMember(guildId);
        RankResponse second = await Rank(founder);
        Assert.True(second is { Rewarded: false, PlayerGuild: { Order: > 0, RewardDataId: > 0 } });
        Assert.Equal(second.GuildRanks!.OrderByDescending(row => row.GuildPoint), second.GuildRanks);
        Assert.Equal(Enumerable.Range(1, 8), second.GuildRanks!.Select(row => row.RewardDataId).Distinct());
        RankGuildResponse best = await founder.Ask(GuildApi.GetRankGuild, second.GuildRanks![0].GuildId);
        Assert.Equal(second.GuildRanks[0].GuildPoint, best.GuildBattlePowerPoint + best.GuildWarPoint + best.GuildRaidPoint);

        await newcomer.Refused(ECG_NO_PERMISSION, GuildApi.GetRankReward, Claim(founder));
        await newcomer.Refused(ECG_GUILD_RANK_GET_RANK_REWARD_ID_FAILED, GuildApi.GetRankReward, Claim(newcomer));
        List<RewardItem> reward = (await founder.Send(GuildApi.GetRankReward, Claim(founder))).RewardItems!;
        await founder.Refused(ECG_GUILD_RANK_GET_RANK_REWARD_ID_FAILED, GuildApi.GetRankReward, Claim(founder));
        Assert.True((await Rank(founder)).Rewarded && (await Rank(newcomer)).Rewarded);

        // It follows who leaves without it, with what the last war paid, and nobody else.
        const int Spoils = 7;
        leaver.Arrange(inside => inside.State<GuildDues>().ForWars = [Goods.Currency(Currencies.Gold, Spoils)]);
        foreach (TestPlayer gone in new[] { leaver, founder, newcomer }) await gone.Ask(GuildApi.WithdrawUser);
        Assert.Equal(Spoils + reward.Sum(one => one.Amount), leaver.Look(LeftBehind).Single().Goods.Sum(one => one.Count));
        Assert.Empty(founder.Look(LeftBehind).Concat(newcomer.Look(LeftBehind)));

        // Whoever stays and forgets it gets it when the next week begins, whoever asks first.
        TestPlayer forgetful = await server.NewMember();
        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.True(await Rank(forgetful) is { Rewarded: false });
        Assert.Empty(forgetful.Look(LeftBehind));
        server.Clock.Advance(TimeSpan.FromDays(7));
        Assert.NotEmpty((await forgetful.Ask(PostboxApi.List)).List!);
        Assert.True(await Rank(forgetful) is { Rewarded: false });
        Assert.Single(forgetful.Look(LeftBehind));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(2, 1)]
    [InlineData(52, 4)] // as many as a mail would have been kept
    public async Task Weeks_in_which_nobody_looked_are_paid_by_mail(int weeks, int missed)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer member = await server.NewMember();
        server.Clock.Advance(TimeSpan.FromDays(7));
        await member.Send(GuildApi.GetRankReward, Claim(member));

        server.Clock.Advance(TimeSpan.FromDays(7 * weeks));
        List<RewardItem> reward = (await member.Send(GuildApi.GetRankReward, Claim(member))).RewardItems!;
        Assert.Equal(missed * reward.Sum(one => one.Amount), member.Look(LeftBehind).Sum(letter => letter.Goods.Sum(one => one.Count)));
    }

    [Fact]
    public async Task Mates_duel_against_the_defence_that_a_player_chose()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer defender = await server.NewMember(), attacker = await server.NewMember();
        defender.GiveAllHeroes();
        Deck chosen = defender.Deck(2), twice = attacker.Deck(), helped = attacker.Deck();
        twice.HeroIds![1] = twice.HeroIds[0];
        helped.HelperId = 10;
        foreach (Deck? wrong in new[] { null, chosen, twice, helped })
            await attacker.Refused(ECG_GUILD_DUEL_INVALID_DECK, GuildApi.DuelUpdateAttackerDeck, new DuelDeckUpdateRequest { Deck = wrong });

        await defender.Send(GuildApi.DuelUpdateDefenderDeck, new WarDefenderDeckUpdateRequest { Deck = defender.Deck(1) });
        await defender.Send(GuildApi.DuelUpdateDefenderDeck, new WarDefenderDeckUpdateRequest { Deck = chosen });
        Assert.Equal(chosen.HeroIds, (await defender.Ask(GuildApi.DuelDefenderDecks)).Decks![0].HeroIds);
        List<GuildDuelUser> mates = (await attacker.Ask(GuildApi.GetDuelUsers)).DuelUsers!;
        Assert.Equal(chosen.HeroIds, mates.Single(mate => mate.UserId == defender.Id).CostumedHeroes!.Select(hero => hero.Id));
        Assert.All(mates, mate => Assert.True(mate.UserId != attacker.Id && mate.CostumedHeroes!.Count == 5));
    }

    private static Task<RankResponse> Rank(TestPlayer player) => player.Send(GuildApi.GetRank, new RankRequest { UserId = player.Id });

    private static List<MailState.Letter> LeftBehind(Player player) => player.State<MailState>().Letters.FindAll(letter => letter.TemplateId == GuildMails.LeftBehind);

    private static RankRewardRequest Claim(TestPlayer player) => new() { UserId = player.Id };
}
