using LocalServer.Battles;
using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>
/// The attacks on the boss of an operation. Its wounds stay from turn to turn and from attack to attack; whoever took part in one
/// rests for a while, or until the operation ends.
/// </summary>
internal sealed class AdventRaidFeature : IFeature
{
    /// <summary>A mission can ask for a win within 10, 20, 30 ... turns.</summary>
    private const int TurnLimitStep = 10;

    public void Map(Routes routes)
    {
        routes.Map(HelperApi.GetRaidDecks, Decks).Needs(ContentsType.Advent);
        routes.Map(HelperApi.PrepareRaid, Prepare).Needs(ContentsType.Advent);
        routes.Map(HelperApi.UpdateRaid, Update).Needs(ContentsType.Advent);
        routes.Map(HelperApi.ResultRaid, Finish).Needs(ContentsType.Advent);
    }

    private static AdventRaidDeckResponse Decks(Call call)
    {
        Parade parade = Parade.Named(call, call.Path<int>(0));
        List<Lineup> used = [.. Enumerable.Reverse(parade.Progress.March?.Attacks ?? []).Select(attack => attack.Deck).DistinctBy(deck => string.Join(',', deck.HeroIds!))];
        List<(Lineup Deck, long Until)> resting = Resting(call, parade.Progress.March);
        return new AdventRaidDeckResponse
        {
            Decks = (used.Count > 0 ? used : parade.Battle.Decks).ConvertAll(deck => deck.As<Deck>()),
            HeroLocks = [.. resting.SelectMany(troop => troop.Deck.HeroIds!.Select(id => new HeroLock { HeroSlotId = id, ReleaseAt = troop.Until }))],
            HelperLocks = [.. resting.Where(troop => troop.Deck.HelperId != 0).Select(troop => new HelperLock { HelperId = troop.Deck.HelperId, ReleaseAt = troop.Until })],
        };
    }

    /// <summary>The rest is counted from an attack's start, so that closing the game does not get round it.</summary>
    private static List<(Lineup Deck, long Until)> Resting(Call call, March? march)
    {
        long rest = call.Tables.ConstantRepository.GetInt(ConstantKeys.AdventLockMinutes) * Calendar.Minute;
        return [.. (march?.Attacks ?? []).Where(attack => attack.BegunAt + rest > call.NowMs).Select(attack => (attack.Deck, attack.BegunAt + rest))];
    }

    private static AdventRaidPrepareResponse Prepare(Call call, AdventRaidPrepareRequest request)
    {
        Parade parade = Parade.Entered(call, request.AdventLobbyId);
        March march = parade.March;
        Refusal.Unless(request.AdventBossListId == march.BossListId, QvErrorCode.ECA_ADVENT_RAID_ENTITY_NOT_EXIST);
        Refusal.If(march.ClearedFieldIds.Count < march.FieldIds.Count, QvErrorCode.ECA_ADVENT_RAID_INSUFFICIENT_CLEAR_STAGE);
        BattleTicket ticket = parade.Battle.Begin(march.BossListId, Lineup.Of(request.Deck), unitIds: null);
        List<(Lineup Deck, long Until)> resting = Resting(call, march);
        Refusal.If(resting.Exists(troop => troop.Deck.HeroIds!.Intersect(ticket.SlotIds).Any()), QvErrorCode.ECA_ADVENT_RAID_ALREADY_USED_HERO);
        Refusal.If(ticket.HelperId != 0 && resting.Exists(troop => troop.Deck.HelperId == ticket.HelperId), QvErrorCode.ECA_ADVENT_RAID_ALREADY_USED_HELPER);

        march.Attacks.Add(new BossAttack
        {
            Deck = Lineup.Of(request.Deck)!,
            Heroes = [.. ticket.SlotIds.Select(call.Player.Heroes.Get).Select(hero => new AdventRankingHero { UnitMetaId = hero.UnitMetaId, Level = hero.Level })],
            Power = ticket.Power,
            BegunAt = call.NowMs,
            ReportedAt = call.NowMs,
        });
        parade.Did(QuestObject.AdventRaidParticipation, 1, march.BossListId);
        return new AdventRaidPrepareResponse { Turn = new BossChain(call.Tables, march.BossListId)[march.Step].Phase.PlayTurn };
    }

    /// <summary>Reports are not waited for, so one may come twice, after a newer one, or after the result. Those change nothing.</summary>
    private static AdventRaidUpdateResponse Update(Call call, AdventRaidUpdateRequest request)
    {
        RaidTotals totals = RaidTotals.Of(request.PuzzleDamage, request.SkillDamage, request.Restore, request.Combo);
        Parade parade = Parade.Named(call, request.AdventLobbyId);
        if (OpenAttack(parade, request.BossListId) is { } attack && totals.IsNewerThan(attack.Totals))
        {
            var boss = new BossChain(call.Tables, request.BossListId);
            int step = boss.StepOf(request.BossId, request.Level, request.Hp);
            bool isBarEmpty = request.Hp == 0 && step < boss.LastStep;
            NoteTurn(parade, attack, totals);
            // Only a result beats the boss, so the last bar keeps one point.
            Wound(parade, attack, boss, isBarEmpty ? step + 1 : step, isBarEmpty ? long.MaxValue : Math.Max(1, request.Hp));
        }

        return new AdventRaidUpdateResponse();
    }

    private static AdventRaidResultResponse Finish(Call call, AdventRaidResultRequest request)
    {
        RaidTotals totals = RaidTotals.Of(request.PuzzleDamage, request.SkillDamage, request.Restore, request.Combo);
        // As with a field, a result that does not count must still let the player leave the battle.
        if (Parade.Find(call.Player, request.AdventLobbyId) is not { } parade) return call.Player.Grant(TransactionReason.AdventRaidClear).Into(new AdventRaidResultResponse());
        if (OpenAttack(parade, request.BossListId) is not { } attack) return Defeat(parade);

        var boss = new BossChain(call.Tables, request.BossListId);
        int step = boss.StepOf(request.BossId, request.Level, request.Hp);

        // Whoever gives up between two turns has not played another.
        bool isNews = totals.IsNewerThan(attack.Totals);
        if (isNews || request.IsClear) NoteTurn(parade, attack, isNews ? totals : attack.Totals);
        attack.IsOver = true;
        parade.Battle.Abandon();
        if (request.IsClear)
        {
            // The step and health of a win may be those of the turn before it.
            return Wound(parade, attack, boss, boss.LastStep, health: 0) ? Victory(parade) : Defeat(parade);
        }

        // A battle that ends between two bars names the new one, which is full.
        Wound(parade, attack, boss, step, request.Hp > 0 ? request.Hp : step > parade.March.Step ? long.MaxValue : parade.March.Health);
        return Defeat(parade);
    }

    private static BossAttack? OpenAttack(Parade parade, int bossListId) =>
        parade.Season.Battles.Holds(parade.Player.Call.NowMs)
        && parade.Progress.March is { Attacks: [.., { IsOver: false } attack] } march && march.BossListId == bossListId ? attack : null;

    private static void NoteTurn(Parade parade, BossAttack attack, RaidTotals totals)
    {
        attack.Turns++;
        attack.Totals = totals;
        attack.ReportedAt = parade.Player.Call.NowMs;
    }

    /// <summary>The boss may heal within a bar, but never gets an empty one back.</summary>
    /// <returns>False when no troop could have done that: then the boss stands where it stood.</returns>
    private static bool Wound(Parade parade, BossAttack attack, BossChain boss, int step, long health)
    {
        March march = parade.March;
        if (step < march.Step) return true;

        (int stepBefore, long healthBefore, long leftBefore) = (march.Step, march.Health, boss.LeftIn(march));
        (march.Step, march.Health) = (step, Math.Min(health, boss[step].Health));
        long lost = leftBefore - boss.LeftIn(march);
        if (attack.Wounds + lost > TroopLimits.MostDamage(attack.Power, attack.BelievedTurns, boss[boss.LastStep].Health))
        {
            (march.Step, march.Health) = (stepBefore, healthBefore);
            return false;
        }

        attack.Wounds += lost;
        parade.Did(QuestObject.AdventRaidTotalDmg, lost);
        return true;
    }

    private static AdventRaidResultResponse Defeat(Parade parade) => Answer(parade, parade.Player.Grant(TransactionReason.AdventRaidClear));

    private static AdventRaidResultResponse Victory(Parade parade)
    {
        Call call = parade.Player.Call;
        List<BossAttack> attacks = parade.March.Attacks;
        int turns = attacks.Sum(attack => attack.Turns);
        MarchScore score = MarchScore.Of(
            call.Tables.ConstantRepository, parade.Operation.MobLv, turns, attacks.Count,
            attacks.Sum(attack => attack.BelievedCombo), attacks.Sum(attack => attack.BelievedRestore));

        AdventRaidResultResponse answer = Answer(parade, RewardWin(parade));
        answer.IsClear = true;
        answer.TotalPoint = score.Total;
        answer.DifficultyPoint = score.Difficulty;
        answer.TurnPoint = score.Turns;
        answer.AttackCountPoint = score.Attacks;
        answer.ComboPoint = score.Combos;
        answer.RestorePoint = score.Restore;

        Enter(parade, score.Total);
        TellWin(parade, turns);
        parade.EndMarch();
        return answer;
    }

    private static Receipt RewardWin(Parade parade)
    {
        Call call = parade.Player.Call;
        AdventBossListData list = call.Tables.AdventBossListRepository.GetOrThrow(parade.March.BossListId);
        List<Goods> goods = Goods.OfReward(call.Tables, list.ClearRewardIdAt(parade.Operation.Difficulty));
        if (!parade.Progress.BeatenBosses.Contains(list.Id))
        {
            parade.Progress.BeatenBosses.Add(list.Id);
            goods.AddRange(Goods.OfReward(call.Tables, list.FirstClearRewardId));
        }

        return parade.Player.Grant(TransactionReason.AdventRaidClear, goods);
    }

    /// <summary>Every win adds to the season's points; only a better one takes the place of the best.</summary>
    private static void Enter(Parade parade, long points)
    {
        AdventScores.Entry? before = parade.Score;
        List<AdventScores.Entry> entries = parade.Player.Call.World<AdventScores>(parade.Season.Number).Entries;
        long seasonPoints = points + (before?.SeasonPoints ?? 0);
        if (before?.Best >= points)
        {
            entries[entries.IndexOf(before)] = before with { SeasonPoints = seasonPoints };
            return;
        }

        List<BossAttack> attacks = parade.March.Attacks;
        List<AdventRankingDeck> decks = attacks.ConvertAll(attack => new AdventRankingDeck
        {
            BattlePower = attack.Power,
            Damage = Math.Max(0, attack.Wounds),
            Heroes = attack.Heroes,
            HelperId = attack.Deck.HelperId,
        });
        entries.RemoveAll(entry => entry.UserId == parade.Player.Id);
        entries.Add(new AdventScores.Entry(parade.Player.Id, points, seasonPoints, attacks.Sum(attack => attack.ReportedAt - attack.BegunAt), decks));
    }

    /// <summary>The subject of a win within so many turns is the limit that it kept.</summary>
    private static void TellWin(Parade parade, int turns)
    {
        parade.Did(QuestObject.AdventRaidClear, 1, parade.March.BossListId);
        for (int limit = parade.Player.Call.Tables.ConstantRepository.GetInt(ConstantKeys.AdventParTurns); limit >= turns; limit -= TurnLimitStep)
        {
            foreach (QuestObject deed in parade.NamesOf(QuestObject.AdventRaidClearInTurn)) parade.Player.Reached(deed, 1, limit);
        }
    }

    /// <summary>The score board marks a new best by comparing with <c>RankPoint</c>, so that is the best before this battle.</summary>
    private static AdventRaidResultResponse Answer(Parade parade, Receipt receipt) =>
        receipt.Into(new AdventRaidResultResponse { RankPoint = parade.Score?.Best ?? 0 });
}
