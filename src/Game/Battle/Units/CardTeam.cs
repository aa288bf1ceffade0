using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Skills;
using QvApiModels.Hero;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <summary>The player's heroes.</summary>
public sealed class CardTeam(IBattle battle) : TeamBase(battle, TeamType.Card, UIDPerTeamTypeDefine.HOME_TEAM_START_UID)
{
    /// <param name="getUnitStat">A value of the player's hero with an id. The prologue lends its heroes, so that theirs come from the tables.</param>
    public void SetUnits(IReadOnlyList<HeroInventoryUnitWithCostume> heroes, Func<long, StatType, long> getUnitStat)
    {
        SetUnits([.. heroes.Select(Create)]);

        UnitBase Create(HeroInventoryUnitWithCostume hero, int index)
        {
            var stat = Battle.Mode == GameMode.Prologue
                ? new Stat(Battle.Tables.UnitStatRepository.GetOrThrow(Battle.Tables.UnitRepository.GetOrThrow(hero.UnitMetaId).StatId), hero.Level)
                : new Stat(type => getUnitStat(hero.Id, type));
            var unit = new CardUnit(
                Battle, index, CreateNewUid(), hero.UnitMetaId, hero.Level, hero.SkillLevels ?? [], hero.IsAwaken, stat, hero.CostumeMetaId, hero.PromoteCount);
            unit.WearGear(hero.EquipLevels ?? [], hero.PassiveSkillIds ?? []);
            return unit;
        }
    }

    /// <summary>Those for whom blocks of a colour fight. Neutral heroes do for all.</summary>
    public List<UnitBase> GetUnits(BlockType blockType)
    {
        var color = IngameUtil.FromBlockTypeToColorType(blockType);
        return [.. Units.Where(unit => unit.ColorType == color || unit.ColorType == ColorType.Neutral)];
    }

    public override IEnumerator StartTurn()
    {
        yield return base.StartTurn();
        InvokePassiveCondition();
    }

    public override IEnumerator CardTeamPhaseStart() => InvokePassiveSkill(FunctionTiming.PhaseStart);

    public override IEnumerator CardTeamPhaseEnd() => EndOwnPhase();

    public override IEnumerator FieldTeamPhaseEnd() => InvokeStatusEffect(StatusEffectApplyTiming.Enemy);
}
