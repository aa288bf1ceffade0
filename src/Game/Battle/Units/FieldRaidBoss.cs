using System.Collections;
using Game.Battle.Flow;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions.Control;
using QvCore.Puzzle.Common;
using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Battle.Units;

/// <summary>
/// The boss of a guild's raid. Blocks strike harder in the column of its weak point, and enough of them paralyse it until the end of the turn.
/// </summary>
public sealed class FieldRaidBoss : RaidBoss
{
    /// <summary>The last column never has the weak point.</summary>
    private const int WeakColumns = 6;

    /// <summary>The rows over which its weak points are spread.</summary>
    public const int WeakRows = 4;

    private const int SquareHits = 4;

    private readonly int _maxHitCnt;
    private int _hitsLeft;

    public FieldRaidBoss(IBattle battle, int index, long uId, RaidBossAwayData data, Rect volume)
        : base(battle, index, uId, data, volume, data.CurrentHp, data.MaxHp)
    {
        BossId = data.BossId;
        WeakPts = Bosses.GetWeakPt(BossId, data.Level);
        _hitsLeft = _maxHitCnt = battle.Tables.ConstantRepository.GetInt(ConstantKeys.GuildRaidIngameWeakpointParalyzeBlockHitCount);
    }

    public int BossId { get; }

    /// <summary>For each column the row of its weak point, counted from 1.</summary>
    public IReadOnlyList<int> WeakPts { get; }

    /// <summary>The column of the weak point. The first turn brings one.</summary>
    public int? WeakColumn { get; private set; }

    public override bool IsMaxLv => Bosses.IsLastStep(BossId, MetaId, Level);

    /// <summary>The shape that it has now, counted from 1.</summary>
    public int Phase => Bosses.GetPhase(BossId, MetaId);

    /// <summary>The level over all shapes.</summary>
    public int RaidLv => Bosses.GetRaidLv(BossId, MetaId, Level);

    private GuildRaidBossCustomRepository Bosses => Battle.Tables.GuildRaidBossCustomRepository;

    /// <summary>Moves the weak point to another column.</summary>
    public void ChangeWeakPt()
    {
        int column = WeakColumn is { } current ? (current + 1 + Battle.Dice.Next(WeakColumns - 1)) % WeakColumns : Battle.Dice.Next(WeakColumns);
        WeakColumn = column;
        UI.EnableWeak(column, WeakPts[column] - 1);
    }

    /// <summary>Counts a hit by blocks.</summary>
    public void BlockHit(BlockAttack attack)
    {
        if (WeakColumn is not { } column) return;
        bool isWeak = attack.X == column;
        _hitsLeft -= attack.ExtType switch
        {
            BlockTypeExt.Vertical => isWeak ? _hitsLeft : 0,
            BlockTypeExt.Missile => 1,
            _ when BlockKinds.Of(attack.ExtType).Has(BlockTraits.HitsWeakPoint) => isWeak ? 1 : 0,
            _ => attack.Category == BlockCategory.Line2x2 && (isWeak || attack.X + 1 == column) ? SquareHits : 0,
        };
        TryParalyze();
    }

    public override IEnumerator EndTurn()
    {
        yield return base.EndTurn();
        RemoveFunction<FunctionParalyze>();
        UI.Paralyzed(false);
        _hitsLeft = _maxHitCnt;
    }

    public override IEnumerator TryPhaseUp()
    {
        if (!CanRevive) yield break;
        yield return PhaseUp(Bosses.GetNextMonsterId(BossId, MetaId, Level));
        Battle.Show.ShowStageInfo("Guild_Raid_Level", RaidLv);
    }

    /// <summary>Whoever rises as another monster has lost what was on the old one, but not the turn for which he is paralysed.</summary>
    protected override void OnMetaIdChanged()
    {
        base.OnMetaIdChanged();
        TryParalyze();
    }

    private void TryParalyze()
    {
        if (_hitsLeft < 1 && !HasFunction<FunctionParalyze>()) AddFunction(new FunctionParalyze());
    }
}
