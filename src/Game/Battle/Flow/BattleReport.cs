using Game.Battle.Units;
using QvApiModels.LogMq.Common.ClientLog;
using QvApiModels.Logs.ClientLog;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;

namespace Game.Battle.Flow;

/// <summary>What a battle has counted since some moment, in the words of the operators' statistics.</summary>
public sealed class BattleReport(BattleLog log, ExtractType since)
{
    private static readonly LogValue[] Damage = [LogValue.NrmDmg, LogValue.SkillDmg];

    private static readonly LogValue[] DamageTaken = [LogValue.TakeNrmDmg, LogValue.TakeSkillDmg];

    /// <summary>The player's side, and what belongs to no side.</summary>
    public LogUpdate GetOwn(IEnumerable<UnitBase> heroes, int helperId) => new()
    {
        Common = GetCommon(),
        Heroes = GetTeam(heroes),
        Helper = new UpdateHelper
        {
            MetaId = helperId,
            TotalDamage = Get(BattleLog.Helper, LogValue.SkillDmg),
            HpRecovery = Get(BattleLog.Helper, LogValue.HpRecovery),
            ManaRecovery = Get(BattleLog.Helper, LogValue.ManaRecovery),
            SinceBoostUse = [.. log.GetBoostUses(since)],
            TotalBoostUse = [.. log.GetBoostUses(ExtractType.Total)],
        },
        Field = new UpdateField
        {
            DamageToCard = Get(BattleLog.StageOnHeroes, Damage),
            DamageToField = Get(BattleLog.NoUnit, Damage),
            HpRecovery = Get(BattleLog.StageOnHeroes, LogValue.HpRecovery) + Get(BattleLog.NoUnit, LogValue.HpRecovery),
        },
    };

    public List<UpdateHero> GetTeam(IEnumerable<UnitBase> units) => [.. units.Select(GetUnit)];

    public long Get(long uId, params ReadOnlySpan<LogValue> values)
    {
        long sum = 0;
        foreach (var value in values) sum += log.Get(since, uId, value);
        return sum;
    }

    private UpdateCommon GetCommon()
    {
        int Removed(BlockType color) => log.GetRemovedCount(since, color);
        var common = new UpdateCommon
        {
            SinceTurn = log.GetTurn(since),
            TotalTurn = log.GetTurn(ExtractType.Total),
            RemoveBlockCountRed = Removed(BlockType.Red),
            RemoveBlockCountBlue = Removed(BlockType.Blue),
            RemoveBlockCountGreen = Removed(BlockType.Green),
            RemoveBlockCountYellow = Removed(BlockType.Yellow),
            RemoveBlockCountPurple = Removed(BlockType.Purple),
            MaxComboCount = log.GetCombo(since),
        };
        common.RemoveBlockCount = common.RemoveBlockCountRed + common.RemoveBlockCountBlue + common.RemoveBlockCountGreen
            + common.RemoveBlockCountYellow + common.RemoveBlockCountPurple;
        return common;
    }

    private UpdateHero GetUnit(UnitBase unit)
    {
        long id = unit.UId;
        int Passive(PassiveSkillType type) => unit.GetPassiveSkill(type)?.Level ?? 0;
        return new UpdateHero
        {
            MetaId = unit.MetaId,
            Level = unit.Level,
            SkillLevels = [unit.ActiveSkill?.Level ?? 0, Passive(PassiveSkillType.Passive1), Passive(PassiveSkillType.Passive2)],
            EquipLevels = [0, 0, 0],
            StartHp = Get(id, LogValue.StartHp),
            EndHp = unit.CurrentHp,
            StartMp = Get(id, LogValue.StartMp),
            EndMp = (int)unit.CurrentMp,
            TotalDamage = Get(id, Damage),
            SkillDamage = Get(id, LogValue.SkillDmg),
            Healing = Get(id, LogValue.HpRecovery),
            SkillHitCnt = (int)Get(id, LogValue.SkillHitCount),
            TakeDamage = Get(id, DamageTaken),
            TotalTakeDamage = new BattleReport(log, ExtractType.Total).Get(id, DamageTaken),
            TakeDeltaHp = Get(id, LogValue.TakeNrmDeltaHp, LogValue.TakeSkillDeltaHp),
            TakeDeltaShield = Get(id, LogValue.TakeNrmDeltaSp, LogValue.TakeSkillDeltaSp),
            HpRecovery = Get(id, LogValue.TakeHpRecovery),
            ManaRecovery = Get(id, LogValue.TakeManaRecovery),
            ActiveSkillUse = (int)Get(id, LogValue.UseManaSkillCount),
            DeadCount = (int)Get(id, LogValue.DeadCount),
            DodgeCount = (int)Get(id, LogValue.DodgeCount),
            TotalDodgeCount = (int)log.Get(ExtractType.Total, id, LogValue.DodgeCount),
            AbuseDodgeCount = (int)Get(id, LogValue.AbuseDodgeCount),
        };
    }
}
