namespace QvApiModels.Hero;

/// <summary>A hero that a player owns.</summary>
public class HeroInventoryUnit
{
    /// <summary>The inventory slot, by which decks and requests name the hero.</summary>
    public long Id { get; set; }

    public int UnitMetaId { get; set; }
    public int Level { get; set; }
    public int PromoteCount { get; set; }
    public bool IsAwaken { get; set; }

    /// <summary>The active skill, then the passive ones; only as long as the hero has skills.</summary>
    public int[]? SkillLevels { get; set; }

    /// <summary>This and the next two arrays go by <see cref="EquipPosition"/>.</summary>
    public int[]? EquipLevels { get; set; }

    public int[]? PassiveSkillIds { get; set; }
    public bool[]? PassiveSkillLockedFlags { get; set; }
    public int BattlePower { get; set; }
    public long CreatedAt { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
