using Game.MetaTable;
using Game.Shell;
using QvMetaTable.Custom;
using QvMetaTable.Defines;

namespace Game.Ui.Tooltips;

/// <summary>An opponent as the player may look at it before the battle: its values and its skills.</summary>
public abstract class UnitDataBase(int index, int metaId, int level)
{
    private protected static readonly StatType[] Stats = [StatType.Hp, StatType.Atk, StatType.Def, StatType.Mp];

    private readonly Dictionary<PassiveSkillType, UnitSkill> _passiveSkills = [];
    private readonly Dictionary<StatType, long> _stats = [];

    public int Index { get; } = index;

    public int MetaId { get; } = metaId;

    public int Level { get; } = level;

    /// <summary>What the unit does when its mana is full.</summary>
    public UnitSkill? ManaSkill { get; private protected init; }

    private protected static MetaTableManager Tables => GameService.Instance.MetaTableManager;

    public UnitSkill? GetPassiveSkill(PassiveSkillType type) => _passiveSkills.GetValueOrDefault(type);

    public long GetStat(StatType type) => _stats.GetValueOrDefault(type);

    private protected void SetStat(StatType type, long value) => _stats[type] = value;

    private protected void AddPassiveSkill(PassiveSkillType type, UnitSkill? skill)
    {
        if (skill is not null) _passiveSkills[type] = skill;
    }
}
