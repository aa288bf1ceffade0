using System.Text.Json;
using LocalServer.Guild;
using LocalServer.Guild.Members;
using LocalServer.Guild.Wars;
using QvApiModels.Endpoints;
using QvApiModels.Guild.War;
using static QvApiModels.ErrorCodes.QvErrorCode;

namespace LocalServer.Tests.Guild;

/// <summary>The war from matching to its reward. Battles are fought in its first instant, before any made-up fighter stirs.</summary>
public sealed class WarTests
{
    private static readonly DateTimeOffset BattlesBegin = GuildSteps.CycleStart.AddHours(4);

    [Fact]
    public async Task A_war_goes_through_its_phases_and_the_defence_is_fixed_when_battles_begin()
    {
        await using TestServer server = await TestServer.Start(GuildSteps.CycleStart);
        TestPlayer player = await server.NewMember();
        (TestPlayer loner, _) = await server.NewGuild(isPublic: false);
        player.GiveAllHeroes();
        await Pass(WarState.Matching);

        // Where too few are, others may still come.
        Assert.Equal(WarState.Matching, (await loner.Ask(GuildApi.GetWar)).WarState);
        Assert.True((await player.Lobby()).GuildWar is { WarState: WarState.Waiting, IsParticipant: true });
        Assert.Empty((await player.Ask(GuildApi.UnAvailableHeroResetList)).DefenderHeroIds!);

        var defence = new WarDefenderDeckUpdateRequest { Deck = player.Deck(1) };
        await player.Refused(ECG_GUILD_WAR_ATTEND_HERO_NOT_FOUND, GuildApi.UpdateDefenderDeck, new() { Deck = defence.Deck, HeroMetaIds = [1, 2, 3, 4, 5] });
        await player.Send(GuildApi.UpdateDefenderDeck, defence);
        await player.Refused(ECG_GUILD_WAR_BATTLE_PREPARE_FAIL_TIME_LIMITATION, GuildApi.AttackerDecks, default, (await Foes(player))[0].UserId);
        await Pass(WarState.Waiting);

        Assert.Equal(WarState.ShortFall, (await loner.Ask(GuildApi.GetWar)).WarState);
        await player.Refused(ECG_GUILD_WAR_CANNOT_UPDATE_DECK, GuildApi.UpdateDefenderDeck, new() { Deck = player.Deck(2) });
        WarBattleFieldResponse field = await player.Ask(GuildApi.GetWarBattleField);
        Assert.Equal(defence.Deck.HeroIds, field.PlayerMemberStates!.Single(member => member.UserId == player.Id).Heroes!.Select(hero => hero.Id));
        Assert.Equal(defence.Deck.HeroIds, (await player.Ask(GuildApi.UnAvailableHeroResetList)).DefenderHeroIds);
        long defender = defence.Deck.HeroIds![0];
        player.Arrange(inside => inside.Heroes.Get(defender).Level = 2);
        await player.Refused(ECH_HERO_RESET_FAIL_GUILD_WAR_USED, HeroApi.HeroResetLevel, new() { SlotId = defender });
        TestPlayer latecomer = await server.NewMember();
        await latecomer.Refused(ECG_GUILD_WAR_BATTLE_USER_NOT_FOUND, GuildApi.AttackerDecks, default, field.OpponentMemberStates![0].UserId);
        await Pass(WarState.DuringWar);

        Assert.Empty((await player.Ask(GuildApi.UnAvailableHeroResetList)).DefenderHeroIds!);
        Assert.Empty((await player.Send(GuildApi.GetWarEndResult, new WarResultRequest())).Acquires!);
        await Pass(WarState.EndWar);
        await Pass(WarState.Matching);
        Assert.True((await latecomer.Ask(GuildApi.GetWar)).IsParticipant);

        async Task Pass(WarState expected)
        {
            WarResponse war = await player.Ask(GuildApi.GetWar);
            Assert.Equal(expected, war.WarState);
            server.Clock.MoveTo(war.EndTime);
        }
    }

    [Fact]
    public async Task One_attacker_holds_a_defender_and_the_next_finds_the_wounds()
    {
        await using TestServer server = await TestServer.Start(BattlesBegin);
        TestPlayer one = await server.NewMember(), other = await server.NewMember();
        WarMemberState foe = (await Foes(one))[0];
        Assert.Equal(one.Id, (await one.Ask(GuildApi.AttackerDecks, foe.UserId)).LockId);
        Assert.Equal((MemberState.None, MemberState.Ready), ((await Foes(one))[0].MemberState, (await Foes(other))[0].MemberState));
        Assert.False(await other.Ask(GuildApi.AttackerReturn, foe.UserId));
        Assert.True(await Prepare(other, foe) is { Opponent.MemberState: MemberState.Ready, AttackCount: 0 } refused && refused.LockId == one.Id);

        await Prepare(one, foe);
        Assert.Equal(1, (await Prepare(one, foe)).AttackCount);
        Assert.False(await one.Ask(GuildApi.AttackerReturn, foe.UserId));

        // A battle of one's own that was cut off keeps out only the others.
        Assert.Equal((MemberState.None, one.Id), ((await Foes(one))[0].MemberState, (await one.Ask(GuildApi.AttackerDecks, foe.UserId)).LockId));
        Assert.Equal(MemberState.During, (await other.Ask(GuildApi.GetStatus, foe.UserId)).MemberState);
        await other.Refused(ECG_GUILD_WAR_BATTLE_INVALIDATE, GuildApi.ResultWarBattle, Result(foe, fallen: 5));
        await one.Send(GuildApi.UpdateWarBattle, new BattleUpdateRequest { DefenseUserId = foe.UserId, DefenseUnits = Units(foe, 2), TurnCount = 4 });
        await one.Send(GuildApi.UpdateWarBattle, new BattleUpdateRequest { DefenseUserId = foe.UserId, DefenseUnits = Units(foe, 0), TurnCount = 3 });
        Assert.Equal(2, (await Foes(other))[0].Heroes!.Count(hero => hero.CurrentHp == 0));

        // The claim to have won counts for nothing, and neither does a better result sent later.
        await one.Send(GuildApi.ResultWarBattle, Result(foe, fallen: 3));
        Assert.True(await one.Send(GuildApi.ResultWarBattle, Result(foe, fallen: 5)) is { IsClear: false, VictoryPoints: 32 });
        await one.Refused(ECG_GUILD_WAR_BATTLE_PREPARE_FAIL_ALREADY_USED_HERO, GuildApi.PrepareWarBattle, new() { DefenceUserId = foe.UserId, AttackDeck = one.Deck() });

        Assert.Equal(3, (await Prepare(other, foe)).Opponent!.Heroes!.Count(hero => hero.CurrentHp == 0));
        Assert.True(await other.Send(GuildApi.ResultWarBattle, Result(foe, fallen: 5)) is { IsClear: true, VictoryPoints: 67, TotalVictoryPoints: 99 });
        WarAttackerDecksResponse resting = await one.Ask(GuildApi.AttackerDecks, foe.UserId);
        Assert.True(resting is { LockId: > 0, Opponent: { MemberState: MemberState.RegenTime, EliminateCount: 1 } } && resting.LockId != one.Id);
        server.Clock.MoveTo(resting.Opponent.RegenTime);
        Assert.All((await Foes(one))[0].Heroes!, hero => Assert.Equal(hero.MaxHp, hero.CurrentHp));
    }

    [Fact]
    public async Task Attacks_are_counted_and_an_abandoned_battle_ends_as_last_reported()
    {
        await using TestServer server = await TestServer.Start(BattlesBegin);
        TestPlayer player = await server.NewMember();
        player.GiveAllHeroes();
        List<WarMemberState> foes = await Foes(player);
        await Prepare(player, foes[1]);
        await Prepare(player, foes[0], deck: 1);
        await player.Send(GuildApi.UpdateWarBattle, new BattleUpdateRequest { DefenseUserId = foes[0].UserId, DefenseUnits = Units(foes[0], 1), TurnCount = 2 });
        await player.Refused(ECG_GUILD_WAR_BATTLE_PREPARE_FAIL_COUNT_LIMITATION, GuildApi.PrepareWarBattle, new() { DefenceUserId = foes[2].UserId, AttackDeck = player.Deck(2) });

        server.Clock.Advance(TimeSpan.FromHours(20));
        Assert.True(await player.Send(GuildApi.ResultWarBattle, Result(foes[0], fallen: 5)) is { IsClear: false, VictoryPoints: 10 });
        Assert.True((await player.Lobby()).GuildWar is { AttackCount: 2, AttackMaxCount: 3 });

        // Who has attacked is free to be reset when no attack is left.
        Assert.Equal(10, (await player.Ask(GuildApi.UnAvailableHeroResetList)).AttackHeroIds!.Count);
        await Prepare(player, (await Foes(player)).Find(static foe => foe.MemberState == MemberState.None)!, deck: 2);
        Assert.Empty((await player.Ask(GuildApi.UnAvailableHeroResetList)).AttackHeroIds!);
    }

    [Fact]
    public async Task Nobody_was_attacked_before_they_joined()
    {
        await using TestServer server = await TestServer.Start(BattlesBegin.AddHours(30));
        for (long guildId = GuildSteps.Beginners; guildId > GuildSteps.Beginners - 10; guildId--)
        {
            TestPlayer newcomer = await server.NewMember(guildId);
            Assert.True((await newcomer.Ask(GuildApi.GetWar)).IsParticipant);
            List<WarMatch.Battle> battles = server.Inside(call => call.Find<WarMatch>(guildId)!.Battles);
            Assert.NotEmpty(battles);
            Assert.DoesNotContain(battles, battle => battle.DefenderId == newcomer.Id);
        }
    }

    [Theory]
    [InlineData(12, 25)]                        // the next rank has guilds as large, but far stronger
    [InlineData(GuildSteps.Beginners, 100)]     // the player has outgrown all mates
    public async Task Foes_are_about_as_strong_and_none_comes_back_for_five_wars(long guildId, int level)
    {
        await using TestServer server = await TestServer.Start(BattlesBegin);
        TestPlayer player = await server.NewRecruit();
        server.Inside(call => Admission.Admit(call, Lodges.Open(call, guildId), player.Id, call.NowMs));
        player.Arrange(inside =>
        {
            foreach (var hero in inside.Heroes.All) (hero.Level, hero.PromoteCount) = (level, level / 25);
            inside.Heroes.Refresh();
        });
        var foes = new List<long>();
        for (int war = 0; war < 12; war++)
        {
            WarBattleFieldResponse field = await player.Ask(GuildApi.GetWarBattleField);
            foes.Add(field.OpponentWarGuildInfo!.GuildId);
            double mates = field.PlayerMemberStates!.Where(member => member.UserId != player.Id).Average(mate => mate.Power);
            Assert.InRange(field.OpponentMemberStates!.Average(foe => foe.Power) / mates, 0.8, 1.2);
            server.Clock.Advance(TimeSpan.FromDays(2));
        }

        Assert.All(foes, (foe, war) => Assert.DoesNotContain(foe, foes.Take(war).TakeLast(5)));
    }

    [Theory]
    [InlineData(41, true)]
    [InlineData(500, false)]                    // the result was missed, so the lobby pays
    public async Task The_reward_is_paid_once(int hours, bool seesResult)
    {
        await using TestServer server = await TestServer.Start(BattlesBegin);
        TestPlayer player = await server.NewMember();
        WarMemberState foe = (await Foes(player))[0];
        await Prepare(player, foe);
        await player.Send(GuildApi.ResultWarBattle, Result(foe, fallen: 5));
        await player.Refused(ECG_GUILD_WAR_STATUS_INVALIDATE, GuildApi.GetWarEndResult, new WarResultRequest());

        server.Clock.Advance(TimeSpan.FromHours(hours));
        Assert.Equal(seesResult, (await player.Lobby()).GuildWar!.Acquires!.Count == 0);
        Assert.Equal(seesResult, (await player.Ask(GuildApi.GetWar)).ResultConfirm);
        if (seesResult)
        {
            WarResultResponse result = await player.Send(GuildApi.GetWarEndResult, new WarResultRequest());
            Assert.Equal(result.PlayerWarGuildInfo!.VictoryPoints, result.VictoryPointRanks!.Sum(rank => rank.Score));
            Assert.Equal(result.Victory, (await player.Ask(GuildApi.GetWarRecord, GuildSteps.Beginners)).WarRecord!.WarRecordList![0].Victory);
            Assert.Empty((await player.Send(GuildApi.GetWarEndResult, new WarResultRequest())).Acquires!);
        }

        server.Clock.Advance(TimeSpan.FromDays(3));
        Assert.Empty((await player.Lobby()).GuildWar!.Acquires!);
        Assert.InRange(player.Holds(GuildSteps.GuildCoins), 30, 100);
    }

    [Fact]
    public async Task Made_up_fighters_do_the_same_however_often_somebody_looks()
    {
        var ends = new List<string>();
        foreach (int looks in new[] { 1, 40 })
        {
            await using TestServer server = await TestServer.Start(BattlesBegin);
            TestPlayer player = await server.NewMember();
            await player.Ask(GuildApi.GetWar);
            for (int look = 0; look < looks; look++)
            {
                server.Clock.Advance(TimeSpan.FromHours(40 / looks));
                await player.Ask(GuildApi.GetWarBattleField);
            }

            List<WarParticipationRecord> battles = (await player.Ask(GuildApi.GetWarParticipants)).WarParticipationRecords!;
            Assert.True(battles.Count(battle => battle.IsPlayerGuild) > 15 && battles.Count(battle => !battle.IsPlayerGuild) > 15);

            // The first name of a score is the one who made it.
            WarBattleFieldResponse field = await player.Ask(GuildApi.GetWarBattleField);
            Assert.All(field.WarVictoryPointsRecords!, score => Assert.Contains(
                score.PlayerMemberName, (score.IsPlayerGuild ? field.PlayerMemberStates : field.OpponentMemberStates)!.Select(member => member.NickName)));
            ends.Add(JsonSerializer.Serialize(battles));
        }

        Assert.Equal(ends[0], ends[1]);
    }

    /// <summary>The strongest first, as the battlefield shows them.</summary>
    private static async Task<List<WarMemberState>> Foes(TestPlayer player) =>
        [.. (await player.Ask(GuildApi.GetWarBattleField)).OpponentMemberStates!.OrderByDescending(foe => foe.Power).ThenBy(foe => foe.UserId)];

    private static Task<BattlePrepareResponse> Prepare(TestPlayer player, WarMemberState foe, int deck = 0) =>
        player.Send(GuildApi.PrepareWarBattle, new BattlePrepareRequest { DefenceUserId = foe.UserId, AttackDeck = player.Deck(deck) });

    private static BattleResultRequest Result(WarMemberState foe, int fallen) => new() { DefenseUserId = foe.UserId, DefenseUnits = Units(foe, fallen), IsClear = true };

    private static List<BattleUnit> Units(WarMemberState foe, int fallen) =>
        [.. foe.Heroes!.Select((hero, place) => new BattleUnit { UnitMetaId = hero.UnitMetaId, MaxHp = hero.MaxHp, CurrentHp = place < fallen ? 0 : hero.MaxHp })];
}
