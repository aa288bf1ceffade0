using LocalServer.Battles;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Guild.War;

namespace LocalServer.Guild.Wars;

/// <summary>
/// The reports of a war battle. They leave their wounds on the defence; points and the wipe-out follow from those, not from what the client claims.
/// A report that comes too late changes nothing and is answered all the same: the client would send a refused result again for ever.
/// </summary>
internal sealed class WarBattleFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(GuildApi.UpdateWarBattle, Update);
        routes.Map(GuildApi.ResultWarBattle, Result);
    }

    private static BattleUpdateResponse Update(Call call, BattleUpdateRequest request)
    {
        (GuildWar? war, WarMatch.Battle? battle) = Latest(call, request.DefenseUserId);
        if (battle is { IsOver: false } && request.TurnCount > battle.Turn)
        {
            Wound(call, war!, battle, request.DefenseUnits);
            battle.Turn = request.TurnCount;
        }

        return new BattleUpdateResponse { TurnCount = battle?.Turn ?? 0 };
    }

    private static BattleResultResponse Result(Call call, BattleResultRequest request)
    {
        (GuildWar? war, WarMatch.Battle? battle) = Latest(call, request.DefenseUserId);
        if (battle is { IsOver: false })
        {
            Wound(call, war!, battle, request.DefenseUnits);
            war!.End(battle, call.NowMs);
        }

        return new BattleResultResponse
        {
            IsClear = battle?.IsClear ?? false,
            GuildId = war?.Match.Home.GuildId ?? 0,
            UserId = call.Player.Id,
            Season = call.Player.State<GuildSeat>().WarSeason,
            VictoryPoints = battle?.Points ?? 0,
            TotalVictoryPoints = war?.PointsOf(war.Match.Home) ?? 0,
            EventRewards = [],
        };
    }

    /// <summary>The player's last battle against this defender. Nothing when the player has lost their guild, or the guild has its next war, meanwhile.</summary>
    private static (GuildWar? War, WarMatch.Battle? Battle) Latest(Call call, long defenderId)
    {
        Refusal.Unless(defenderId != 0 && call.Player.State<GuildSeat>().LastWarFoe == defenderId, QvErrorCode.ECG_GUILD_WAR_BATTLE_INVALIDATE);
        GuildWar? war = WarFeature.FindLatest(call);
        return (war, war?.Match.Battles.FindLast(battle => battle.AttackerId == call.Player.Id && battle.DefenderId == defenderId));
    }

    /// <summary>What no troop could have done is passed over.</summary>
    private static void Wound(Call call, GuildWar war, WarMatch.Battle battle, List<BattleUnit>? units)
    {
        WarFighter defender = war.Match.Away.Find(battle.DefenderId)!;
        List<int> unitIds = [.. war.Lineups.ByUser[defender.UserId].Heroes.Select(hero => hero.UnitMetaId)];
        long[] health = [.. defender.Health];
        foreach (BattleUnit? unit in units ?? [])
        {
            Refusal.Unless(unit is { MaxHp: > 0 } && unitIds.Contains(unit.UnitMetaId), QvErrorCode.ECG_GUILD_WAR_BATTLE_UPDATE_DEFENCE_HERO_NOT_FOUND);

            // A skill may have raised the hero's maximum for a while, so it is the share that is kept.
            int place = unitIds.IndexOf(unit.UnitMetaId);
            health[place] = (long)Math.Ceiling((decimal)Math.Clamp(unit.CurrentHp, 0, unit.MaxHp) * defender.MaxHealth[place] / unit.MaxHp);
        }

        int turns = TroopLimits.TurnsWithin(++battle.Reports, battle.BegunAt, call.NowMs);
        long damage = defender.Health.Zip(health, (before, after) => Math.Max(0, before - after)).Sum();
        if (battle.Damage + damage > TroopLimits.MostDamage(battle.Power, turns, defender.MaxHealth.Sum())) return;
        (defender.Health, battle.Damage) = (health, battle.Damage + damage);
    }
}
