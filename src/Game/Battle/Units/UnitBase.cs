using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Hud;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <summary>
/// Whoever fights: a hero of the player, an enemy, a raid's boss. It decides itself how a change is limited, shielded and counted, and tells its view what has
/// happened.
/// </summary>
public abstract partial class UnitBase
{
    protected UnitBase(IBattle battle, TeamType myTeamType, int index, long uId, int tableId, int level, bool awaken, Stat stat)
    {
        Battle = battle;
        MyTeamType = myTeamType;
        Index = index;
        UId = uId;
        _metaId = tableId;
        _level = level;
        Awaken = awaken;
        SetStats(stat);
    }

    public IBattle Battle { get; }

    /// <summary>Unlike any other in this battle.</summary>
    public long UId { get; }

    /// <summary>The unit's place in its team, counted from the left.</summary>
    public int Index { get; }

    public bool Awaken { get; }

    public int PromoteCount { get; protected init; }

    /// <summary>0 for no costume.</summary>
    public int CostumeMetaId { get; protected init; }

    public ColorType ColorType { get; set; }

    public ClassType ClassType { get; protected set; }

    public BirthGrade BirthGrade { get; protected set; }

    public TeamType MyTeamType { get; }

    public TeamType OppositeTeamType => MyTeamType == TeamType.Card ? TeamType.Field : TeamType.Card;

    public UIUnitBase UI { get; private set; } = null!;

    /// <summary>
    /// Whether the unit's death has been dealt with. Between the last blow and that moment it has no health and is not dead yet.
    /// </summary>
    public bool IsDead { get; protected set; }

    /// <summary>The unit enters the battle, and is seen from now on.</summary>
    public void Appear() => UI = Battle.Show.CreateView(this);

    /// <summary>Lets the unit die, unless it has.</summary>
    /// <returns>The status effects that it had.</returns>
    public virtual IReadOnlyList<StatusEffect> Die()
    {
        if (IsDead) return [];
        StatusEffect[] effects = [.. IngStatusEffects.Values];
        foreach (var effect in effects) effect.Clear();
        IngStatusEffects.Clear();

        // A connected soul brings its unit back at the end of its status effect. Then the next death must count again.
        IsDead = IsHpZero;
        Battle.AddLog(LogValue.DeadCount, UId, 1);
        return effects;
    }

    /// <summary>The unit's part of the end of a turn.</summary>
    public virtual IEnumerator EndTurn()
    {
        yield break;
    }

    /// <summary>Lets a boss without health go on as its next self.</summary>
    public virtual IEnumerator TryPhaseUp()
    {
        yield break;
    }
}
