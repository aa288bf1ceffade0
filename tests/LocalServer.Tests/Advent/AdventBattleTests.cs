using LocalServer.Advent;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tests.Advent;

public sealed class AdventBattleTests
{
    [Fact]
    public async Task An_operation_is_searched_chosen_and_given_up()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        List<int> first = (await marcher.Lobby()).OperationIds!;
        long gold = marcher.Has(Currencies.Gold);
        List<int> second = (await player.Send(HelperApi.SearchOperation, new SearchOperationRequest { AdventLobbyId = 1 })).OperationIds!;
        Assert.Equal([11, 12, 13], second.Select(id => id / 10));
        Assert.All([first, second], static plans => Assert.Distinct(plans.Select(id => id % 10)));
        Assert.Empty(first.Intersect(second));
        Assert.Equal(gold - 1000, marcher.Has(Currencies.Gold));
        await player.Refused(QvErrorCode.ECA_ADVENT_OPERATION_NOT_IN_CANDIDATE, HelperApi.SelectOperation, Choice(first[0]));

        SelectOperationResponse selected = await player.Send(HelperApi.SelectOperation, Choice(second[1]));
        List<AdventFieldData> fields = selected.Field!.SelectedFieldIds!.ConvertAll(server.Tables.AdventFieldRepository.GetOrThrow);
        Assert.Equal([AdventMainBossType.Normal, AdventMainBossType.Normal, AdventMainBossType.Elite], fields.Select(field => field.MainBossType));
        Assert.Distinct(fields.Select(field => field.FieldType));
        Assert.Equal((12, 121, selected.BossRaid!.MaxHp), (selected.BossRaid.BossListId, selected.BossRaid.BossId, selected.BossRaid.CurrentHp));
        Assert.Equal((2, second[1]), (marcher.Has(Marcher.Invitations), (await marcher.Lobby()).SelectOperationId));
        await player.Refused(QvErrorCode.ECA_ADVENT_OPERATION_ALREADY_SELECTED, HelperApi.SelectOperation, Choice(second[0]));

        AdventLobby after = (await player.Ask(HelperApi.AbandonOperation, 1)).AdventLobby!;
        Assert.Equal(0, after.SelectOperationId);
        Assert.Equal(after.OperationIds, (await player.Ask(HelperApi.AbandonOperation, 1)).AdventLobby!.OperationIds);
        Assert.Equal(1, player.Look(inside => inside.Tally(QuestObject.AdventOperationGiveUp)));
        server.Clock.MoveTo(marcher.Season.Battles.End - (10 * Calendar.Minute));
        await player.Refused(QvErrorCode.ECA_ADVENT_BATTLE_TIME_OVER, HelperApi.SelectOperation, Choice(after.OperationIds![0]));

        static SelectOperationRequest Choice(int id) => new() { AdventLobbyId = 1, OperationId = id };
    }

    [Fact]
    public async Task A_field_pays_once_and_only_the_troop_that_entered_it_in_time()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        SelectOperationResponse selected = await marcher.Select();
        List<int> fields = selected.Field!.SelectedFieldIds!;
        await player.Refused(QvErrorCode.ECA_ADVENT_FIELD_ENTITY_NOT_EXIST, HelperApi.PrepareField, marcher.Entry(109));
        await player.Refused(QvErrorCode.ECA_ADVENT_GET_HERO_INFO_FAIL, HelperApi.PrepareField, new AdventFieldPrepareRequest { AdventLobbyId = 1, FieldId = fields[0] });
        await player.Refused(QvErrorCode.ECA_ADVENT_RAID_INSUFFICIENT_CLEAR_STAGE, HelperApi.PrepareRaid, marcher.Attack(selected.BossRaid!, troop: 0));
        Assert.False((await marcher.ClaimWin(fields[0])).IsClear);
        await player.Send(HelperApi.PrepareField, marcher.Entry(fields[0]));
        Assert.False((await marcher.ClaimWin(fields[0], troop: 1)).IsClear);

        await player.Send(HelperApi.PrepareField, marcher.Entry(fields[0]));
        AdventFieldContinueResponse continued = await player.Send(HelperApi.ContinueField, new AdventFieldContinueRequest { AdventLobbyId = 1, FieldId = fields[0] });
        Assert.Equal((1, 30), (continued.ContinueCount, continued.Consumes!.Sum(item => item.Amount)));
        player.FightOn();
        await marcher.ClaimWin(fields[0]);
        AdventFieldResultResponse repeated = await marcher.ClaimWin(fields[0]);
        Assert.True(repeated.IsClear);
        Assert.Equal((10, 10), (repeated.ClearAcquires!.Single(item => item.MetaId == Marcher.Tokens).Amount, marcher.Has(Marcher.Tokens)));
        await player.Refused(QvErrorCode.ECA_ADVENT_FIELD_ALREADY_CLEAR, HelperApi.PrepareField, marcher.Entry(fields[0]));
        Assert.Equal(marcher.Troop(0).HeroIds, (await player.Ask(HelperApi.GetFieldDecks, 1)).Decks![0].HeroIds);

        await player.Send(HelperApi.PrepareField, marcher.Entry(fields[1]));
        server.Clock.MoveTo(marcher.Season.Battles.End);
        await player.Refused(QvErrorCode.ECA_ADVENT_BATTLE_TIME_OVER, HelperApi.ContinueField, new AdventFieldContinueRequest { AdventLobbyId = 1, FieldId = fields[1] });
        Assert.False((await marcher.ClaimWin(fields[1])).IsClear);
        Assert.Equal([fields[0]], (await player.Ask(HelperApi.GetField, 1)).Field!.ClearFieldIds);
    }

    [Fact]
    public async Task The_boss_keeps_its_wounds_and_late_reports_change_nothing()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        AdventBossRaid boss = await marcher.ReachBoss();
        await player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 0));
        await player.Send(HelperApi.UpdateRaid, Turn(111, level: 2, hp: 500, damage: 7000));
        await player.Send(HelperApi.UpdateRaid, Turn(111, level: 2, hp: 900, damage: 6600));
        await player.Refused(QvErrorCode.ECA_ADVENT_RAID_META_DATA_NOT_EXIST, HelperApi.UpdateRaid, Turn(121, level: 1, hp: 1, damage: 8000));
        await player.Refused(QvErrorCode.EC_INVALID_REQUEST, HelperApi.UpdateRaid, Turn(111, level: 2, hp: -1, damage: 8000));
        await server.Restart();
        boss = await marcher.Boss();
        Assert.Equal((111, 2, 500), (boss.BossId, boss.Level, boss.CurrentHp));

        // The battle ends just as a bar runs out.
        await player.Send(HelperApi.ResultRaid, marcher.Result(new AdventBossRaid { BossListId = 11, BossId = 112, Level = 1 }, isClear: false));
        await player.Send(HelperApi.UpdateRaid, Turn(113, level: 1, hp: 1, damage: 90000));
        boss = await marcher.Boss();
        Assert.Equal((112, 1, boss.MaxHp), (boss.BossId, boss.Level, boss.CurrentHp));
        Assert.False((await player.Send(HelperApi.ResultRaid, marcher.Result(boss, isClear: true))).IsClear);
    }

    [Fact]
    public async Task Who_attacked_rests_for_an_hour_even_if_the_battle_never_ended()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        AdventBossRaid boss = await marcher.ReachBoss();
        await player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 0, Marcher.Helper));
        AdventRaidDeckResponse decks = await player.Ask(HelperApi.GetRaidDecks, 1);
        Assert.Equal(marcher.Troop(0).HeroIds, decks.HeroLocks!.Select(hero => hero.HeroSlotId));
        Assert.Equal(server.Clock.NowMs + Calendar.Hour, Assert.Single(decks.HelperLocks!).ReleaseAt);
        await player.Refused(QvErrorCode.ECA_ADVENT_RAID_ALREADY_USED_HERO, HelperApi.PrepareRaid, marcher.Attack(boss, troop: 0));
        await player.Refused(QvErrorCode.ECA_ADVENT_RAID_ALREADY_USED_HELPER, HelperApi.PrepareRaid, marcher.Attack(boss, troop: 1, Marcher.Helper));
        await player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 1));

        server.Clock.Advance(TimeSpan.FromHours(1));
        Assert.Empty((await player.Ask(HelperApi.GetRaidDecks, 1)).HeroLocks!);
        await player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 0, Marcher.Helper));
    }

    [Fact]
    public async Task A_win_scores_all_attacks_ends_the_operation_and_pays_its_first_clear_once()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        TestPlayer player = marcher.Player;
        AdventBossRaid boss = await marcher.ReachBoss();
        int level = server.Tables.AdventOperationRepository.GetOrThrow((await marcher.Lobby()).SelectOperationId).MobLv;
        await player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 0));
        player.FightOn();
        for (int turn = 1; turn <= 11; turn++)
        {
            AdventRaidUpdateRequest report = Turn(111, level: 1, boss.MaxHp - (turn * 100), damage: turn * 100);
            report.Combo = turn * 2;
            report.Restore = turn * 100_000;
            await player.Send(HelperApi.UpdateRaid, report);
            await player.Send(HelperApi.UpdateRaid, report);
        }

        await player.Send(HelperApi.ResultRaid, marcher.Result(await marcher.Boss(), isClear: false));
        await player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 1));
        AdventRaidResultResponse won = await player.Send(HelperApi.ResultRaid, marcher.Result(await marcher.Boss(), isClear: true));
        Assert.Equal((level * 100, (60 - 12) * 25, 4 * 150, 22 * 4, 500), (won.DifficultyPoint, won.TurnPoint, won.AttackCountPoint, won.ComboPoint, won.RestorePoint));
        Assert.Equal(won.DifficultyPoint + won.TurnPoint + won.AttackCountPoint + won.ComboPoint + won.RestorePoint, won.TotalPoint);
        Assert.Contains(won.ClearAcquires!, item => item.MetaId == Currencies.FreeDiamonds);
        Assert.Equal(0, (await marcher.Lobby()).SelectOperationId);
        Assert.Equal((0, 1, 1, 2), player.Look(inside => (inside.Tally(QuestObject.AdventRaidClearInTurn, 10), inside.Tally(QuestObject.AdventRaidClearInTurn, 20),
            inside.Tally(QuestObject.AdventRaidClearWitch), inside.Tally(QuestObject.AdventRaidParticipation))));
        AdventRankingDetail own = (await player.Send(HelperApi.GetDetail, new AdventRankDetailRequest { AdventLobbyId = 1, UserId = player.Id })).RankingDetail!;
        Assert.Equal((1100, player.Look(inside => inside.Tally(QuestObject.AdventRaidTotalDmg))), (own.Decks![0].Damage, own.TotalDamage));

        AdventRaidResultResponse again = await marcher.WinMarch(difficulty: 0);
        Assert.Equal(9200521, Assert.Single(again.ClearAcquires!, item => item.MetaId != Currencies.UserExp).MetaId);
        Assert.True((await marcher.Select()).BossRaid!.IsFirstClear);
    }

    [Fact]
    public async Task A_boast_leaves_the_boss_as_it_was()
    {
        await using TestServer server = await TestServer.Start();
        Marcher marcher = await Marcher.At(server, season => season.Battles.Start);
        AdventBossRaid boss = await marcher.ReachBoss();
        await marcher.Player.Send(HelperApi.PrepareRaid, marcher.Attack(boss, troop: 0));
        marcher.Player.Arrange(inside => inside.State<AdventProgress>().Seasons[0].March!.Attacks[0].Power = 1000);
        Assert.False((await marcher.Player.Send(HelperApi.ResultRaid, marcher.Result(boss, isClear: true))).IsClear);
        Assert.Equal(boss.CurrentHp, (await marcher.Boss()).CurrentHp);
    }

    private static AdventRaidUpdateRequest Turn(int bossId, int level, long hp, long damage) =>
        new() { AdventLobbyId = 1, BossListId = 11, BossId = bossId, Level = level, Hp = hp, PuzzleDamage = damage };
}
