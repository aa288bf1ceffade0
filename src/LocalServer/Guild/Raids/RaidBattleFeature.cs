using LocalServer.Battles;
using LocalServer.Guild.Decks;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild;
using QvApiModels.Guild.Raid;
using QvApiModels.InGameVerifier;
using QvApiModels.Inventory.Private;
using GameMode = QvMetaTable.Defines.GameMode;
using HelperData = QvMetaTable.Tables.HelperData;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Guild.Raids;

/// <summary>
/// One attack on the raid boss. Reports carry the battle's totals, so only the highest counts, in whatever order they come.
/// A result is never refused because the raid has moved on: the client would send it again for ever.
/// </summary>
internal sealed class RaidBattleFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.PrepareRaidBattle, Prepare);
        routes.Map(GuildApi.UpdateRaidBattle, Update);
        routes.Map(GuildApi.ResultRaidBattle, Result);
    }

    private static RaidPrepareResponse Prepare(Call call, RaidPrepareRequest request)
    {
        Lodge guild = Lodges.Own(call);
        GuildRaid raid = GuildRaid.Current(call, guild);
        Refusal.If(raid.Progress.IsOver || call.NowMs >= raid.Schedule.LastEntry, QvErrorCode.ECG_GUILD_RAID_INVALID_ENTERANCE_TIME);

        // Mates may have beaten the monster that the player's page still shows. That is no reason to send the player back.
        bool isKnown = request.RaidBossId == raid.Boss.Row.Id && call.Tables.GuildRaidBossRepository.GetData(request.RaidBossId, request.MonsterId) != null;
        Refusal.Unless(isKnown, QvErrorCode.ECG_GUILD_RAID_BOSS_NOT_MATCHED);
        Deck deck = GuildDecks.Keep(call.Player, call.Player.State<GuildDecks>().Raid, request.Deck, QvErrorCode.ECH_HERO_NOT_FOUND_IN_INVENTORY);

        RaidBattle battle = Begin(call, guild, raid, call.Player.State<RaidBattle>().Count + 1);
        (battle.HelperId, battle.Power) = (deck.HelperId, deck.HeroIds!.Sum(slotId => call.Player.Heroes.Get(slotId).BattlePower));
        return new RaidPrepareResponse { GuildRaidBoss = BossOf(raid.Describe()), Deck = deck, Ap = TicketsOf(call), ChallengeCount = battle.Count };
    }

    private static RaidBattle Begin(Call call, Lodge guild, GuildRaid raid, long count)
    {
        Player player = call.Player;
        player.Pay(TransactionReason.GuildRaidPrepare, QvErrorCode.ECG_GUILD_RAID_AP_USE_FAIL, PriceOf(call, raid.Boss.Row.Id));
        player.Did(QuestObject.GuildRaidParticipation);
        call.Remove<RaidBattle>(player.Id);
        RaidBattle battle = player.State<RaidBattle>();
        battle.Count = count;
        (battle.GuildId, battle.RaidNumber, battle.BossId) = (guild.Id, raid.Progress.Number, raid.Boss.Row.Id);
        battle.AttackIndex = raid.Progress.Attacks.Count;
        raid.Progress.Attacks.Add(new RaidProgress.Attack { UserId = player.Id, At = call.NowMs, IsRunning = true });
        return battle;
    }

    private static RaidUpdateResponse Update(Call call, RaidUpdateRequest request)
    {
        Report(call, request.RaidBossId, request.PuzzleDamage, request.SkillDamage, request.InGameLog, isLast: false);
        return new RaidUpdateResponse { TurnCount = request.TurnCount };
    }

    private static RaidResultResponse Result(Call call, RaidResultRequest request)
    {
        RaidBattle battle = Report(call, request.RaidBossId, request.PuzzleDamage, request.SkillDamage, request.InGameLog, isLast: true);
        return new RaidResultResponse { IsClear = battle.BeatBoss, Contribution = battle.Damage, ApReturn = battle.GotTicketBack, Ap = TicketsOf(call) };
    }

    private static RaidBattle Report(Call call, int bossId, long puzzleDamage, long skillDamage, InGameVerificationLog? log, bool isLast)
    {
        RaidBattle battle = call.Find<RaidBattle>(call.Player.Id) ?? throw new Refusal(QvErrorCode.ECG_GUILD_RAID_FIND_PREPARATION_FAIL);
        Refusal.Unless(bossId == battle.BossId, QvErrorCode.ECG_GUILD_RAID_BOSS_NOT_MATCHED);
        Refusal.If(puzzleDamage < 0 || skillDamage < 0, QvErrorCode.EC_INVALID_REQUEST, "Damage is never negative.");
        if (battle.IsOver) return battle;
        (battle.Reports, battle.IsOver) = (battle.Reports + 1, isLast);

        if (RunningRaidOf(call, battle) is { } raid)
        {
            RaidProgress.Attack attack = raid.Progress.Attacks[battle.AttackIndex];
            CountBoosts(call, raid, battle, log);
            long damage = Math.Min(puzzleDamage, raid.Boss.Health) + Math.Min(skillDamage, raid.Boss.Health);
            int turns = TroopLimits.TurnsWithin(battle.Reports, attack.At, call.NowMs);
            battle.BeatBoss = raid.Hit(attack, Math.Min(damage, TroopLimits.MostRaidDamage(battle.Power, turns, raid.Boss.Last.Health)));
            (battle.Damage, attack.IsRunning) = (attack.Damage, !isLast);

            // The list tells how long ago a blow fell, not how long ago somebody set out for it.
            if (isLast) attack.At = call.NowMs;
        }
        else if (isLast && battle.Damage == 0)
        {
            call.Player.Grant(TransactionReason.GuildRaidPrepare, PriceOf(call, battle.BossId));
            battle.GotTicketBack = true;
        }

        return battle;
    }

    /// <summary>Null when the raid has ended during the battle, or the player is no longer in its guild.</summary>
    private static GuildRaid? RunningRaidOf(Call call, RaidBattle battle)
    {
        GuildRaid? raid = Lodges.FindOwn(call) is { } guild && guild.Id == battle.GuildId ? GuildRaid.CatchUp(call, guild) : null;
        return raid is { Progress.IsOver: false } && raid.Progress.Number == battle.RaidNumber ? raid : null;
    }

    /// <summary>The log lists all boosts of the battle so far. Only those of the helper who came along count.</summary>
    private static void CountBoosts(Call call, GuildRaid raid, RaidBattle battle, InGameVerificationLog? log)
    {
        List<InGameStep> used = log?.Steps?.FindAll(step => step?.CommandType == InputCommandType.UseHelper) ?? [];
        HelperData.Boost[] brought = call.Tables.HelperRepository.Get(battle.HelperId)?.Boosts ?? [];
        foreach (InGameStep step in used.Skip(battle.BoostsCounted))
            if (Array.Exists(brought, boost => boost.Id == step.Value2)) raid.UseBoost((int)step.Value2);
        battle.BoostsCounted = Math.Max(battle.BoostsCounted, used.Count);
    }

    private static GuildRaidBoss BossOf(Raid raid) => new()
    {
        RaidBossId = raid.RaidBossId,
        MonsterId = raid.MonsterId,
        RaidBossLevel = raid.RaidBossLevel,
        MonsterLevel = raid.MonsterLevel,
        CurrentHp = raid.CurrentHp,
        MaxHp = raid.MaxHp,
        AdditiveDamageF2 = raid.AdditiveDamageF2,
    };

    private static int TicketId(Call call) => call.Tables.GameModeRepository.GetOrThrow(GameMode.GuildRaid).CurrencyId;

    private static Goods PriceOf(Call call, int bossId) => Goods.Energy(TicketId(call), call.Tables.GuildRaidBossListRepository.Get(bossId)?.RaidCost ?? 1);

    private static Ap TicketsOf(Call call) => new() { Id = TicketId(call), Amount = call.Player.Energies.Count(TicketId(call)) };
}
